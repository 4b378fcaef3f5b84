using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Hud.Looks;

internal static class RatingLook
{
    private static readonly string[] Ratings = ["S+", "S", "A", "B", "C", "D", "E", "F", "X"];

    public static FCRatingIconController Add(GameObject parent)
    {
        var place = new GameObject("rating", parent).Add<Rectangle>();
        place.Place(Anchor.TopRight, new(-10, -30), new(62));
        var icon = place.GameObject.AddPicture(new(62));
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
