import * as ts from "typescript/ast";
import { API } from "typescript/sync";
import { plovanTextKey } from "../../src/i18n/textKey";
import { keysOlderThanTheirText } from "./olderKeys";

const typescript = new API();

/** A text as one place in the source shows it. */
export interface TextUse {
	/** With its namespace; a plural's forms are two uses, `…_one` and `…_other`. */
	key: string;
	english: string;
	/** file:line */
	place: string;
	/** What the source puts into each placeholder. */
	values: Record<string, string>;
}

interface SourceTexts {
	uses: TextUse[];
	faults: string[];
}

interface CallForm {
	plural: boolean;
	/** Looks its text up right away, so it has no place outside a function. */
	immediate: boolean;
}

const callForms: Record<string, CallForm> = {
	plovanText: { plural: false, immediate: true },
	plovanPlural: { plural: true, immediate: true },
	plovanMessage: { plural: false, immediate: false },
	plovanPluralMessage: { plural: true, immediate: false },
};

const hashedName = /_[0-9a-f]{10}(_count|_complete)?$/;

function nameFault(name: string, english: string): string | undefined {
	const right = plovanTextKey(english);
	if (!/^[\w. ]+$/.test(name)) return `"${name}" is no key`;
	if (!hashedName.test(name) || name === right) return undefined;
	if (keysOlderThanTheirText.has(name)) return undefined;
	return `the key of this text is ${right}, not ${name}`;
}

const placeholdersOf = (text: string) =>
	[...text.matchAll(/\{\{(\w+)\}\}/g)].map((match) => match[1] ?? "");

function constantText(node: ts.Node | undefined): string | undefined {
	if (!node) return undefined;
	if (ts.isStringLiteralLikeNode(node)) return node.text;
	if (ts.isParenthesizedExpression(node)) return constantText(node.expression);
	if (ts.isJsxExpression(node)) return constantText(node.expression);
	if (
		ts.isBinaryExpression(node) &&
		node.operatorToken.kind === ts.SyntaxKind.PlusToken
	) {
		const [left, right] = [constantText(node.left), constantText(node.right)];
		if (left !== undefined && right !== undefined) return left + right;
	}
	return undefined;
}

/** The strings that an element may show as one of its children. */
function bareTexts(node: ts.Node): ts.Node[] {
	if (ts.isJsxText(node) || ts.isStringLiteralLikeNode(node)) {
		return /\p{L}{2}/u.test(node.text) ? [node] : [];
	}
	if (ts.isTemplateExpression(node)) {
		const { head, templateSpans } = node;
		const parts = [head, ...templateSpans.map(({ literal }) => literal)];
		return parts.some(({ text }) => /\p{L}{2}/u.test(text)) ? [node] : [];
	}
	if (ts.isConditionalExpression(node)) {
		return [node.whenTrue, node.whenFalse].flatMap(bareTexts);
	}
	if (ts.isBinaryExpression(node)) return bareTexts(node.right);
	if (ts.isParenthesizedExpression(node)) return bareTexts(node.expression);
	if (ts.isJsxExpression(node) && node.expression) {
		return bareTexts(node.expression);
	}
	return [];
}

/** Reads the texts that one source file shows. */
export function readTextCalls(file: string, source: string): SourceTexts {
	const uses: TextUse[] = [];
	const faults: string[] = [];
	const tree = typescript.createSourceFile(file, source).sourceFile;

	const placeOf = (node: ts.Node) =>
		`${file}:${tree.getLineAndCharacterOfPosition(node.getStart()).line + 1}`;
	const fault = (node: ts.Node, message: string) =>
		faults.push(`${placeOf(node)} ${message}`);

	function add(
		node: ts.Node,
		key: string,
		texts: [string] | [string, string],
		valuesNode: ts.Expression | undefined,
		counted: boolean,
	) {
		const [namespace, name = ""] = key.split(/:(.*)/s);
		if (namespace !== "ui" && namespace !== "data") {
			fault(node, `"${key}" needs its namespace, ui: or data:`);
			return;
		}
		const wrongName = nameFault(name, texts[0]);
		if (wrongName) fault(node, wrongName);

		const { values, complete } = readValues(valuesNode);
		if (counted) values.count ??= "the number that chooses the form";
		for (const placeholder of complete ? texts.flatMap(placeholdersOf) : []) {
			if (!(placeholder in values)) {
				fault(node, `nothing is given for {{${placeholder}}}`);
			}
		}
		const forms = texts.length === 2 ? ["_one", "_other"] : [""];
		texts.forEach((english, index) => {
			if (!english) fault(node, `${key} has an empty English text`);
			const place = placeOf(node);
			uses.push({ key: key + forms[index], english, place, values });
		});
	}

	/** A getter, or a function in a table outside of all others: a message does both jobs. */
	function isInTable(call: ts.CallExpression): boolean {
		const holder = ts.findAncestor(call, ts.isFunctionLike);
		if (!holder) return false;
		if (ts.isGetAccessorDeclaration(holder)) return true;
		const { parameters, parent } = holder;
		return (
			parameters.length === 0 &&
			(ts.isPropertyAssignment(parent) ||
				ts.isArrayLiteralExpression(parent)) &&
			!ts.findAncestor(parent, ts.isFunctionLike)
		);
	}

	/** A function that does nothing but look a text up, made where it is handed on. */
	function isHandedOn({ parent }: ts.CallExpression): boolean {
		return (
			ts.isArrowFunction(parent) &&
			parent.parameters.length === 0 &&
			!ts.isVariableDeclaration(parent.parent)
		);
	}

	function readCall(call: ts.CallExpression, form: CallForm, inside: boolean) {
		const [keyNode, oneNode, ...rest] = call.arguments;
		const key = constantText(keyNode);
		if (key === undefined) {
			fault(call, "a key is a constant, never built at run time");
			return;
		}
		if (form.immediate && !inside) {
			fault(call, `${key} is looked up when the module loads, not when shown`);
		}
		if (form.immediate && isInTable(call)) {
			fault(call, `${key} waits in a table, where it must be a plovanMessage`);
		} else if (form.immediate && isHandedOn(call)) {
			fault(
				call,
				`${key} is handed on as a function: give the text, or a plovanMessage if it must wait`,
			);
		}
		const one = constantText(oneNode);
		const other = form.plural ? constantText(rest[0]) : undefined;
		if (one === undefined || (form.plural && other === undefined)) {
			fault(call, `the English text of ${key} is no constant`);
			return;
		}
		const values = form.plural ? (rest[2] ?? richTextValues(call)) : rest[0];
		const texts: [string] | [string, string] =
			other === undefined ? [one] : [one, other];
		add(call, key, texts, values, form.plural);
	}

	function readRichText(element: ts.JsxOpeningLikeElement) {
		const attributes = new Map<string, ts.JsxAttribute>();
		for (const attribute of element.attributes.properties) {
			if (ts.isJsxAttribute(attribute)) {
				attributes.set(attribute.name.getText(), attribute);
			}
		}
		const attributeValue = (name: string) => {
			const value = attributes.get(name)?.initializer;
			return value && ts.isJsxExpression(value) ? value.expression : value;
		};
		const name = constantText(attributeValue("i18nKey"));
		const namespace = attributes.has("ns")
			? constantText(attributeValue("ns"))
			: "ui";
		if (name === undefined || namespace === undefined) {
			fault(element, "a key is a constant, never built at run time");
			return;
		}
		const key = `${namespace}:${name}`;
		const defaults = attributeValue("defaults");
		if (attributes.has("count")) {
			// The plural call beside it names the texts.
			const isPlural =
				defaults &&
				ts.isCallExpression(defaults) &&
				defaults.expression.getText() === "plovanPlural" &&
				constantText(defaults.arguments[0]) === key;
			if (!isPlural) {
				fault(element, `with a count, defaults is plovanPlural of "${key}"`);
			} else if (defaults.arguments.length > 4) {
				fault(element, "the values belong to the rich text, not its defaults");
			}
			return;
		}
		const english = constantText(defaults);
		if (english === undefined) {
			fault(element, `the English text of ${key} is no constant`);
			return;
		}
		add(
			element,
			key,
			[english],
			attributeValue("values") as ts.Expression,
			false,
		);
	}

	function visit(node: ts.Node, inside: boolean) {
		if (ts.isCallExpression(node) && ts.isIdentifier(node.expression)) {
			const name = node.expression.text;
			const form = Object.hasOwn(callForms, name) ? callForms[name] : undefined;
			if (form) readCall(node, form, inside);
		}
		if (
			(ts.isJsxSelfClosingElement(node) || ts.isJsxOpeningElement(node)) &&
			node.tagName.getText() === "PlovanRichText"
		) {
			readRichText(node);
		}
		if (ts.isJsxElement(node) || ts.isJsxFragment(node)) {
			for (const text of node.children.flatMap(bareTexts)) {
				fault(
					text,
					`${text.getText().trim()} is shown without a text call; a label that stays English belongs to englishLabels`,
				);
			}
		}
		const isInside = inside || ts.isFunctionLike(node);
		node.forEachChild((child) => visit(child, isInside));
	}
	visit(tree, false);
	return { uses, faults };
}

/** A plural call that is a rich text's `defaults` gets its values from that element. */
function richTextValues(call: ts.CallExpression) {
	const attribute = call.parent.parent;
	if (
		!attribute ||
		!ts.isJsxAttribute(attribute) ||
		!ts.isJsxAttributes(attribute.parent) ||
		attribute.name.getText() !== "defaults"
	)
		return;
	const given = attribute.parent.properties
		.filter(ts.isJsxAttribute)
		.find(({ name }) => name.getText() === "values")?.initializer;
	return given && ts.isJsxExpression(given) ? given.expression : undefined;
}

function readValues(node: ts.Expression | undefined) {
	const values: Record<string, string> = {};
	if (!node) return { values, complete: true };
	if (!ts.isObjectLiteralExpression(node)) return { values, complete: false };
	let complete = true;
	for (const property of node.properties) {
		if (ts.isSpreadAssignment(property)) {
			complete = false;
			continue;
		}
		const name = property.name.getText();
		values[name] = ts.isPropertyAssignment(property)
			? property.initializer.getText().replace(/\s+/g, " ")
			: name;
	}
	return { values, complete };
}
