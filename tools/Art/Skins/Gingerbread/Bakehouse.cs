/*
 * Paints a pause card as a snowed-in house, stacking the parts from back to front. The wall takes
 * the shape of Card, while roof, chimney, snow and heart stand at fixed coordinates, so a change
 * to Card has to be checked against them. Each helper paints over what is already there, which
 * makes the order of calls in Draw part of the picture.
 */
namespace Lanternfall.Art.Skins.Gingerbread;

/// <summary>A gingerbread house: whoever pauses may come in from the snow.</summary>
public sealed class Bakehouse : PauseSet
{
    protected override void Draw(SKCanvas canvas)
    {
        using var chimney = Shapes.Between(230, -604, 310, -424, 8);
        using var roof = Shapes.RoundPolygon(
            30,
            (0, -614),
            (510, -374),
            (470, -334),
            (-470, -334),
            (-510, -374)
        );
        using var wall = Shapes.RoundRect(Card, 50);
        canvas.Sheet(chimney, "#C27C3E", "#9A5426", lift: 8);
        canvas.Sheet(wall, "#FFE9C8", "#F8CD94", lift: 14, shadow: .6f, lip: .6f);
        DrawSweets(canvas);
        // Comes after wall and sweets, to cover the part of both that lies beneath it.
        canvas.Sheet(roof, "#C9743A", "#A0532A", lift: 12, shadow: .5f, lip: 0);
        DrawSnow(canvas);
        DrawHeart(canvas);
    }

    private static void DrawSnow(SKCanvas canvas)
    {
        // Stands out 10 beyond the chimney on both sides and 16 above its top.
        using var cap = Shapes.Between(220, -620, 320, -584, 18);
        // The outline runs from the peak down the right slope, back along the drips, and then
        // mirrors itself on the left. A change to one half needs its counterpart with x negated.
        using var snow = Shapes
            .Svg(
                "M 0,-586 L 516,-342 C 540,-320 520,-292 494,-300 C 480,-262 430,-266 420,-300 C 400,-250 346,-262 340,-310"
                    + " C 316,-352 280,-350 262,-336 C 236,-300 196,-330 196,-366 C 160,-420 116,-400 108,-380 C 90,-430 40,-470 0,-478"
                    + " C -40,-470 -90,-430 -108,-380 C -116,-400 -160,-420 -196,-366 C -196,-330 -236,-300 -262,-336 C -280,-350 -316,-352 -340,-310"
                    + " C -346,-262 -400,-250 -420,-300 C -430,-266 -480,-262 -494,-300 C -520,-292 -540,-320 -516,-342 Z"
            )
            .At(0, -44);
        canvas.Sheet(cap, "#FFFFFF", "#E6E0F6", lift: 4);
        canvas.Sheet(snow, "#FFFFFF", "#E6E0F6", lift: 8, shadow: .4f, lip: 0);
    }

    private static void DrawHeart(SKCanvas canvas)
    {
        // The path is scaled before it is stroked, so the white rim keeps its width of 18 whatever
        // the scale.
        using var heart = NoteShapes.Of(1).At(0, -432, .78f);
        canvas.Stroke(heart, "#FFFFFF", 18);
        canvas.Sheet(heart, "#FF8FAA", "#E2557C", lift: 4, shadow: .3f, lip: .5f);
    }

    /// <summary>All around the wall, where nothing is written.</summary>
    private static void DrawSweets(SKCanvas canvas)
    {
        // The line lies 24 inside the wall and a sweet has radius 14, so 10 of wall stay free
        // outside them.
        using var edge = Shapes.RoundRect(SKRect.Inflate(Card, -24, -24), 32);
        canvas.Around(
            edge,
            46,
            i =>
            {
                using var sweet = Shapes.Circle(0, 0, 14);
                canvas.Sheet(
                    sweet,
                    Palette.LaneLight[i % 4],
                    Palette.Lane[i % 4],
                    lift: 3,
                    shadow: .35f,
                    lip: .6f
                );
            }
        );
    }
}
