using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Economy;

/// <summary>
/// One thing that the player just got, large in the light, wherever he got it. The next one follows when he puts this one away.
/// </summary>
public sealed class RewardReceivedPopup : Component
{
    public const string Path = "Prefabs/RewardReceivedPopup";
    public const string LandscapePath = "Prefabs/RewardReceivedLandscapePopup";

    private const int MostToCome = 5;
    private const float TileToCome = 58;

    /// <summary>How large they are in a thing of one unit.</summary>
    private const float Treasures = 1 / 135f;

    /// <inheritdoc cref="Treasures"/>
    private const float Singer = 1 / 200f;

    /// <summary>Switched on while there is something to see.</summary>
    public GameObject? content;

    /// <summary>Has the picture.</summary>
    public GameObject? container;

    /// <summary>In place of the picture.</summary>
    public GameObject? gift;
    public Image? rewardIcon;

    /// <summary>In place of the picture, where it is coins or gems.</summary>
    public Painting? heap;

    /// <summary>In place of the picture: a singer comes himself, and dances.</summary>
    public GameObject? stage;

    /// <summary>How large the thing may be.</summary>
    public float thingSize;

    /// <summary>In place of the gift: what the message tells of, where that has a picture.</summary>
    public Image? cover;
    public Label? nameText;

    /// <summary>In place of a name, a whole sentence.</summary>
    public Label? rewardText;
    public Label? numText;
    public Label? guideText;

    /// <summary>Puts the thing in use.</summary>
    public GameObject? useButton;
    public Label? useText;

    /// <summary>Has small pictures of what follows.</summary>
    public GameObject? toCome;

    /// <summary>What follows when it is put away.</summary>
    public Signal onHidden = new();

    private RewardPopupEntry shown = new();

    /// <param name="name">Of what there is only one.</param>
    public void ShowRewardPopup(Sprite? icon, string amount, string guide, string name = "") =>
        Show(
            new()
            {
                icon = icon,
                amountText = amount,
                guideText = guide,
                name = name,
            }
        );

    /// <param name="told">What the message tells of.</param>
    public void ShowRewardPopup(string message, Sprite? told = null) =>
        Show(new() { message = message, icon = told });

    /// <param name="following">What he is told next.</param>
    public void Show(RewardPopupEntry won, IEnumerable<RewardPopupEntry>? following = null)
    {
        shown = won;
        ShowPicture();
        Write(nameText, won.name);
        Write(rewardText, won.message);
        Write(numText, won.amountText);
        Write(guideText, won.guideText);
        useButton?.SetActive(won.look != null);
        if (won.look is { } look)
            useText?.Say(look.UseEnglish.Translated);
        ShowToCome(following ?? []);
        content?.SetActive(true);
        AudioManager2.Instance.PlaySFX("reward");
    }

    /// <summary>Puts the thing in use, and away.</summary>
    public void Use()
    {
        shown.look?.Use();
        Hide();
    }

    public void Hide()
    {
        content?.SetActive(false);
        stage?.DestroyChildren();
        onHidden.Raise();
    }

    private void ShowPicture()
    {
        bool isTold = shown.message.Length > 0;
        bool isTreasure = shown.treasure > 0;
        bool isSinger = InviteSinger();
        bool hasPicture = shown.icon != null && !isTreasure && !isSinger;
        container?.SetActive(hasPicture && !isTold);
        rewardIcon?.Sprite = shown.icon;
        cover?.GameObject.SetActive(hasPicture && isTold);
        cover?.Sprite = shown.icon;
        heap?.GameObject.SetActive(isTreasure);
        heap?.Artwork = Heap.Of(shown.rewardType == RewardType.GET_GEM, shown.treasure) with
        {
            Size = thingSize * Treasures,
        };
        gift?.SetActive(shown.icon == null && !isTreasure && !isSinger);
    }

    /// <returns>False for what is no singer, and for singers whom the game has yet to download.</returns>
    private bool InviteSinger()
    {
        if (
            stage == null
            || shown.look is not { SingerId: { Length: > 0 } id }
            || Dancer.StandingOf(id) == null
        )
            return false;
        stage.AddVisitor(id, thingSize * Singer, isLifted: true).At(Anchor.Bottom);
        return true;
    }

    private void ShowToCome(IEnumerable<RewardPopupEntry> following)
    {
        toCome?.DestroyChildren();
        foreach (var next in following.Take(MostToCome))
        {
            var sign = next.icon == null ? new RoundSign(Icon.Gift, Skin.Berry) : null;
            toCome?.AddPrize(new Prize(next.amountText, sign, next.icon), TileToCome);
        }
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
