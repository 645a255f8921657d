import type { ComponentType } from "react";
import Svg, { Circle, Ellipse, Path, type SvgProps } from "react-native-svg";
import type { MenuRoute } from "./menuTargets";

const Picture = (props: SvgProps) => (
	<Svg width={24} height={24} viewBox="0 0 100 100" {...props} />
);

/** The log: a thick book with somebody looking out of its cover. */
function SvgLogs(props: SvgProps) {
	return (
		<Picture {...props}>
			<Path
				d="M20 20C20 12 26 8 33 8H78C82 8 84 10 84 14V80H30C24 80 20 84 20 88Z"
				fill="#5B6BB5"
			/>
			<Path
				d="M20 88C20 80 24 77 31 77H84V92H31C24 92 20 92 20 88Z"
				fill="#F8F4F4"
			/>
			<Path d="M31 82H84V85H31ZM31 87H84V89H31Z" fill="#DFD8D7" />
			<Path
				d="M20 20C20 12 26 8 33 8H36V77H31C24 77 20 81 20 88Z"
				fill="#44529A"
			/>
			<Path
				d="M60 22C70 22 76 31 76 42 76 55 71 62 60 62 49 62 44 55 44 42 44 31 50 22 60 22Z"
				fill="#2E3873"
			/>
			<Ellipse cx={54.5} cy={41} rx={5} ry={6} fill="white" />
			<Ellipse cx={66} cy={41} rx={5} ry={6} fill="white" />
			<Circle cx={55.5} cy={42} r={2.4} fill="#2E3873" />
			<Circle cx={65} cy={42} r={2.4} fill="#2E3873" />
			<Path d="M68 8H76V24L72 20 68 24Z" fill="#EF7B77" />
		</Picture>
	);
}

/** The player's creatures: a big one, with a small one behind it. */
function SvgNimbrels(props: SvgProps) {
	return (
		<Picture {...props}>
			<Path
				d="M72 34C84 34 93 45 93 62 93 78 88 88 74 88 62 88 56 78 56 62 56 45 61 34 72 34Z"
				fill="#3E3E60"
			/>
			<Path d="M84 41 93 27 92 51Z" fill="#3E3E60" />
			<Circle cx={84} cy={55} r={5.5} fill="white" />
			<Circle cx={85} cy={56} r={2.5} fill="black" />
			<Path
				d="M41 4C49 7 50 16 46 22 62 27 71 42 71 62 71 84 60 92 40 92 20 92 9 84 9 62 9 41 19 26 35 22 38 16 42 12 41 4Z"
				fill="black"
			/>
			<Ellipse cx={29} cy={48} rx={10.5} ry={12} fill="white" />
			<Ellipse cx={52} cy={48} rx={10.5} ry={12} fill="white" />
			<Circle cx={32} cy={49} r={5} fill="black" />
			<Circle cx={49} cy={49} r={5} fill="black" />
			<Circle cx={30.5} cy={47} r={1.7} fill="white" />
			<Circle cx={47.5} cy={47} r={1.7} fill="white" />
			<Path
				d="M40 67C52 67 58 73 58 81 58 88 51 90 40 90 29 90 22 88 22 81 22 73 28 67 40 67Z"
				fill="#3E3E60"
			/>
		</Picture>
	);
}

/** A tree in full leaf. */
function SvgPlants(props: SvgProps) {
	return (
		<Picture {...props}>
			<Ellipse cx={50} cy={92} rx={30} ry={5} fill="black" fillOpacity={0.12} />
			<Path
				d="M40 50C46 60 45 78 43 92H57C55 80 56 64 64 52L58 48 51 62 46 48Z"
				fill="#7B5B4E"
			/>
			<Path d="M51 62C54 70 53 82 54 92H57C55 80 56 64 64 52Z" fill="#5F443A" />
			<Path
				d="M50 6C64 5 72 13 72 24 86 24 94 32 93 44 92 57 82 62 70 60 64 66 56 65 50 61 43 66 34 65 29 60 17 61 7 55 7 43 7 32 15 24 28 25 28 13 37 6 50 6Z"
				fill="#3FA98A"
			/>
			<Path
				d="M47 11C58 11 64 18 62 27 60 35 50 37 42 34 34 31 33 22 36 17 39 13 42 11 47 11Z"
				fill="#6FCDB1"
			/>
			<Path
				d="M25 31C33 31 37 38 35 45 33 51 25 53 18 50 11 46 12 38 16 34 19 32 22 31 25 31Z"
				fill="#6FCDB1"
			/>
			<Path
				d="M73 32C82 32 87 38 85 45 83 51 75 52 69 49 63 46 63 38 66 35 68 33 70 32 73 32Z"
				fill="#6FCDB1"
			/>
			<Circle cx={53} cy={47} r={5} fill="#F3AD37" />
			<Circle cx={64} cy={27} r={4.5} fill="#F3AD37" />
			<Circle cx={30} cy={54} r={4.5} fill="#F3AD37" />
			<Circle cx={51.5} cy={45.3} r={1.5} fill="#FFE2A6" />
			<Circle cx={62.6} cy={25.4} r={1.4} fill="#FFE2A6" />
			<Circle cx={28.6} cy={52.4} r={1.4} fill="#FFE2A6" />
		</Picture>
	);
}

/** A market stall under a striped awning. */
function SvgShop(props: SvgProps) {
	return (
		<Picture {...props}>
			<Path d="M16 36H84V92H16Z" fill="#F6E8D8" />
			<Path d="M16 36H84V50H16Z" fill="#DCC7B2" />
			<Path d="M26 54H50V92H26Z" fill="#7B5B4E" />
			<Circle cx={44.5} cy={74} r={2.4} fill="#F3AD37" />
			<Path d="M58 54H77V74H58Z" fill="#80B3CC" />
			<Path d="M58 54H69L58 66Z" fill="#A9D2E6" />
			<Path d="M18 10H82L94 36H6Z" fill="#FFF9F4" />
			<Path
				d="M18 10H31L24 36H6ZM44 10H56L59 36H41ZM69 10H82L94 36H76Z"
				fill="#E8696B"
			/>
			<Path
				d="M6 36H24V40A9 9 0 0 1 6 40ZM41 36H59V40A9 9 0 0 1 41 40ZM76 36H94V40A9 9 0 0 1 76 40Z"
				fill="#C9524F"
			/>
			<Path
				d="M24 36H41V40A8.5 9 0 0 1 24 40ZM59 36H76V40A8.5 9 0 0 1 59 40Z"
				fill="#E6DEDC"
			/>
		</Picture>
	);
}

export const menuPictures: Record<MenuRoute, ComponentType<SvgProps>> = {
	PetLogList: SvgLogs,
	ViewNimbrels: SvgNimbrels,
	CreatePlovan: SvgPlants,
	ItemShop: SvgShop,
};

/** Hills under a sun. */
export function SvgTerrainIcon(props: SvgProps) {
	return (
		<Picture {...props}>
			<Circle cx={70} cy={28} r={13} fill="white" />
			<Path d="M4 82 34 30C37 25 43 25 46 30L76 82Z" fill="white" />
			<Path
				d="M54 82 68 58C71 53 77 53 80 58L96 82Z"
				fill="white"
				fillOpacity={0.7}
			/>
		</Picture>
	);
}
