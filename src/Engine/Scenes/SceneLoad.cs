namespace Lanternfall.Engine.Scenes;

/// <summary>A scene on its way. It waits at 90 % until it is allowed to become active.</summary>
public sealed class SceneLoad : ILoading
{
    private const float ShareOfPreparation = 0.9f;
    private readonly IEnumerator<float> preparation;

    internal SceneLoad(SceneDefinition scene, World world)
    {
        Scene = scene;
        preparation = (scene.Prepare?.Invoke(world) ?? []).GetEnumerator();
    }

    public SceneDefinition Scene { get; }

    /// <summary>From 0 to 0.9 while it loads, 1 once the scene is active.</summary>
    public float Progress { get; private set; }

    /// <summary>Whether the scene may become active as soon as it is ready.</summary>
    public bool AllowActivation { get; set; } = true;

    public bool IsReady { get; private set; }
    public bool IsDone { get; private set; }

    /// <summary>Another scene was switched to first.</summary>
    public bool IsDropped { get; private set; }

    internal void Step()
    {
        if (IsReady)
            return;
        try
        {
            IsReady = !preparation.MoveNext();
        }
        catch (Exception error)
        {
            Log.Error($"Preparing the scene {Scene.Name}", error);
            IsReady = true;
        }
        float part = IsReady ? 1 : Math.Clamp(preparation.Current, 0, 1);
        Progress = Math.Max(Progress, part * ShareOfPreparation);
    }

    internal void Finish()
    {
        preparation.Dispose();
        Progress = 1;
        IsDone = true;
    }

    internal void Drop()
    {
        preparation.Dispose();
        IsDropped = true;
    }
}
