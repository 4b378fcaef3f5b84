using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay.Playfield;

/// <summary>The lanes with the holes that notes have to meet, and everything that answers there to the player.</summary>
internal static class TargetRow
{
    private const int LineOrder = 3;

    /// <summary>The part of a lane that its target leaves free on each side.</summary>
    private const float Free = 0.26f;

    /// <param name="lanes">Where the lanes are.</param>
    public static GameObject Make(World world, float[] lanes) =>
        world.Scenes.MakeTemplate(
            "targets",
            row =>
            {
                var made = lanes.Select((x, lane) => new LaneTemplate(row, lane, x)).ToArray();
                AddLine(row, lanes);
                BeatFolds.AddTo(row);
                row.Add(new LaneLayout { papers = [.. made.Select(lane => lane.Paper)] });
                row.Add<Animator>();
                row.Add(
                    new TapAreaController
                    {
                        sNotesLayer1 = [.. made.Select(lane => lane.Target)],
                        sNotesLayer2 = [.. made.Select(lane => lane.Lit)],
                        laneAnimators = [.. made.Select(lane => lane.Animator)],
                    }
                );
                row.Add(new MissMarks { marks = [.. made.Select(lane => lane.MissMark)] });
            }
        );

    /// <summary>The hit line leads from target to target, and on to the edges of wide windows.</summary>
    private static void AddLine(GameObject row, float[] lanes)
    {
        var picture = PlayPictures.Find(row.World, "lanes#line")!;
        float half = (lanes[1] - lanes[0]) / 2;
        foreach (float middle in lanes.Select(x => x - half).Append(lanes[^1] + half))
        {
            bool isEdge = middle < lanes[0] || middle > lanes[^1];
            var part = PlayPictures.Add(row, "line", picture, LineOrder, new(middle, 0));
            part.Stretch(new((isEdge ? 3 : 2) * Free, picture.Bounds.Height));
        }
    }
}
