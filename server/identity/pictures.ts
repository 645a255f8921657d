/** The account pictures, in `files/pictures/`; `npm run art -- accountPictures` draws them. */
export const pictureIds = Array.from(
	{ length: 12 },
	(_, place) => `picture-${place + 1}`,
);
