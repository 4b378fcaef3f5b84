/*
 * Plays every song's stage in fixed steps of time and lays the pictures out in a grid. SaveAll
 * takes the songs from the map files; for each one, Draw prepares a world of its own, loads the
 * stage, sets a clock to its tempo and runs the frames, while Show renders the moments to keep
 * into one shared strip. The world is closed only after the last picture.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Stage;

namespace Lanternfall.Art.Review;

/// <summary>Every song's stage as the game shows it, over two bars: one picture for each quarter of a beat.</summary>
public static class StageStrip
{
    private const int Columns = 8;
    private const int Quarters = 32;
    private const int Width = 540;
    /// <summary>
    /// A whole screen is 540 * 16 / 9 = 960 pixels high; only its top 290 are kept.
    /// </summary>
    private const int Height = 290;

    /// <summary>Writes SONG.png into the folder, for every song of the game.</summary>
    public static void SaveAll(string folder)
    {
        Directory.CreateDirectory(folder);
        string maps = Path.Combine(ContentFolder.Find(), "maps");
        foreach (var file in Directory.GetFiles(maps, "*.object.json"))
        {
            string song = Path.GetFileName(file).Split('.')[0];
            using var strip = Draw("maps/" + song);
            using var png = strip.Encode(SKEncodedImageFormat.Png, 100);
            File.WriteAllBytes(Path.Combine(folder, song + ".png"), png.ToArray());
        }
    }

    private static SKBitmap Draw(string path)
    {
        var world = new World();
        GameStart.Prepare(world);
        world.Renderer.ScreenSize = new(Width, Width * 16 / 9);
        new GameObject("camera").Add(new Camera { size = 3.2f * 16 / 9 });
        var stage = world.Resources.Load<Template>(path)!.Copy().Get<MapData>()!;
        var clock = new GameObject("clock").Add(new BPMTick { bpm = stage.bpm });
        clock.AddRange(stage.listTick);
        foreach (var singer in stage.GameObject.AllInChildren<Character>())
            clock.Add(singer.GameObject);
        var strip = new SKBitmap(Columns * Width, Quarters / Columns * Height);
        using var canvas = new SKCanvas(strip);
        // Starts four quarters early, so that a whole beat has run before the first picture is
        // kept. Quarter 0 is shown after its own frames, 40 frames in.
        for (int quarter = -4; quarter < Quarters; quarter++)
        {
            // Eight equal frames make a quarter of a beat: at 120 bpm each lasts 60 / 120 / 4 / 8
            // = 0.0156 seconds.
            for (int frame = 0; frame < 8; frame++)
                world.RunFrame(60.0 / stage.bpm / 4 / 8);
            if (quarter >= 0)
                Show(world, canvas, quarter);
        }
        world.Close();
        return strip;
    }

    private static void Show(World world, SKCanvas canvas, int quarter)
    {
        canvas.Save();
        // Quarter 10 goes to column 2 of row 1, at 1080, 290. Without the clip, its picture would
        // run over the rows below.
        canvas.Translate(quarter % Columns * Width, quarter / Columns * Height);
        canvas.ClipRect(new(0, 0, Width, Height));
        using var picture = SKSurface.Create(new SKImageInfo(Width, Width * 16 / 9));
        world.Renderer.Draw(picture.Canvas, Width, Width * 16 / 9);
        canvas.DrawSurface(picture, default);
        canvas.Restore();
    }
}
