using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Stage;

/// <summary>
/// Plays an animation that a drawing program has written: an atlas of sprites, and a document that says where each is in
/// every frame. All of that is worked out once, so that a frame costs little. An <see cref="AtlasPlayback"/> beside it lets
/// it run by itself.
/// </summary>
public sealed partial class MainAnimation : Component
{
    /// <summary>The regions of the atlas, named as in its list.</summary>
    public List<Sprite> sprites = [];
    public TextAsset? animationJson;
    public TextAsset? spritemapJson;

    /// <summary>What is in front has this order, all else lies behind it.</summary>
    public int maxSortingOrder;

    /// <summary>The part of the timeline that is played.</summary>
    [NonSerialized]
    public int startFrame;

    /// <inheritdoc cref="startFrame"/>
    [NonSerialized]
    public int endFrame;

    private readonly Dictionary<string, SpriteEntry> spriteTable = [];
    private AnimationDocument? document;

    /// <summary>Frames a second.</summary>
    public float framerate => document?.Framerate ?? 0;

    /// <summary>The one that the next update shows.</summary>
    public int currentFrame { get; private set; }

    /// <summary>In frames.</summary>
    public int Duration => document?.Timeline.TimelineDuration ?? 0;

    /// <summary>The first frame of each label.</summary>
    public Dictionary<string, int> labelFrames { get; } = [];

    /// <summary>Every object by its key.</summary>
    public Dictionary<string, LayerStateObject> LayerStateObjDICT { get; } = [];

    /// <summary>Reads the documents and makes all objects. To be called once.</summary>
    /// <exception cref="InvalidDataException">The documents make no sense.</exception>
    /// <exception cref="System.Text.Json.JsonException">They are no proper JSON.</exception>
    public void Init()
    {
        SpriteSlice();
        document = AnimationDocument.Read(animationJson?.Text ?? "{}");
        AnimationPreprocessor(document);
    }

    [Promised]
    public void Init(TextAsset animation, TextAsset spritemap, List<Sprite> regions)
    {
        (animationJson, spritemapJson, sprites) = (animation, spritemap, regions);
        Init();
    }

    /// <summary>Leaves the stage to an animator, on this object or below it, that has the state.</summary>
    [Promised]
    public void PlayAnimation(string state)
    {
        HideAllSceneObjects();
        (Get<Animator>() ?? GameObject.InChildren<Animator>())?.Play(state);
    }

    public void HideAllSceneObjects()
    {
        foreach (var one in LayerStateObjDICT.Values)
            one.renderer?.IsEnabled = false;
    }

    /// <summary>Shows the current frame and goes on to the next.</summary>
    public void UpdateTimeline()
    {
        foreach (var one in LayerStateObjDICT.Values)
            Show(one, currentFrame);
        currentFrame = Duration == 0 ? 0 : (currentFrame + 1) % Duration;
        if (currentFrame > endFrame)
            currentFrame = startFrame;
    }

    private void SpriteSlice()
    {
        Log.Info("Sprite Count: " + sprites.Count);
        var turned = JsonTree
            .Parse(spritemapJson?.Text ?? "{}")["ATLAS"]["SPRITES"]
            .Items.Select(region => region["SPRITE"])
            .Where(region => region["rotated"].AsFlag())
            .Select(region => region["name"].AsText())
            .ToHashSet();
        foreach (var sprite in sprites)
            spriteTable.Add(sprite.Name, new(sprite, turned.Contains(sprite.Name)));
    }
}
