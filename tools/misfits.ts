/**
 * The texts on the screen that are cut off, stick out, touch another, break inside
 * a word or have shrunk too far. Each gets a red outline for the screenshot.
 * Runs in the page, where the runner's helpers are missing: no named functions inside.
 */
export function findMisfits() {
	const found: { place: string; says: string }[] = [];
	const seen: { block: Element; layer: Element | null; lines: DOMRect[] }[] =
		[];
	// A dialog covers all else.
	const dialogs = document.querySelectorAll("[aria-modal]:not([inert] *)");
	const front = [...dialogs].at(-1) ?? document.body;
	const walker = document.createTreeWalker(front, NodeFilter.SHOW_TEXT);
	const range = document.createRange();
	while (walker.nextNode()) {
		const node = walker.currentNode as Text;
		const block = node.parentElement?.closest<HTMLElement>("div, h1, h2, h3");
		if (!block?.checkVisibility({ opacityProperty: true })) continue;
		const box = block.getBoundingClientRect();
		// Neither a covered screen nor the next page of a pager.
		const isAside = box.right <= 0 || box.left >= innerWidth;
		if (!node.data.trim() || block.closest("[inert]") || isAside) continue;

		const faults: string[] = [];
		const style = getComputedStyle(block);
		const fontSize = Number.parseFloat(style.fontSize);
		const isCut =
			style.overflowX !== "visible" &&
			(block.scrollWidth > block.clientWidth + 1 ||
				block.scrollHeight > block.clientHeight + fontSize * 0.7);
		if (isCut) faults.push("cut off");
		if (fontSize < 8 && node.data.length > 2) faults.push("too small");

		// A line's box is far higher than its letters.
		range.selectNodeContents(node);
		const lines = [...range.getClientRects()].map(({ x, y, width, height }) => {
			const letters = Math.min(height, fontSize * 0.7);
			return new DOMRect(x, y + (height - letters) / 2, width, letters);
		});

		// It stays on its ground and within what clips it, up to the view that scrolls.
		let layer: Element | null = block;
		for (let hasGround = false; layer && !isCut; layer = layer.parentElement) {
			const { backgroundColor, overflowX, overflowY } = getComputedStyle(layer);
			if (/auto|scroll/.test(overflowX)) break;
			// Only the nearest colour counts: a pill may lie across the edge of its card.
			const isGround: boolean =
				!hasGround && backgroundColor !== "rgba(0, 0, 0, 0)";
			hasGround ||= isGround;
			if (!isGround && overflowX === "visible") continue;
			const { left, right, top, bottom } = layer.getBoundingClientRect();
			// A blank at a line's end may hang over the edge.
			const slack = lines.length > 1 ? fontSize / 2 : 1;
			if (lines.some((it) => it.left < left - 1 || it.right > right + slack))
				faults.push("too wide");
			if (/auto|scroll/.test(overflowY)) break;
			if (lines.some((it) => it.top < top - 1 || it.bottom > bottom + 1))
				faults.push("too high");
		}

		// A browser lets a long word push out of its place, where a phone breaks it.
		for (let at = block, up = 0; at.parentElement && up < 3; up += 1) {
			const { position, marginLeft, marginRight } = getComputedStyle(at);
			const parent = at.parentElement;
			const { paddingLeft, paddingRight, overflowX } = getComputedStyle(parent);
			const isGiven = at.style.width !== "" || position === "absolute";
			if (isGiven || /auto|scroll/.test(overflowX)) break;
			const [taken = 0, padding = 0] = [
				[marginLeft, marginRight],
				[paddingLeft, paddingRight],
			].map((pair) => pair.reduce((sum, it) => sum + Number.parseFloat(it), 0));
			const room = parent.clientWidth - padding;
			if (room > 0 && at.offsetWidth + taken > room + 2)
				faults.push("squeezed");
			at = parent;
		}

		for (const other of seen) {
			if (other.block === block || other.layer !== layer) continue;
			const touches = other.lines.some((a) =>
				lines.some(
					(b) =>
						// With less between them, two names read as one.
						Math.min(a.right, b.right) > Math.max(a.left, b.left) - 2 &&
						Math.min(a.bottom, b.bottom) > Math.max(a.top, b.top),
				),
			);
			if (touches && other.block.textContent !== block.textContent)
				faults.push(`touches "${other.block.textContent?.slice(0, 20)}"`);
		}
		if (!isCut) seen.push({ block, layer, lines });

		const words =
			/[\p{Script=Latin}\p{Script=Cyrillic}\p{Script=Devanagari}\p{Script=Hangul}]{2,}/gu;
		for (const { 0: word, index } of node.data.matchAll(words)) {
			range.setStart(node, index);
			range.setEnd(node, index + word.length);
			const tops = new Set([...range.getClientRects()].map(({ top }) => top));
			if (tops.size > 1) faults.push(`breaks inside "${word}"`);
		}

		if (faults.length > 0) block.style.outline = "1px solid red";
		let path = "";
		for (let at = block; at.parentElement; at = at.parentElement) {
			path += `${[...at.parentElement.children].indexOf(at)}.`;
		}
		for (const fault of new Set(faults)) {
			const says = `${fault}: ${JSON.stringify(block.textContent?.slice(0, 70))}`;
			found.push({ place: path + fault.slice(0, 6), says });
		}
	}
	return found;
}
