using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>Leaves fading copies of a sprite behind it. Times are in seconds.</summary>
public sealed class EchoFX : Component
{
    /// <summary>As a setting: not asked for, or as long as an echo lives.</summary>
    private const float None = -1;

    /// <summary>Files decide how long echoes live, and how soon the next one follows.</summary>
    private const int MostLiving = 50;

    /// <summary>From one echo to the next.</summary>
    public float timeBtwSpawns;

    /// <summary>How long an echo takes to fade.</summary>
    public float timeExist;
    public SKColorF colorChange = new(1, 1, 1);

    /// <summary>What is echoed; it needs a sprite renderer.</summary>
    public GameObject? subject;

    /// <summary>The size that echoes grow or shrink to; -1 to keep theirs.</summary>
    public float scaleTarget = None;

    /// <summary>-1 for the life of an echo.</summary>
    public float timeScale = None;

    /// <summary>Without one, that of the subject.</summary>
    public Material? material;

    /// <summary>How far echoes drift.</summary>
    public Vector2 relativePositionTarget;

    /// <summary>-1 for the life of an echo.</summary>
    public float timeMove = None;

    private readonly ObjectPool echoPool = new();
    private float spawnTimer;

    public float TimeBtwSpawns
    {
        get => timeBtwSpawns;
        set => timeBtwSpawns = value;
    }

    /// <summary>Copies somebody without the echoes that he has just left.</summary>
    internal static GameObject CopyAlone(GameObject singer, GameObject? parent)
    {
        var copy = singer.Copy(parent);
        copy.Get<EchoFX>()?.Destroy();
        foreach (var echo in copy.AllInChildren<Echo>(includeInactive: true))
            echo.GameObject.DestroyNow();
        return copy;
    }

    protected override void OnFrame()
    {
        spawnTimer += Clock.FrameTime;
        if (spawnTimer <= timeBtwSpawns || echoPool.usedObjects.Count >= MostLiving)
            return;
        spawnTimer = 0;
        if (subject.Exists() && subject.Get<SpriteRenderer>() is { } model)
            Spawn(model);
    }

    private void Spawn(SpriteRenderer model)
    {
        var echo = echoPool.Get(createWhenEmpty: true) ?? MakeFirst(model);
        var place = echo.Transform;
        place.LocalScale = model.Transform.LocalScale;
        place.Rotation = model.Transform.Rotation;
        place.LocalPosition = model.Transform.LocalPosition;
        var picture = echo.Get<SpriteRenderer>()!;
        picture.color = colorChange;
        picture.sprite = model.sprite;
        picture.material = material ?? model.material;
        Move(place);
        picture.FadeTo(0, timeExist).OnComplete(() => echoPool.Release(echo, active: false));
    }

    private void Move(Transform echo)
    {
        if (relativePositionTarget != default)
            echo.LocalMoveTo(echo.LocalPosition + relativePositionTarget, LifeOr(timeMove));
        if (scaleTarget != None)
            echo.ScaleTo(scaleTarget, LifeOr(timeScale));
    }

    private float LifeOr(float time) => time == None ? timeExist : time;

    /// <summary>Of the picture alone: what else its object does, such as to leave echoes, must not be repeated.</summary>
    private GameObject MakeFirst(SpriteRenderer model)
    {
        var echo = new GameObject("echo", model.GameObject.Parent)
        {
            Layer = model.GameObject.Layer,
        };
        var picture = new SpriteRenderer();
        Copier.CopyFields(model, picture);
        picture.sortingOrder = model.sortingOrder - 1;
        echo.Add(picture);
        echo.Add<Echo>();
        echoPool.AddInUse(echo);
        return echo;
    }

    /// <summary>Tells it from what belongs to the singer.</summary>
    private sealed class Echo : Component;
}
