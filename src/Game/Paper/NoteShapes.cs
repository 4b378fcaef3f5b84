using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>
/// The shapes of the four lanes: moon left, heart down, flame up, star right. Each differs by shape as well as by colour.
/// </summary>
public static class NoteShapes
{
    /// <summary>About 150 wide and high, the middle at 0, 0. Lanes count from 0.</summary>
    public static SKPath Of(int lane) =>
        lane switch
        {
            0 => Shapes
                .Svg(
                    "M 24,-72 C 33,-74 37,-65 30,-59 C 14,-45 8,-24 9,-2 C 10,22 20,42 39,54 C 47,60 43,69 34,70 C -24,78 -68,44 -68,0 C -68,-42 -28,-72 24,-72 Z"
                )
                .At(13, 0, 1.04f),
            1 => Shapes.Svg(
                "M 0,66 C -14,58 -72,18 -72,-22 C -72,-50 -52,-64 -33,-64 C -17,-64 -6,-56 0,-44 C 6,-56 17,-64 33,-64 C 52,-64 72,-50 72,-22 C 72,18 14,58 0,66 Z"
            ),
            2 => Shapes.Svg(
                "M 6,-80 C 14,-52 60,-28 60,18 C 60,50 34,72 0,72 C -34,72 -60,50 -60,18 C -60,-4 -48,-22 -36,-34 C -32,-20 -26,-14 -18,-12 C -20,-42 -10,-66 6,-80 Z"
            ),
            _ => Shapes.Star(80, .54f, 5, .3f).At(0, 5),
        };
}
