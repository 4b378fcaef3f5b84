using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Economy;

/// <summary>A gacha box that is opened with items. What it can hold stands around it.</summary>
public sealed partial class GachaPopup : Component
{
    public const string Path = "gacha/GachaPopup";

    private const float Pale = 0.6f;

    /// <summary>Switched on while it is open.</summary>
    public GameObject content = null!;

    /// <summary>At least as many as there are rewards. The rewards go around them more than once if need be.</summary>
    public List<GachaRewardItemUI> listRewardUI = [];
    public Label? descriptionText;

    /// <summary>What a draw costs.</summary>
    public Label? numItemPerRoundText;
    public Label? numPlayerItemText;
    public Image? iconItemInButton;
    public Image? iconItemInfo;

    /// <summary>Calls for a draw that the player can pay.</summary>
    public GameObject? buttonDrawEffect;

    /// <summary>Pale while he can't.</summary>
    public AlphaGroup? buttonDrawImg;

    /// <summary>Lets Enter draw.</summary>
    public MainButton? mainButton;
    public AudioClip? drawSoundEff;

    /// <summary>Is shaken by a draw.</summary>
    public GameObject? lantern;

    /// <summary>For what is hardly ever drawn.</summary>
    public AudioClip? rareSound;
    public GachaRewardProbabilityPopup? probabilityPopup;

    private readonly GachaDraw draw = new();
    private GachaMaster gachaMaster = new();
    private bool isInitialized;

    /// <summary>From the press until the reward has been shown.</summary>
    private bool isDrawing;

    private string ItemId => gachaMaster.itemRequire?.id ?? "";

    private int ItemCount => LocalProgressStore.GetGachaItemCount(ItemId);

    /// <param name="isAskedFor">If not, a key that was meant for the menu must not cost tickets.</param>
    public void Open(GachaMaster box, bool isAskedFor = true)
    {
        Prepare(box);
        mainButton?.IsEnabled = isAskedFor;
        content.SetActive(true);
    }

    /// <summary>All but the opening.</summary>
    public void Prepare(GachaMaster box)
    {
        if (!isInitialized)
            Initialize(box);
        UpdateInfo();
    }

    public void Close()
    {
        if (!isDrawing)
            content.SetActive(false);
    }

    /// <summary>How many items the player has now, and whether they are enough.</summary>
    public void UpdateInfo()
    {
        bool canDraw = ItemCount >= gachaMaster.numItemPerRound;
        ShowItemCount();
        buttonDrawEffect?.SetActive(canDraw);
        buttonDrawImg?.alpha = canDraw ? 1 : Pale;
        descriptionText?.Text = gachaMaster.DescriptionByCurrentLanguage.Replace("T_T", "\n");
    }

    public void ShowProbabilities()
    {
        draw.BuildProbabilityRanges(gachaMaster);
        probabilityPopup?.Show(gachaMaster);
    }

    /// <summary>
    /// The player has what he draws at once. The light that runs around only makes him wait for the news, or he presses again.
    /// </summary>
    public void DrawGacha()
    {
        if (isDrawing)
        {
            SkipSpin();
            return;
        }
        if (draw.DrawReward(gachaMaster) is not { } drawn)
            return;
        IReadOnlyList<RewardPopupEntry> news = [];
        isDrawing = Balance.PayTickets(ItemId, gachaMaster.numItemPerRound, Give);
        if (!isDrawing)
        {
            ToastManager.Instance.Refuse("Not enough item!!!".Translated());
            return;
        }
        StartSpin(drawn, news);
        AnalyticsService.Instance.SendDesignEvent($"Gacha:{gachaMaster.id}:Draw", 1);

        void Give()
        {
            ShowItemCount();
            news = RewardSystem.ins.GrantQuietly(drawn);
        }
    }

    private void Initialize(GachaMaster box)
    {
        (isInitialized, gachaMaster) = (true, box);
        foreach (var (i, slot) in listRewardUI.Index())
        {
            var reward = box.Rewards[i % box.Rewards.Count];
            slot.SetInfo(reward.reward?.id ?? "", reward.icon, reward.reward?.num ?? 0);
            slot.SetBackground(reward.customBgIcon, reward.customColor);
            // The picture is only an example.
            slot.question?.GameObject.SetActive(reward.reward?.IsLeftToChance == true);
        }
        iconItemInButton?.Sprite = box.itemRequire?.icon;
        iconItemInfo?.Sprite = box.itemRequire?.icon;
        numItemPerRoundText?.Text = $"x{box.numItemPerRound}";
    }

    private void ShowItemCount() =>
        numPlayerItemText?.Text = ItemCount.ToString(CultureInfo.InvariantCulture);
}
