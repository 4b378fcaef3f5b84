using Lanternfall.Art.Pictures;
using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>
/// Writes a stage without its singers as the game loads it: a sheet of all pieces, an animation for each layer that moves,
/// and the object that puts them together.
/// </summary>
public sealed class PlaceFiles
{
    private const int Quality = 82;

    /// <summary>In the game's drawing order; the singers come between them.</summary>
    private const int Behind = -1000,
        InFront = 100;

    /// <summary>A moment at which nothing is at the end of its way.</summary>
    private const float Rest = .35f;

    private static readonly Layer Lights = new("lights", 1, StageLight.OnSingers);

    private readonly Stage stage;
    private readonly string content;
    private readonly Sheet sheet = new(Album.WindowUnit, isSoft: true);
    private readonly Photographer photographer = new(View.Size, View.Placement);
    private int order = Behind;

    private PlaceFiles(Stage stage, string content)
    {
        this.stage = stage;
        this.content = content;
    }

    /// <summary>Where the game finds it.</summary>
    public static string PathOf(Stage stage) => PathOf(stage, stage.Id);

    /// <summary>The layers of a saved stage that move with the music.</summary>
    public static IEnumerable<string> Ticking(Stage stage, string content) =>
        stage
            .Layers.Append(Lights)
            .Select(layer => layer.Name)
            .Where(layer => File.Exists(AnimationFile(stage, layer, content)));

    public static void Save(Stage stage, string content) => new PlaceFiles(stage, content).Save();

    private static string PathOf(Stage stage, string name) => $"maps/places/{stage.Id}/{name}";

    private static string AnimationFile(Stage stage, string layer, string content) =>
        Path.Combine(content, PathOf(stage, layer) + ".animation.json");

    private void Save()
    {
        string file = Path.Combine(content, PathOf(stage));
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var behind = stage.Layers.Where(layer => layer.Depth <= 1).ToArray();
        var children = behind.Select(layer => Build(layer, StageLight.Dusk)).ToList();
        children.Add(Build(Lights, _ => { }));
        order = InFront;
        children.AddRange(stage.Layers.Except(behind).Select(layer => Build(layer, _ => { })));
        photographer.Dispose();
        sheet.Save(file, Quality);
        DataFile.Save(file + ".object.json", new { name = stage.Id, children });
    }

    private object Build(Layer layer, Action<SKCanvas> finish)
    {
        var objects = new List<object>();
        var moving = new List<Curves>();
        var pieces = photographer.Take(
            (canvas, cutter) => layer.Draw(canvas, new Beat(Rest, cutter)),
            finish
        );
        foreach (var piece in pieces)
        {
            var pivot = piece.Place ?? View.Origin;
            if (Cutout.Trimmed(piece.Picture, pivot) is not { } cutout)
                continue;
            string name = $"{layer.Name}-{objects.Count}";
            sheet.Add(name, cutout);
            objects.Add(Object(name, View.ToWorld(pivot)));
            if (piece.Movement != null)
                moving.Add(new Curves(name, piece));
        }
        if (moving.Count > 0)
            SaveAnimation(layer, moving);
        return new
        {
            name = layer.Name,
            components = Components(layer, moving.Count > 0).ToArray(),
            children = objects,
        };
    }

    private object Object(string name, SKPoint place) =>
        new
        {
            name,
            position = place == default
                ? null
                : new[] { Math.Round(place.X, 4), Math.Round(place.Y, 4) },
            components = new[]
            {
                new
                {
                    type = "SpriteRenderer",
                    sprite = $"{PathOf(stage)}#{name}",
                    sortingOrder = order++,
                },
            },
        };

    private IEnumerable<object> Components(Layer layer, bool isMoving)
    {
        if (layer.Depth != 1)
            yield return new
            {
                type = "ParallaxBackground",
                parallaxEffectMultiplier = Math.Round(layer.Depth - 1, 3),
            };
        if (!isMoving)
            yield break;
        yield return new { type = "Animator", animation = PathOf(stage, layer.Name) };
        yield return new { type = "BeatPace" };
    }

    private void SaveAnimation(Layer layer, List<Curves> moving)
    {
        int beats = moving.Select(curves => curves.Loop).Aggregate(Together);
        var beat = new
        {
            length = beats,
            loop = true,
            curves = moving.SelectMany(curves => curves.For(beats)),
        };
        DataFile.Save(
            AnimationFile(stage, layer.Name, content),
            new { start = "beat", clips = new { beat } }
        );
    }

    /// <summary>The first number of beats at which both loops begin again.</summary>
    private static int Together(int one, int other)
    {
        int both = one;
        while (both % other != 0)
            both += one;
        return both;
    }
}
