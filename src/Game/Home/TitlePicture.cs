using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Home;

/// <summary>
/// The last picture of the film that opens the game, alive: everybody dances to the music, and one after the other says hello.
/// It begins exactly where the film ends, and then makes room for the words at its foot.
/// </summary>
internal sealed class TitlePicture : Component, BeatTickListener
{
    /// <summary>Of the title's music, and the one at which the clips last two beats.</summary>
    private const int Tempo = 100,
        DrawnTempo = 120;

    /// <summary>Beats from one greeting to the next.</summary>
    private const int BetweenGreetings = 4;

    /// <summary>How far the dance of two beats is in the last picture of the film.</summary>
    private const float FilmEnd = 0.84f;

    /// <summary>
    /// Seconds after the film, whose last picture fades so long. The music has begun with it, and they join in on its second beat.
    /// </summary>
    private const float FirstBeat = 60f / Tempo,
        Stillness = FirstBeat - (1 - FilmEnd) * 2 * 60 / DrawnTempo;

    /// <summary>Seconds in which it makes room for the words.</summary>
    private const float Settling = 1.2f;

    /// <summary>A film may lose so much at its upper and lower edge to fill the window from side to side.</summary>
    private const float LargestCut = 1.06f;

    /// <summary>The light goes a little further than the window.</summary>
    private const float LightBeyond = 1.02f;

    private static readonly Composition Upright =
            new("pictures/title/upright", 6.4f, 11.38f, 0.88f, 0.7f),
        Wide = new("pictures/title/wide", 11.38f, 6.4f, 0.85f, 0.22f);

    private readonly List<Animator> cast = [];
    private Transform light = null!;
    private Vector2 lightSize;
    private int beats;

    /// <summary>Seconds in which it is seen. Without a film it is settled from the start.</summary>
    private float seen = FirstBeat + Settling;
    private bool isStill;

    public required Composition Shape { get; init; }
    public required Camera Camera { get; init; }
    public required BPMTick Music { get; init; }

    /// <summary>They wait until the film is over.</summary>
    public required GameObject Words { get; init; }

    /// <param name="Width">What the film shows, in units, as is the height.</param>
    /// <param name="Size">What is left of it when there are words at its foot.</param>
    /// <param name="Up">How far it goes up for them.</param>
    internal sealed record Composition(
        string Path,
        float Width,
        float Height,
        float Size,
        float Up
    );

    /// <summary>The one for the scene that is read or shown.</summary>
    public static Composition ShapeFor(ScreenOrientation orientation) =>
        orientation == ScreenOrientation.Landscape ? Wide : Upright;

    public static void Add(Camera camera, GameObject words)
    {
        var shape = ShapeFor(words.World.Screen.Orientation);
        var picture = words.World.Resources.Load<Template>(shape.Path)!.Copy();
        var music = picture.Add(new BPMTick { bpm = Tempo });
        picture.Add(
            new TitlePicture
            {
                Shape = shape,
                Camera = camera,
                Music = music,
                Words = words,
            }
        );
        music.Add(picture);
        NightTown.Follow(music);
    }

    /// <summary>Everybody has his turn, now at this side, now at that.</summary>
    public void Tick(int bpm)
    {
        const int step = 7;
        if (beats % BetweenGreetings == 0)
            Greet(cast[beats / BetweenGreetings * step % cast.Count].GameObject.Name);
        beats++;
    }

    protected override void OnWake()
    {
        light = GameObject.Find("light")!.Transform;
        lightSize = light.LocalScale;
        foreach (var one in GameObject.Children)
            if (one.Get<Animator>() is { } singer)
            {
                singer.SetNumber("IdleSpeed", (float)Tempo / DrawnTempo);
                cast.Add(singer);
            }
        Fit();
    }

    protected override void OnFrame()
    {
        if (!Words.IsActive)
            Wait();
        else
        {
            Camera.layerMask = uint.MaxValue;
            seen += Clock.UnscaledFrameTime;
        }
        if (isStill && seen >= Stillness)
            Dance();
        Music.bpm = seen >= FirstBeat ? Tempo : 0;
        Fit();
    }

    /// <summary>Nobody sees it behind the film. It is ready to take over.</summary>
    private void Wait()
    {
        seen = 0;
        if (isStill)
            return;
        isStill = true;
        Camera.layerMask = 0;
        foreach (var singer in cast)
        {
            singer.Play("idle_stop", FilmEnd);
            singer.speed = 0;
        }
    }

    private void Dance()
    {
        isStill = false;
        foreach (var singer in cast)
            singer.speed = 1;
    }

    /// <summary>A pair does so together.</summary>
    private void Greet(string who)
    {
        foreach (var singer in cast)
            if (singer.GameObject.Name.Split('-')[0] == who.Split('-')[0])
                singer.SetTrigger("Hey");
    }

    /// <summary>At first it lies exactly as the film does. Then nobody is cut off in the narrowest window either.</summary>
    private void Fit()
    {
        float height = 2 * Camera.size / Shape.Height;
        float width = Camera.Aspect * 2 * Camera.size / Shape.Width;
        float film = Math.Clamp(width, height, height * LargestCut);
        float settled = Math.Clamp((seen - Stillness) / Settling, 0, 1);
        float way = settled * settled * (3 - 2 * settled);
        float size = film + (MathF.Min(width, height) * Shape.Size - film) * way;
        var up = new Vector2(0, Shape.Up * height * way);
        Transform.LocalScale = new(size);
        Transform.LocalPosition = up;
        light.LocalScale = lightSize * film * LightBeyond / size;
        light.LocalPosition = -up / size;
    }
}
