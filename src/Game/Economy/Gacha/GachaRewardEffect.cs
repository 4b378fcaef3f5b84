using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Economy;

/// <summary>The light behind the card that was drawn.</summary>
public sealed class GachaRewardEffect : Component
{
    private const float Seconds = 0.5f;

    /// <summary>As large as it is when it begins to shine.</summary>
    private const float Start = 2;

    public AlphaGroup group = null!;

    public void Prepare()
    {
        GameObject.SetActive(true);
        Show(0);
    }

    public void Appear() => World.Tweens.Number(0, 1, Seconds, Show).Ease(Easing.Linear);

    private void Show(float share)
    {
        Transform.LocalScale = new(Start + (1 - Start) * share);
        group.alpha = share;
    }
}
