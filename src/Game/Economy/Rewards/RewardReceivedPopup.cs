using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Economy;

/// <summary>One thing that the player just got. The next one follows when he puts this one away.</summary>
public sealed class RewardReceivedPopup : Component
{
    public const string Path = "Prefabs/RewardReceivedPopup";
    public const string LandscapePath = "Prefabs/RewardReceivedLandscapePopup";

    /// <summary>Switched on while there is something to see.</summary>
    public GameObject? content;

    /// <summary>Has the picture.</summary>
    public GameObject? container;

    /// <summary>In place of the picture.</summary>
    public GameObject? gift;
    public Image? rewardIcon;

    /// <summary>In place of the gift: what the message tells of, where that has a picture.</summary>
    public Image? cover;
    public Label? rewardText;
    public Label? numText;
    public Label? guideText;

    /// <param name="name">Of what there is only one.</param>
    public void ShowRewardPopup(Sprite? icon, string amount, string guide, string name = "")
    {
        if (rewardIcon != null)
            rewardIcon.Sprite = icon;
        Show(hasPicture: icon != null, name, amount, guide);
    }

    /// <param name="told">What the message tells of.</param>
    public void ShowRewardPopup(string message, Sprite? told = null)
    {
        Show(hasPicture: false, message, "", "");
        if (told == null)
            return;
        gift?.SetActive(false);
        cover?.Sprite = told;
        cover?.GameObject.SetActive(true);
    }

    public void Hide()
    {
        content?.SetActive(false);
        RewardSystem.ins.ShowRewardReceivedPopup();
    }

    private void Show(bool hasPicture, string message, string amount, string guide)
    {
        container?.SetActive(hasPicture);
        gift?.SetActive(!hasPicture);
        cover?.GameObject.SetActive(false);
        Write(rewardText, message);
        Write(numText, amount);
        Write(guideText, guide);
        content?.SetActive(true);
        AudioManager2.Instance.PlaySFX("reward");
    }

    /// <summary>An empty text takes no room.</summary>
    private static void Write(Label? label, string text)
    {
        if (label == null)
            return;
        label.Text = text;
        label.GameObject.SetActive(text.Length > 0);
    }
}

/// <summary>Something that the player got and is yet to be told of.</summary>
public sealed record RewardPopupEntry
{
    public RewardType rewardType { get; init; }
    public Sprite? icon { get; init; }

    /// <summary>Of a singer or a look.</summary>
    public string name { get; init; } = "";

    /// <summary>In place of a picture.</summary>
    public string message { get; init; } = "";

    /// <summary>Such as "x3".</summary>
    public string amountText { get; init; } = "";

    /// <summary>Below the amount or the name.</summary>
    public string guideText { get; init; } = "";
}
