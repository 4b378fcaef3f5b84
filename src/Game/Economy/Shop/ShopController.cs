using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>
/// The one shop, which every screen can open over itself. Whatever is bought is the player's, saved in one piece with its
/// price, before anything flies or shines.
/// </summary>
public sealed partial class ShopController : Component
{
    public const string Path = "Prefabs/ShopScreen";

    /// <summary>What lies there is not seen.</summary>
    private const float UnderTheRoof = 60;

    private static readonly Action<ShopController>[] Lists =
    [
        shop => shop.BuildDailyPacks(),
        shop => shop.BuildCoinPacks(),
        shop => shop.BuildCharacterPacks(),
        shop => shop.BuildGachaPacks(),
        shop => shop.BuildGachaPacksByCoin(),
        shop => shop.BuildBoostItems(),
    ];

    private static ShopController? instance;

    /// <summary>Switched on while the shop is open.</summary>
    public GameObject content = null!;
    public GachaAnimationPopup gachaAnimationPopup = null!;
    public GachaRewardProbabilityPopup gachaRewardProbabilityPopup = null!;

    /// <summary>The counters, to which coins and gems fly.</summary>
    public Transform targetCoinAnimation = null!;

    /// <inheritdoc cref="targetCoinAnimation"/>
    public Transform targetGemAnimation = null!;

    /// <summary>Is glad about every purchase.</summary>
    public Signal onSold = new();

    private ShopData shopData = new();
    private int listsBuilt;

    static ShopController() => ProcessState.OnReset(() => instance = null);

    public ShopConfirmPurchasePopup shopConfirmPurchasePopup => ShopConfirmPurchasePopup.ins;

    /// <summary>Made when it is first needed, and kept across scenes.</summary>
    public static ShopController Instance => instance.OrNone() ?? (instance = Make());

    /// <summary>Those of the song catalogue, if it has any.</summary>
    private static ShopData Wares =>
        LevelController.ins?.Catalogue.Main?.shopData
        ?? World.Current.Resources.Load<ShopData>(ShopData.Path)
        ?? new ShopData();

    private static CurrencyAnimationCanvasController Flights =>
        CurrencyAnimationCanvasController.Instance;

    private ScrollArea List => content.InChildren<ScrollArea>()!;

    /// <summary>A routine that makes the shop before anybody opens it, one part in a frame.</summary>
    public static IEnumerator MakeAhead()
    {
        _ = World.Current.Resources.Load<Template>(Path)!.Object;
        yield return Wait.NextFrame;
        var shop = Instance;
        yield return Wait.NextFrame;
        _ = ShopConfirmPurchasePopup.ins;
        while (shop.listsBuilt < Lists.Length)
        {
            yield return Wait.NextFrame;
            shop.BuildNextList();
        }
    }

    /// <summary>Where today's presents are.</summary>
    public void OpenShop()
    {
        content.SetActive(true);
        List.Position = default;
        DebugLog.Log(
            "ShopController :: OpenShop :: Character resources are already loaded, opening shop directly"
        );
        ResetDailyPacksIfNewDay();
        while (listsBuilt < Lists.Length)
            BuildNextList();
        ShowWhatIsLeft();
        StartCountdown();
    }

    /// <summary>Where help for a song is: who comes for want of one kind looks for nothing else.</summary>
    public void OpenShopForHelp(BoostItemKind kind) =>
        OpenShopAt(
            shopItemOtherParent,
            item => item.Data.reward is { } reward && KindOf(reward.rewardType) == kind
        );

    /// <summary>Where more coins or gems are. Gems are found among the presents.</summary>
    public void OpenShopFor(CurrencyType currency)
    {
        if (currency == CurrencyType.Coin)
            OpenShopAt(shopItemCoinParent);
        else
            OpenShop();
    }

    /// <summary>Says what the player lacks, then leads to where it is sold, unless he has gone on meanwhile.</summary>
    /// <param name="place">The button that he pressed, or the screen, if known: while he could press it again, he is still there.</param>
    public static void TellAndOpen(string english, GameObject? place) =>
        TellAndOpen(english, place, static () => Instance.OpenShop());

    /// <summary>The player has too little to pay.</summary>
    public static void Refuse(CurrencyType currency)
    {
        Purse.ShakeHead(currency);
        Refuse(RefusalOf(currency).Translated());
    }

    /// <summary>Refuses, and leads to where more is sold.</summary>
    /// <inheritdoc cref="TellAndOpen"/>
    public static void OfferMore(CurrencyType currency, GameObject? place)
    {
        Purse.ShakeHead(currency);
        TellAndOpen(RefusalOf(currency), place, () => Instance.OpenShopFor(currency));
    }

    public void CloseShop()
    {
        countdown?.Stop();
        content.SetActive(false);
    }

    /// <param name="isWanted">What the keys lead to; the first one, if none is given.</param>
    private void OpenShopAt(GameObject goods, Func<ShopItemUI, bool>? isWanted = null)
    {
        OpenShop();
        var (all, shelf) = (List.content!, goods.Parent!.Transform.Rectangle!);
        float above = all.WorldBounds.Max.Y - shelf.WorldBounds.Max.Y;
        List.Position = new(0, above * all.Size.Y / all.WorldBounds.Height - UnderTheRoof);
        var wanted = goods.AllInChildren<ShopItemUI>().FirstOrDefault(isWanted ?? (_ => true));
        if (wanted?.GameObject.AllInChildren<Button>().FirstOrDefault(CanBuy) is { } button)
            World.Presses.Cursor.LeadTo(button);

        static bool CanBuy(Button button) => !button.IsForFingers;
    }

    private static void TellAndOpen(string english, GameObject? place, Action open) =>
        ToastManager.Instance.Refuse(english.Translated(), onComplete: open, place: place);

    private static string RefusalOf(CurrencyType currency) =>
        currency == CurrencyType.Gem ? "Not enough gem!" : "Not enough coin!";

    private static ShopController Make()
    {
        var shop = Templates.MakeLasting<ShopController>(Path);
        shop.shopData = Wares;
        return shop;
    }

    private static void Thank(string text)
    {
        AudioManager2.Instance.PlaySFX("confirmMenu");
        ToastManager.Instance.Confirm(text);
    }

    private static void Refuse(string text) => ToastManager.Instance.Refuse(text);

    private void BuildNextList()
    {
        if (listsBuilt < Lists.Length)
            Lists[listsBuilt++](this);
    }

    private static ShopItemUI AddView(GameObject template, GameObject parent, ShopItemData data)
    {
        var made = template.Copy(parent);
        made.SetActive(true);
        var view = made.Get<ShopItemUI>()!;
        view.SetData(data);
        return view;
    }

    /// <summary>A buy action that asks first.</summary>
    private Action<ShopItemUI> AskBefore(Action<ShopItemUI> buy) =>
        view => shopConfirmPurchasePopup.Show(view, buy);
}
