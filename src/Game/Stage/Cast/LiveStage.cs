using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Stage;

/// <summary>
/// A living stage behind the interface, seen wherever its rectangle lies. It follows every size of the screen.
/// </summary>
internal sealed class LiveStage : Component
{
    private const int Tempo = 100;
    private const int InFront = 200;

    public required Camera camera;
    public required GameObject stage;
    public required BPMTick beat;

    private string place = "";
    private GameObject? scenery;

    /// <summary>What the scenery was copied from.</summary>
    private GameObject? origin;

    /// <summary>Its scenery appears as soon as it is read.</summary>
    /// <param name="place">Which scenery, such as "market".</param>
    /// <param name="middle">The height that the camera looks at.</param>
    /// <param name="height">How much of the world is seen.</param>
    public static LiveStage Add(GameObject parent, string place, float middle, float height)
    {
        var made = AddEmpty(parent, middle, height);
        made.place = place;
        return made;
    }

    /// <summary>Without scenery, which <see cref="ChangePlace"/> may bring later.</summary>
    /// <inheritdoc cref="Add"/>
    public static LiveStage AddEmpty(GameObject parent, float middle, float height)
    {
        var stage = new GameObject("stage");
        // It goes on and off with its window.
        stage.SetActive(false);
        var eye = new GameObject("stage camera", stage);
        eye.Transform.LocalPosition = new(0, middle);
        var camera = eye.Add(
            new Camera
            {
                size = height / 2,
                order = 1,
                background = Palette.Night1,
            }
        );
        var beat = stage.Add(new BPMTick { bpm = Tempo });
        var window = new GameObject("live stage", parent);
        window.Add<Rectangle>();
        return window.Add(
            new LiveStage
            {
                camera = camera,
                stage = stage,
                beat = beat,
            }
        );
    }

    /// <summary>A routine that brings another scenery as soon as it is read. Until then the old one stays.</summary>
    public IEnumerator ChangePlace(string place)
    {
        var reading = World.Resources.Preload<Template>(PathOf(place));
        yield return Wait.Until(() => reading.IsCompleted);
        if (World.Resources.Load<Template>(PathOf(place)) is { } found && found.Object != origin)
            Take(found.Object);
    }

    /// <summary>Another scenery at once.</summary>
    public void Take(GameObject place)
    {
        origin = place;
        var old = scenery;
        scenery = place.Copy(stage);
        beat.AddRange(scenery.Children);
        old?.Destroy();
    }

    /// <summary>Lets a singer dance on the stage.</summary>
    /// <param name="foot">Where it stands.</param>
    public Character AddSinger(string who, Vector2 foot, float scale, bool turned = false)
    {
        var singer = World
            .Resources.Load<Template>(Dancer.PathOf(who))!
            .Copy(stage)
            .Get<Character>()!;
        singer.Transform.LocalScale = new Vector2(turned ? -scale : scale, scale);
        singer.SetPosition(foot);
        foreach (var sprite in singer.GameObject.AllInChildren<SpriteRenderer>())
            sprite.sortingOrder += InFront;
        beat.Add(singer.GameObject);
        return singer;
    }

    protected override void OnFirstFrame()
    {
        if (place != "")
            StartRoutine(ChangePlace(place));
    }

    protected override void OnEnabled() => stage.SetActive(true);

    protected override void OnDisabled() => stage.SetActive(false);

    protected override void OnLateFrame()
    {
        var seen = Canvas.Of(GameObject).WorldToScreen(Transform.Rectangle!.WorldBounds);
        var screen = World.Renderer.ScreenSize;
        camera.viewport = new(seen.Min / screen, seen.Max / screen);
    }

    public static string PathOf(string place) => $"maps/places/{place}/{place}";
}
