import { Image, StyleSheet, View } from "react-native";
import splash from "../../assets/splash.png";

/** Covers the wait with the same picture as the system's splash. */
export function SplashImage() {
	return (
		<View style={styles.page}>
			<Image source={splash} resizeMode="contain" style={styles.picture} />
		</View>
	);
}

const styles = StyleSheet.create({
	page: { flex: 1, backgroundColor: "#C1DEDE" },
	picture: { width: "100%", height: "100%" },
});
