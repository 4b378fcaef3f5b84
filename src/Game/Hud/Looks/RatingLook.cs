/*
 * Makes the square place for the rating's badge and gives its controller the picture to fill,
 * along with a sprite for each rating name. Nothing is chosen here; the controller holds all it
 * needs to switch between them.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

internal static class RatingLook
{
    /// <summary>
    /// Each name is also the end of a sprite's path, as in "grade-S+", so a new one needs a picture
    /// of that name.
    /// </summary>
    private static readonly string[] Ratings = ["S+", "S", "A", "B", "C", "D", "E", "F", "X"];

    /// <summary>Beside the pause button. At the top, it has its place between two keys.</summary>
    /// <param name="aside">From the middle, where there is less room than usual.</param>
    public static FCRatingIconController Add(GameObject parent, bool isAbove, float? aside)
    {
        var (edge, x, y, size) = isAbove ? (Anchor.Top, 160, 14, 48) : (Anchor.Bottom, 205, 22, 58);
        var place = new GameObject("rating", parent).Add<Rectangle>();
        place.SizeOffset = new(size);
        place.At(edge, aside ?? x, y);
        // Has to follow At, since it replaces only the sideways part: the badge goes to three
        // quarters of the width and keeps its 14 from the top. The time left stands opposite, at
        // one quarter.
        if (isAbove && aside == null)
            place.PutBetweenKeys(0.75f);
        var icon = place.GameObject.AddPicture(new(size));
        var resources = parent.World.Resources;
        return place.GameObject.Add(
            new FCRatingIconController
            {
                fcRatingIcon = icon,
                defaultRatingIcons =
                [
                    .. Ratings.Select(rating => new FCRatingIconData
                    {
                        ratingName = rating,
                        iconSprite = resources.Load<Sprite>("pictures/badges#grade-" + rating),
                    }),
                ],
            }
        );
    }
}
