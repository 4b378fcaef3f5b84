/*
 * Cuts the outline of a roof in one of four shapes, for near houses in TownHouse and, at half the
 * unit, for far ones in TownRow. The foot of each shape reaches past the eaves by the overhang, so
 * that it overlaps the wall. Gable, dome and spire rise in proportion to the width, while overhang
 * and boards follow the unit. The caller disposes of the path.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Town;

internal static class TownRoof
{
    /// <summary>
    /// Callers use it as the excluded bound of a random draw, so it must grow with the switch in
    /// Cut, whose last arm takes 3 and whatever else is not listed.
    /// </summary>
    public const int Kinds = 4;

    /// <param name="unit">How large it is by the side of a near one.</param>
    public static SKPath Cut(int kind, float left, float eaves, float width, float unit = 1)
    {
        float right = left + width;
        float middle = left + width / 2;
        float over = 22 * unit;
        return kind switch
        {
            0 => Shapes.RoundPolygon(
                14 * unit,
                (left - over, eaves + over),
                (middle, eaves - width * 0.52f),
                (right + over, eaves + over)
            ),
            1 => CutSpire(left, eaves, width, over),
            2 => Scissors.Union(
                Shapes.Oval(middle, eaves, width * 0.46f, width * 0.4f).Without(Below(eaves)),
                Shapes.Between(middle - 5 * unit, eaves - width * 0.56f, middle + 5 * unit, eaves),
                Board(eaves - 8 * unit)
            ),
            _ => Scissors.Union(
                Shapes.Between(
                    right - width * 0.36f,
                    eaves - 74 * unit,
                    right - width * 0.2f,
                    eaves
                ),
                Board(eaves - 10 * unit)
            ),
        };

        // Takes the lower half off the dome; a depth of the whole width is more than the oval
        // reaches.
        SKPath Below(float y) => Shapes.Between(left, y, right, y + width);

        SKPath Board(float top) =>
            Shapes.Between(left - over, top, right + over, eaves + over, 12 * unit);
    }

    /// <summary>
    /// Both slopes mirror each other about the middle. Their control points at the waist lie close
    /// to it, which draws the tip thin: a width of 252 puts it 201.6 above the eaves.
    /// </summary>
    private static SKPath CutSpire(float left, float eaves, float width, float over) =>
        Shapes.Build(line =>
        {
            float right = left + width;
            float middle = left + width / 2;
            float thin = over * 0.4f;
            float waist = eaves - width * 0.4f;
            float foot = eaves + over;
            line.MoveTo(left - over, foot);
            line.CubicTo(
                left + width * 0.3f,
                eaves,
                middle - thin,
                waist,
                middle,
                eaves - width * 0.8f
            );
            line.CubicTo(middle + thin, waist, right - width * 0.3f, eaves, right + over, foot);
            line.Close();
        });
}
