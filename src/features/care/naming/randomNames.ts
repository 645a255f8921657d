/** Given names, whose halves make new ones. */
export const names: readonly string[] = `
	Abbo Acorn Addle Alby Almo Amble Anzu Apri Arlo
	Aster Auby Avo Babble Bamble Banjo Barley Basil Beanie
	Bellow Benno Bibble Bindle Biscuit Blinky Bloom Bobbin Boffin
	Bolo Bonbon Boodle Bramble Brio Brisket Bubbin Bumble Burble
	Button Cabby Calico Caper Cashew Cello Chai Chervil Chibble
	Chirrup Cinder Clover Cobble Coco Comet Conker Cosmo Cricket
	Crumpet Cubby Curlew Custard Dabble Dandy Dapple Dewey Dibble
	Dimple Dinky Dobbin Dollop Doodle Dory Dottle Dozy Drizzle
	Duffle Dumpling Ebbie Echo Eddy Elbo Elfin Ember Emmer
	Endive Enzo Ermine Espen Ezzie Fable Farro Fennel Ferny
	Fiddle Figgy Finch Fizzle Flannel Flicker Flumo Fondu Freckle
	Frond Fudge Fumble Gable Galosh Gherkin Gibbous Gimlet Ginko
	Glimmer Gloam Gobo Gosling Grommet Grotto Guava Gumbo Gusset
	Halva Hazel Heddle Hiccup Hobble Hollow Honey Hooper Hubbub
	Huddle Hummel Husk Ibby Iggle Ilo Indigo Inkle Iota
	Isko Ivy Jamble Jasper Jelly Jibber Jinko Jolly Jostle
	Jubel Jumble Juniper Kale Kazoo Kelpie Kettle Kibble Kimbo
	Kipper Kiwi Koji Kudzu Kumo Ladle Lark Latke Lentil
	Lichen Lilo Linnet Lolly Loam Lotto Ludo Lullo Lumen
	Mallow Mango Marble Marzi Meeple Melo Midge Millet Minnow
	Miso Mitten Mochi Morsel Mossy Muddle Mumble Myrtle Nacho
	Nettle Newt Noodle Nook Nori Nougat Nubbin Nutmeg Nuzzle
	Oaty Oboe Odo Okra Olive Ollo Oodle Opal Orzo
	Osier Otto Paddle Pansy Parsnip Pebble Pecan Pesto Pickle
	Pimlo Pipkin Plinko Plum Pocket Pollen Pompom Poppet Puddle
	Quibble Quill Quince Quokka Radish Raffle Ramble Remy Ribbon
	Riddle Ripple Rollo Rooibo Rubble Rumple Rusk Sable Saffy
	Sago Scone Scribble Sesame Shallot Skipple Smidge Snoozle Sorrel
	Sprig Squill Sumac Sundew Taffy Tansy Taro Teasel Thimble
	Tibble Tinsel Toffee Tofu Toggle Topple Trifle Truffle Tumble
	Turnip Twiglet Udon Ulla Umber Umbel Upsy Urchin Vanil
	Velvet Vesper Vetch Vino Viola Vole Waddle Wafer Walnut
	Wamble Whisk Wicket Widget Willow Wimple Wisp Wobble Wren
	Xylo Yam Yarrow Yodel Yonder Yuzu Zephyr Zesty Ziggle
	Zinnia Ziti Zuzu
`
	.trim()
	.split(/\s+/);
