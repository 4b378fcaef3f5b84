using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>
/// The town at both sides of the scenes in a window that is wider than they. It is painted beside the running game, when the
/// window's size or the place of a song changes; a frame only copies it and lets its lamps glow.
/// </summary>
internal sealed class NightTown : Component, ISurroundings
{
    /// <summary>In seconds.</summary>
    private const float Fading = 0.8f;

    /// <summary>Seconds after a song in which the next one may begin: the town keeps its colours for it.</summary>
    private const float Patience = 4;

    /// <summary>How fast it grows dark with the scenes, a second.</summary>
    private const float Darkening = 10;

    private const float Invisible = 0.01f;

    private readonly LampRhythm rhythm = new();
    private Task<TownPicture>? painting;
    private TownPicture? before;
    private TownPicture? shown;
    private TownLight? stage;
    private double lastSung;

    /// <summary>How much of the shown picture is there, from 0 to 1.</summary>
    private float part;

    private float darkness;
    private float wantedDarkness;

    public static void Add(World world)
    {
        var town = new GameObject("town");
        town.KeepAcrossScenes();
        world.Screen.Surroundings = town.Add<NightTown>();
    }

    /// <summary>A song that is played there has come to its next beat.</summary>
    public void Beat(TownLight place)
    {
        stage = place;
        rhythm.Beat();
    }

    /// <summary>Something darkens the scenes in this frame, so strongly from 0 to 1.</summary>
    public void Darken(float strength) => wantedDarkness = MathF.Max(wantedDarkness, strength);

    public void Draw(SKCanvas canvas)
    {
        var (window, scenes) = (World.Screen.Window, World.Screen.SceneArea);
        DrawSide(canvas, -1, new(0, 0, scenes.Left, window.Height));
        DrawSide(canvas, 1, new(scenes.Right, 0, window.Width, window.Height));
    }

    protected override void OnFrame()
    {
        float elapsed = Clock.UnscaledFrameTime;
        rhythm.Step(elapsed);
        part = MathF.Min(1, part + elapsed / Fading);
        darkness += (wantedDarkness - darkness) * MathF.Min(1, elapsed * Darkening);
        wantedDarkness = 0;
        if (part == 1)
            Forget();
        if (painting is { IsCompleted: true })
            Show(painting.Result);
        var (window, scenes) = (World.Screen.Window, World.Screen.SceneArea);
        int width = Math.Max(scenes.Left, window.Width - scenes.Right);
        var view = new TownView(width, window.Height, ChooseColours());
        if (width > 0 && painting == null && shown?.View != view)
            Order(view);
    }

    private void Order(TownView view) =>
        painting = World.Resources.Read(() => new TownPicture(view));

    private void Show(TownPicture picture)
    {
        Forget();
        (before, shown) = (shown, picture);
        part = 0;
        painting = null;
    }

    /// <summary>The earlier picture is covered.</summary>
    private void Forget()
    {
        before?.Dispose();
        before = null;
    }

    private TownColours ChooseColours()
    {
        if (stage is { IsRunning: true })
            lastSung = Clock.RealTime;
        else if (Clock.RealTime - lastSung > Patience)
            stage = null;
        return stage?.Colours ?? TownColours.Usual;
    }

    private void DrawSide(SKCanvas canvas, int side, SKRect area)
    {
        if (area.Width <= 0)
            return;
        canvas.Save();
        canvas.ClipRect(area);
        before?.Draw(canvas, side, area, 1, rhythm);
        shown?.Draw(canvas, side, area, part, rhythm);
        if (darkness > Invisible)
            canvas.DrawColor(Palette.Night0.Opacity(darkness), SKBlendMode.SrcOver);
        canvas.Restore();
    }
}
