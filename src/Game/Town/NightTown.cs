using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>
/// The town around the scenes in a window of another shape: at both sides of upright ones, or behind a wide one. It is painted
/// beside the running game, when the window's size or the place of a song changes; a frame only copies it and lets its lamps
/// glow.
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
    private StageBeside beside = null!;
    private Task<TownPicture>? painting;
    private TownPicture? before;
    private TownPicture? shown;
    private TownLight? stage;
    private double lastSung;

    /// <summary>How much of the shown picture is there, from 0 to 1.</summary>
    private float part;

    private float darkness;
    private float wantedDarkness;

    /// <summary>How much of the town is seen before a scene that has all of the window.</summary>
    private float cover;
    private float wantedCover;

    public static void Add(World world)
    {
        var town = new GameObject("town");
        town.KeepAcrossScenes();
        world.Screen.Surroundings = town.Add<NightTown>();
        world.Screen.StageFolders = ["maps/", "characters/", "MusicData/"];
    }

    /// <summary>A song that is played there has come to its next beat.</summary>
    public void Beat(TownLight place)
    {
        stage = place;
        rhythm.Beat();
    }

    /// <summary>Whoever lives beside the scenes dances to their music.</summary>
    public static void Follow(BPMTick music) =>
        music.Add((music.World.Screen.Surroundings as NightTown)?.GameObject);

    /// <summary>The last one that has opened counts.</summary>
    internal void Open(SeenBeside screen) => beside.Screens.Add(screen);

    internal void Close(SeenBeside screen) => beside.Screens.Remove(screen);

    public void Darken(float strength) => wantedDarkness = MathF.Max(wantedDarkness, strength);

    public void Cover(float strength) => wantedCover = MathF.Max(wantedCover, strength);

    public void Draw(SKCanvas canvas)
    {
        var (window, scenes) = (World.Screen.Window, World.Screen.SceneArea);
        DrawPart(canvas, 1, new(0, 0, window.Width, scenes.Top), Whole);
        DrawPart(canvas, 1, new(0, scenes.Bottom, window.Width, window.Height), Whole);
        var column = World.Screen.UprightArea;
        bool isCovered = scenes.Width > column.Width;
        if (!isCovered || cover == 1)
        {
            DrawSides(canvas, column, column);
            return;
        }
        // The widest window has more than a wide scene can fill.
        DrawSides(canvas, scenes, column);
        if (cover <= Invisible)
            return;
        using var veil = Paints.Fill(SKColors.Black.Opacity(cover));
        canvas.SaveLayer(veil);
        DrawSides(canvas, column, column);
        canvas.Restore();
    }

    protected override void OnWake()
    {
        beside = GameObject.Add<StageBeside>();
        Pulse.Beat.Add(FollowScreens);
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
        var (window, column) = (World.Screen.Window, World.Screen.UprightArea);
        bool isBeside = World.Screen.SceneArea.Top == 0;
        int width = isBeside
            ? Math.Max(column.Left - BesideWide, window.Width - column.Right)
            : window.Width;
        var view = new TownView(width, window.Height, isBeside, ChooseColours());
        if (width > 0 && painting == null && shown?.View != view)
            Order(view);
    }

    /// <summary>After all who want it covered: it is so in the very frame in which the scene is.</summary>
    protected override void OnLateFrame() => (cover, wantedCover) = (wantedCover, 0);

    /// <summary>While no song is played there.</summary>
    private void FollowScreens(int tempo)
    {
        if (stage == null)
            rhythm.Beat();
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

    private SKRect Whole => SKRect.Create(World.Screen.Window.Width, World.Screen.Window.Height);

    /// <summary>How much the widest window has at each side that no scene fills.</summary>
    private int BesideWide => World.Screen.BesideArea.Left;

    /// <param name="middle">What is left out.</param>
    private void DrawSides(SKCanvas canvas, SKRectI middle, SKRectI column)
    {
        var left = new SKRect(BesideWide, 0, column.Left, Whole.Height);
        DrawPart(canvas, -1, left with { Right = middle.Left }, left, hasStage: middle == column);
        var outer = left with { Left = 0, Right = BesideWide };
        DrawPart(canvas, -1, outer, outer);
        var right = new SKRect(column.Right, 0, Whole.Width, Whole.Height);
        DrawPart(canvas, 1, right with { Left = middle.Right }, right);
    }

    /// <param name="side">-1 for the left one of the town, 1 for the right one.</param>
    /// <param name="seen">The part of its area that is drawn.</param>
    private void DrawPart(
        SKCanvas canvas,
        int side,
        SKRect seen,
        SKRect area,
        bool hasStage = false
    )
    {
        if (seen.Width <= 0 || seen.Height <= 0)
            return;
        canvas.Save();
        canvas.ClipRect(seen);
        if (!hasStage || !beside.HidesTown)
        {
            before?.Draw(canvas, side, area, 1, rhythm);
            shown?.Draw(canvas, side, area, part, rhythm);
        }
        if (hasStage)
        {
            beside.Draw(canvas);
            BesideCanvas.Draw(canvas, World, areOverVeils: false);
        }
        if (darkness > Invisible)
            canvas.DrawColor(Palette.Night0.Opacity(darkness), SKBlendMode.SrcOver);
        if (hasStage)
            BesideCanvas.Draw(canvas, World, areOverVeils: true);
        canvas.Restore();
    }
}
