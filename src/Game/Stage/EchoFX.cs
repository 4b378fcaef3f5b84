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
    private const string EchoName = "echo";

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

    /// <summary>Whoever is copied while he leaves echoes would keep them for ever.</summary>
    public static void RemoveFrom(GameObject copy)
    {
        copy.Get<EchoFX>()?.Destroy();
        foreach (var picture in copy.AllInChildren<SpriteRenderer>(includeInactive: true))
            if (picture.GameObject.Name.StartsWith(EchoName, StringComparison.Ordinal))
                picture.GameObject.DestroyNow();
    }

    protected override void OnFrame()
    {
        spawnTimer += Clock.FrameTime;
        if (spawnTimer <= timeBtwSpawns)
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
        var echo = new GameObject(EchoName, model.GameObject.Parent)
        {
            Layer = model.GameObject.Layer,
        };
        var picture = new SpriteRenderer();
        Copier.CopyFields(model, picture);
        picture.sortingOrder = model.sortingOrder - 1;
        echo.Add(picture);
        echoPool.AddInUse(echo);
        return echo;
    }
}
