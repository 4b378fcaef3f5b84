/*
 * Builds each layer of a stage into a child of one object, while the pictures of the pieces go
 * onto one shared PieceSheet. Save does the layers of Depth up to 1, then the lights, then the
 * rest. This order counts, because every Build goes on from the sheet's running Order and from the
 * scene photographed before it. A layer with moving pieces also gets an animation file, and
 * Ticking finds such layers by these files, so it has to come after Save.
 */
using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>
/// Writes a stage without its singers as the game loads it: a sheet of all pieces, an animation for each layer that moves,
/// and the object that puts them together.
/// </summary>
public sealed class PlaceFiles
{
    /// <summary>In the game's drawing order; the singers come between them.</summary>
    private const int Behind = -1000,
        InFront = 100;

    /// <summary>A moment at which nothing is at the end of its way.</summary>
    private const float Rest = .35f;

    /// <summary>
    /// Not one of stage.Layers, so Save and Ticking each add it themselves.
    /// </summary>
    private static readonly Layer Lights = new("lights", 1, StageLight.OnSingers);

    private readonly Stage stage;
    private readonly string content;
    private readonly PieceSheet pieces;

    private PlaceFiles(Stage stage, string content)
    {
        this.stage = stage;
        this.content = content;
        // Order counts up with every piece that shows something: the first gets -1000, the next
        // -999. A blank piece takes no number.
        pieces = new PieceSheet(PathOf(stage)) { Order = Behind };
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
        // ToList runs these builds at once. Left lazy, they would run after the lights and take
        // later places in the drawing order.
        var children = behind.Select(layer => Build(layer, StageLight.Dusk)).ToList();
        children.Add(Build(Lights));
        pieces.Order = InFront;
        children.AddRange(stage.Layers.Except(behind).Select(layer => Build(layer)));
        // The sheet is complete only after the last Build. Nothing can be photographed after
        // Dispose, so an instance serves for one Save.
        pieces.Save(file);
        pieces.Dispose();
        object[] components = [TownLight()];
        object place = new
        {
            name = stage.Id,
            components,
            children,
        };
        DataFile.Save(file + ".object.json", place);
    }

    private object TownLight() =>
        new
        {
            type = "TownLight",
            near = stage.Colours[2],
            far = stage.Colours[3],
            night = stage.Colours[4],
        };

    private object Build(Layer layer, Action<SKCanvas>? finish = null)
    {
        var (objects, movements) = pieces.Add(layer.Name, layer.Draw, Rest, finish);
        // The film takes its number after the pieces of its own layer, so it covers them and stays
        // beneath what is built next.
        if (stage.Film is { } film && film.Layer == layer.Name)
            objects.Add(Build(film));
        if (movements.Count > 0)
            SaveAnimation(layer, movements);
        return new
        {
            name = layer.Name,
            components = Components(layer, movements.Count > 0).ToArray(),
            children = objects,
        };
    }

    private object Build(ShadowPlay film)
    {
        string name = PathOf(stage, "film");
        FilmFiles.Save(film, Path.Combine(content, name));
        var middle = View.ToWorld(View.Placement.MapPoint(film.Area.MidX, film.Area.MidY));
        // The game takes a hundred pixels of a film for a unit.
        double size = Math.Round(film.Area.Width * View.Unit * 100 / FilmFiles.Width, 4);
        object player = new
        {
            type = "VideoPlayer",
            clip = name,
            playOnWake = true,
            loop = true,
            sortingOrder = pieces.Order++,
        };
        return new
        {
            name = "film",
            position = new[] { Math.Round(middle.X, 4), Math.Round(middle.Y, 4) },
            scale = new[] { size, size },
            components = new[] { player },
        };
    }

    private IEnumerable<object> Components(Layer layer, bool isMoving)
    {
        // The multiplier is the distance from Depth 1: .8 gives -.2 and 1.25 gives .25. At exactly
        // 1 it would be 0, so the component is left out.
        if (layer.Depth != 1)
            yield return new
            {
                type = "ParallaxBackground",
                parallaxEffectMultiplier = Math.Round(layer.Depth - 1, 3),
            };
        if (!isMoving)
            yield break;
        // Has to name the file that SaveAnimation writes, without its ending; both get it from
        // PathOf.
        yield return new { type = "Animator", animation = PathOf(stage, layer.Name) };
        yield return new { type = "BeatPace" };
    }

    private void SaveAnimation(Layer layer, List<Curves> movements)
    {
        // Aggregate throws on an empty list, which the count in Build rules out. All curves are
        // asked for the common length, so that each ends a whole number of its loops when the clip
        // begins again.
        int beats = movements.Select(curves => curves.Loop).Aggregate(Together);
        var beat = new
        {
            length = beats,
            loop = true,
            curves = movements.SelectMany(curves => curves.For(beats)),
        };
        DataFile.Save(
            AnimationFile(stage, layer.Name, content),
            new { start = "beat", clips = new { beat } }
        );
    }

    /// <summary>The first number of beats at which both loops begin again.</summary>
    private static int Together(int one, int other)
    {
        // Steps through the multiples of one: 4 and 6 go 4, 8, 12 and give 12. Neither may be
        // zero, as other is divided by.
        int both = one;
        while (both % other != 0)
            both += one;
        return both;
    }
}
