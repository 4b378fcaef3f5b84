using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>
/// Keeps news open until the player can have seen it: a press in its first moment was meant for what lay there before. It
/// counts when it ends.
/// </summary>
internal sealed class Glance : Component
{
    private const float Duration = 0.3f;

    public Signal Over = new();

    private float seen;

    /// <param name="layer">Opens with the news.</param>
    /// <param name="hide">Puts it away.</param>
    public static Glance Add(GameObject layer, Action hide)
    {
        var glance = layer.Add<Glance>();
        glance.Over.Bind(hide);
        return glance;
    }

    /// <summary>What the buttons of the news do.</summary>
    public void End()
    {
        if (seen >= Duration)
            Over.Raise();
    }

    protected override void OnEnabled() => seen = 0;

    protected override void OnFrame() => seen += Clock.UnscaledFrameTime;
}
