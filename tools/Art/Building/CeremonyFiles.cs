/*
 * Packs a ceremony into a sheet of pieces, one animation and one object that starts switched off.
 * Save draws act after act into the same sheet, collecting the objects as children and their
 * movements as curves, and then writes all three under one shared path. The animation plays a
 * single clip, whose length in seconds is also the number of beats the curves are sampled over.
 */
using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>Writes what happens before and after songs: each an object that plays once when it is switched on.</summary>
public static class CeremonyFiles
{
    /// <summary>Mixes with what is behind as light does.</summary>
    private const string Light = "Effect/Light";

    /// <summary>Where the game finds it.</summary>
    public static string PathOf(string id) => $"maps/ceremonies/{id}";

    public static void Save(Ceremony ceremony, string content)
    {
        // One path serves the sheet, the animation and the object; the Animator finds its file by
        // it, so they must be named alike.
        string path = PathOf(ceremony.Id),
            file = Path.Combine(content, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var pieces = new PieceSheet(path);
        var children = new List<object>();
        var movements = new List<Curves>();
        foreach (var act in ceremony.Acts)
        {
            // Set before the act is added, so that its pieces are made with this act's order and
            // not the last one's.
            pieces.Order = act.Order;
            var (objects, moves) = pieces.Add(
                act.Name,
                act.Draw,
                ceremony.Moment,
                material: act.IsLight ? Light : null
            );
            // Children keep the order of the acts.
            children.AddRange(objects);
            movements.AddRange(moves);
        }
        pieces.Save(file);
        SaveAnimation(file, ceremony, movements);
        var components = new List<object> { new { type = "Animator", animation = path } };
        if (ceremony.IsTold)
            components.Add(new { type = "AnimationTool" });
        if (ceremony.IsOnPlayersSide)
            components.Add(new { type = "OnPlayersSide" });
        DataFile.Save(
            file + ".object.json",
            new
            {
                name = ceremony.Id,
                active = false,
                components,
                children,
            }
        );
    }

    /// <summary>Who watches to the end may be told so by an achievement.</summary>
    private static object[]? EventsOf(Ceremony ceremony) =>
        ceremony.IsTold
            ?
            [
                new
                {
                    // Just before the end, so that it still falls inside the clip: at 15.9 for one
                    // of 16 seconds.
                    time = ceremony.Seconds - 0.1,
                    name = "FireActionEvent",
                    asset = "events/" + ceremony.Id,
                },
            ]
            : null;

    private static void SaveAnimation(string file, Ceremony ceremony, List<Curves> movements)
    {
        // Has to be a multiple of each piece's loop, as Curves.For asks, or a movement would be
        // cut off midway.
        int seconds = ceremony.Seconds;
        var once = new
        {
            length = seconds,
            events = EventsOf(ceremony),
            curves = movements.SelectMany(curves => curves.For(seconds)),
        };
        DataFile.Save(file + ".animation.json", new { start = "once", clips = new { once } });
    }
}
