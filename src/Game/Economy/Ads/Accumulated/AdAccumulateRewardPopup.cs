using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>Each advert lights a lamp, and behind the last lamp waits a gift.</summary>
public sealed class AdAccumulateRewardPopup : Component
{
    public const string Path = "Prefabs/AdAccumulateRewardScreen";
    public const string LandscapePath = "Prefabs/AdAccumulateRewardScreenLandscape";

    /// <summary>Switched on while there is something to see.</summary>
    public GameObject? container;
    public Label? titleTxt;
    public ProgressBar? progress;

    /// <summary>One for each advert, in order. They burn while they are switched on.</summary>
    public List<GameObject> lamps = [];
    public Image? rewardIconImg;
    public Label? rewardDescriptionTxt;
    public Label? numRewardRemainTxt;

    private readonly List<Action> onHiddenActions = [];

    /// <summary>Not while the last lamp is being lit.</summary>
    private bool canHide = true;

    private static AdAccumulateRewardController Thanks => AdAccumulateRewardController.Instance;
    private static int Needed => GameConfig.NUM_AD_ACCUMULATE_PER_REWARD;

    public void Show(Action onHidden)
    {
        onHiddenActions.Add(onHidden);
        container?.SetActive(true);
        int count = AdAccumulateRewardController.NumberOfAds;
        canHide = count < Needed;
        Refresh(canHide ? count : count - 1);
        if (!canHide)
            StartRoutine(GiveReward());
    }

    public void Hide()
    {
        if (!canHide)
            return;
        container?.SetActive(false);
        var actions = onHiddenActions.ToArray();
        onHiddenActions.Clear();
        foreach (var action in actions)
            action();
    }

    private void Refresh(int lit)
    {
        titleTxt?.Text = string.Format(
            "Thank for watching ads\nReceive an reward after {0} more ads".Translated(),
            Needed - AdAccumulateRewardController.NumberOfAds
        );
        for (int i = 0; i < lamps.Count; i++)
            lamps[i].SetActive(i < lit);
        progress?.Part = (float)lit / Needed;
        var next = Thanks.NextReward;
        rewardIconImg?.Sprite = next?.icon;
        rewardDescriptionTxt?.Text = next?.Description ?? "";
        numRewardRemainTxt?.Text = string.Format(
            "Daily limit reward\n{0}/{1}".Translated(),
            AdAccumulateRewardController.RewardsToday,
            GameConfig.NUM_REWARD_OF_AD_ACCUMULATE_PER_DAY
        );
    }

    /// <summary>The adverts stay counted until the gift is given: whoever closes the game meanwhile gets it next time.</summary>
    private IEnumerator GiveReward()
    {
        yield return Wait.RealSeconds(0.5f);
        progress?.RunTo(1, 0.5f).Unscaled();
        yield return Wait.RealSeconds(0.5f);
        if (lamps.Count >= Needed)
            lamps[Needed - 1].SetActive(true);
        yield return Wait.RealSeconds(1);
        Thanks.Claim();
        yield return Wait.RealSeconds(0.2f);
        if (
            AdAccumulateRewardController.RewardsToday
            < GameConfig.NUM_REWARD_OF_AD_ACCUMULATE_PER_DAY
        )
            Refresh(0);
        canHide = true;
    }
}
