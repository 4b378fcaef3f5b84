/*
 * Paints two menu cards, story at 600 high and songs at 530, both 972 wide, as WebP pictures below
 * the content folder. Save pairs each name and height with a painter, and its local function hands
 * the painter that same height, so the frame and the drawing agree. Painters work from back to
 * front, and whatever comes later covers what came before. Most heights are counted up from the
 * bottom edge.
 */
using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Pictures;

/// <summary>Where the singers stand on the cards that lead into the game. The game puts them in front, alive.</summary>
public static class MenuPictures
{
    /// <summary>
    /// Shared by both cards. The hills run from -20 to 990, past either side of it, so that their
    /// ends stay out of the picture.
    /// </summary>
    private const float Width = 972;

    public static void Save(string content)
    {
        Save("story", 600, DrawEvening);
        Save("songs", 530, DrawLightBox);

        void Save(string name, float height, Action<SKCanvas, float> draw) =>
            PictureFile.Save(
                Path.Combine(content, $"pictures/menu/{name}.webp"),
                new(0, 0, Width, height),
                1,
                canvas => draw(canvas, height)
            );
    }

    /// <summary>The way out of town under a great moon.</summary>
    private static void DrawEvening(SKCanvas canvas, float height)
    {
        using (
            var sky = Paints.Vertical(
                0,
                height,
                Palette.Hex("#2B2172"),
                Palette.Hex("#6A43A6"),
                Palette.Hex("#E58A9A"),
                Palette.Hex("#FFC987")
            )
        )
            canvas.DrawPaint(sky);
        Scenery.Stars(canvas, new SKRect(0, 0, Width, height * .5f), 44, 3);
        Scenery.Moon(canvas, 660, height - 290, 190);
        // DrawLand has heights of its own, in which 412 is the bottom edge: at a height of 600
        // everything in it moves down by 188. The 430 given to its hills thus comes to lie 18
        // below the card.
        canvas.At(0, height - 412, 1, () => DrawLand(canvas));
    }

    private static void DrawLand(SKCanvas canvas)
    {
        using (
            var clouds = Scissors.Union(
                Scenery.Cloud(400, 96, 230, 70),
                Scenery.Cloud(930, 60, 220, 74)
            )
        )
            canvas.Sheet(clouds, "#8A5BBC", "#B973B8", lift: 6, shadow: .3f, lip: .25f);
        Scenery.Town(
            canvas,
            6,
            506,
            356,
            40,
            120,
            Palette.Hex("#8A4FA8"),
            Palette.Hex("#6A3C98"),
            31,
            .72f
        );
        using (var meadow = Scenery.Hill(-20, 990, 430, 338, 364, 294, 320))
            canvas.Sheet(meadow, "#6C3D9C", "#45297F", lift: -7, shadow: .4f, lip: .3f);
        Scenery.Tree(canvas, 941, 338, .95f, Palette.Hex("#5A3694"), Palette.Hex("#3A2478"));
        // Drawn last, so that it overlaps the meadow and the foot of the tree.
        using var hill = Scenery.Hill(-20, 990, 430, 360, 372, 340, 336, 350);
        canvas.Sheet(hill, "#35226F", "#251858", lift: -7, shadow: .5f, lip: .25f);
    }

    private static void DrawLightBox(SKCanvas canvas, float height)
    {
        canvas.At(110, 0, 1, () => LightBox.Draw(canvas, 1080, height, 262, .8f, town: false));
        // Night1 holds from the left edge to 98, which is .2 of 490, and has faded out at 490. It
        // lies over the light box but below the floor, so the floor keeps its full colour.
        using (
            var calm = Paints.Linear(
                0,
                0,
                490,
                0,
                [Palette.Night1, Palette.Night1.Opacity(0)],
                [.2f, 1]
            )
        )
            canvas.DrawPaint(calm);
        using var floor = Scenery.Hill(
            -20,
            990,
            height + 10,
            height - 62,
            height - 80,
            height - 96,
            height - 78
        );
        canvas.Sheet(floor, "#8E4A98", "#5B2C7E", lift: -7, shadow: .5f, lip: .35f);
    }
}
