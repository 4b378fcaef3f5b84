using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Lets a thing settle into its place whenever it appears. It can be pressed from the first moment.</summary>
public sealed class Entrance : Component
{
    private const float Seconds = 0.28f;
    private const float Start = 0.9f;

    /// <summary>How many others settle before it.</summary>
    public int order;

    private AlphaGroup group = null!;

    protected override void OnWake() => group = GameObject.GetOrAdd<AlphaGroup>();

    protected override void OnEnabled()
    {
        World.Tweens.Kill(GameObject);
        group.alpha = 0;
        Transform.LocalScale = new(Start);
        float delay = order * 0.035f;
        group.FadeTo(1, Seconds / 2).Delay(delay).Unscaled().Tagged(GameObject);
        Transform
            .ScaleTo(1, Seconds)
            .Ease(Easing.OutBack)
            .Delay(delay)
            .Unscaled()
            .Tagged(GameObject);
    }
}

public static class Entrances
{
    /// <param name="order">How many others settle before it.</param>
    public static GameObject SettlesIn(this GameObject part, int order = 0)
    {
        part.Add(new Entrance { order = order });
        return part;
    }

    /// <summary>Lets everything that lies on a screen settle in, one thing after the other from the top down.</summary>
    public static void LetSettle(this GameObject screen)
    {
        int order = 0;
        foreach (var part in screen.Children)
            part.SettlesIn(order++);
    }
}
