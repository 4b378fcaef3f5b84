using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>The lanes with the holes that notes have to meet, and everything that answers there to the player.</summary>
internal static class TargetRow
{
    /// <param name="lanes">Where the lanes are.</param>
    /// <param name="folder">Of the pictures of notes.</param>
    public static GameObject Make(
        World world,
        IReadOnlyList<float> lanes,
        string folder = PlayPictures.Usual
    ) =>
        world.Scenes.MakeTemplate(
            "targets",
            row =>
            {
                var made = lanes
                    .Select((x, lane) => new LaneTemplate(row, lane, x, folder))
                    .ToArray();
                AddEndsOfLine(row, lanes);
                BeatFolds.AddTo(row);
                row.Add(new LaneLayout { papers = [.. made.Select(lane => lane.Paper)] });
                row.Add<Animator>();
                row.Add(
                    new TapAreaController
                    {
                        sNotesLayer1 = [.. made.Select(lane => lane.Target)],
                        sNotesLayer2 = [.. made.Select(lane => lane.Lit)],
                        laneAnimators = [.. made.Select(lane => lane.Animator)],
                        parts = [.. row.Children],
                    }
                );
                row.Add(new MissMarks { marks = [.. made.Select(lane => lane.MissMark)] });
            }
        );

    /// <summary>The hit line goes on to the edges of wide windows.</summary>
    private static void AddEndsOfLine(GameObject row, IReadOnlyList<float> lanes)
    {
        var picture = PlayPictures.Find(row.World, "lanes#line")!;
        foreach (int side in new[] { -1, 1 })
        {
            float middle = side * (lanes[^1] + (LaneTemplate.Width + LaneTemplate.Overhang) / 2);
            var part = PlayPictures.Add(
                row,
                "line",
                picture,
                LaneTemplate.LineOrder,
                new(middle, 0)
            );
            part.Stretch(new(LaneTemplate.Overhang, picture.Bounds.Height));
        }
    }
}
