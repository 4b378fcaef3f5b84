using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Economy;

/// <summary>The light behind the card that was drawn, and what there is to say about it.</summary>
public sealed class GachaRewardEffect : Component
{
    private const float Seconds = 0.5f;

    /// <summary>As large as it is when it begins to shine.</summary>
    private const float Start = 2;

    public AlphaGroup group = null!;
    public Label? message;

    /// <summary>In place of the card's own picture, where chance has decided what exactly it is.</summary>
    public Sprite? found { get; private set; }

    /// <param name="excuse">Why it is not what is on the card, if so.</param>
    public void SetNews(IReadOnlyList<RewardPopupEntry> news, string excuse)
    {
        found = news.Select(one => one.icon).FirstOrDefault();
        var words = news.Select(one => one.message.Length > 0 ? one.message : one.name);
        message?.Text = string.Join('\n', words.Append(excuse)).Trim();
    }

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
