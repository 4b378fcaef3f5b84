using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>Lets all that was in a gacha box fly past, until what was drawn stands in the middle and shines.</summary>
public sealed partial class GachaAnimationPopup : Component
{
    private static GachaAnimationPopup? instance;

    /// <summary>Switched on while it is open.</summary>
    public GameObject panel = null!;
    public Label? titleText;

    /// <summary>The strip with the cards, which moves.</summary>
    public Rectangle carouselContent = null!;
    public GachaRewardEffect? gachaRewardEffect;

    /// <summary>Comes last: what was won, as it is shown everywhere, and the way on.</summary>
    public AlphaGroup closeButton = null!;
    public RewardReceivedPopup won = null!;

    /// <summary>A card for each <see cref="GachaRarity"/>, all of the same width and switched off.</summary>
    public GameObject[] itemTemplates = [];
    public GachaMaster? gachaMaster;
    public float spinDuration = 3;
    public float itemSpacing = 20;
    public float itemScaleAmount = 1.2f;

    /// <summary>How often all cards fly past before the one that was drawn.</summary>
    public int numRoundsBeforeStop = 3;

    /// <summary>Ends when the cards stop.</summary>
    public AudioClip? drawSound;
    public AudioClip? itemPassSound;
    public AudioClip? rewardRevealSound;

    /// <summary>For what everybody has to see.</summary>
    public AudioClip? rareRevealSound;

    private readonly List<GachaRewardItem> carouselItems = [];
    private AudioSource audioSource = null!;
    private GachaRewardMaster? drawnReward;
    private Action<GachaRewardMaster>? onComplete;
    private int targetIndex;

    static GachaAnimationPopup() => ProcessState.OnReset(() => instance = null);

    /// <summary>The one that woke last.</summary>
    [Promised]
    public static GachaAnimationPopup? Instance => instance.OrNone();

    /// <summary>What the player got by the draw. He is told when the cards have stopped.</summary>
    public IReadOnlyList<RewardPopupEntry> News { get; set; } = [];

    /// <param name="drawn">One of the box's own rewards. The player has it already.</param>
    /// <param name="completed">Called when he has seen it.</param>
    public void PlayGachaAnimation(
        GachaMaster box,
        GachaRewardMaster drawn,
        Action<GachaRewardMaster>? completed
    )
    {
        (gachaMaster, drawnReward, onComplete) = (box, drawn, completed);
        int place = box.Rewards.IndexOf(drawn);
        targetIndex = place + box.Rewards.Count * numRoundsBeforeStop;
        DebugLog.Log(
            $"PlayGachaAnimation :: {drawn.name} - original index = {place}"
                + $" - new index = {targetIndex} - total items = {carouselItems.Count}"
        );
        panel.SetActive(true);
        carouselContent.GameObject.SetActive(true);
        closeButton.GameObject.SetActive(false);
        titleText?.Text = "GACHA!";
        titleText?.GameObject.SetActive(true);
        BuildCards(box);
        gachaRewardEffect?.Prepare();
        Spin();
    }

    public void Hide()
    {
        spin.Kill();
        isSpinning = false;
        panel.SetActive(false);
    }

    /// <summary>For a press anywhere: lets the cards stop at once.</summary>
    public void GoOn()
    {
        if (isSpinning)
            spin.Kill(complete: true);
    }

    protected override void OnWake()
    {
        instance = this;
        won.onHidden.Add(TellNext);
        audioSource = GameObject.GetOrAdd<AudioSource>();
        panel.SetActive(false);
    }

    private void BuildCards(GachaMaster box)
    {
        World.Tweens.Kill(carouselContent);
        foreach (var card in carouselItems)
            card.GameObject.Destroy();
        carouselItems.Clear();
        for (int round = 0; round < numRoundsBeforeStop + 2; round++)
            foreach (var reward in box.Rewards)
                AddCard(reward);
    }

    private void AddCard(GachaRewardMaster reward)
    {
        var card = itemTemplates[(int)reward.rarity].Copy(carouselContent.GameObject);
        card.Transform.Rectangle!.AnchoredPosition = new(carouselItems.Count * Step, 0);
        card.SetActive(true);
        var item = card.Get<GachaRewardItem>()!;
        item.SetData(reward);
        carouselItems.Add(item);
    }
}
