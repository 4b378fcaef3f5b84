using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>Something that the shop offers, on a card.</summary>
public sealed class ShopItemUI : Component
{
    public Image? bgImage;
    public Image? iconImage;

    /// <summary>In place of an icon: as many coins or gems as there are.</summary>
    public Painting? heap;
    public bool isGemHeap;
    public float heapSize = 1;

    /// <summary>What one pays with.</summary>
    public Painting? iconPriceImage;
    public Label? titleText;
    public Label? descriptionText;
    public Label? priceText;
    public Label? amountText;

    /// <summary>Shown while it can be bought.</summary>
    public List<GameObject> listObjectsActive = [];

    /// <summary>Shown while it can't.</summary>
    public List<GameObject> listObjectsInactive = [];

    /// <summary>What belongs to the stall: boards, names, signs.</summary>
    public List<GameObject> fixtures = [];

    /// <summary>How high the thing itself is.</summary>
    public float height;

    /// <summary>The part of its place's height that only those and its buttons need.</summary>
    public float foot;

    public Action<ShopItemUI>? OnBuyButtonClickListener;
    public Action<ShopItemUI>? OnShowProbabilityClickListener;

    public ShopItemData Data { get; private set; } = new();

    /// <summary>From where coins and gems fly.</summary>
    public Transform Source => heap?.Transform ?? iconImage?.Transform ?? Transform;

    public void SetData(ShopItemData data)
    {
        Data = data;
        if (data.bgImage != null)
            bgImage?.Sprite = data.bgImage;
        if (data.GetIcon() is { } icon)
            iconImage?.Sprite = icon;
        heap?.Artwork = Heap.Of(isGemHeap, data.GetAmount()) with
        {
            Size = heapSize,
            Stands = true,
        };
        titleText?.Say(data.title.Translated);
        descriptionText?.Say(data.description.Translated);
        priceText?.Text = data.price;
        amountText?.Text = $"x{data.amount}";
    }

    /// <param name="canBuy">If not, it was had today, or for good.</param>
    public void SetStatus(bool canBuy)
    {
        listObjectsActive.ForEach(one => one.SetActive(canBuy));
        listObjectsInactive.ForEach(one => one.SetActive(!canBuy));
        Get<Button>()?.IsUsable = canBuy;
    }

    /// <summary>Leaves only the thing itself to be seen.</summary>
    public void HideButtons()
    {
        Transform.Rectangle!.Size -= new Vector2(0, foot);
        foreach (var one in listObjectsActive.Concat(listObjectsInactive).Concat(fixtures))
            one.SetActive(false);
        foreach (var button in GameObject.AllInChildren<Button>(includeInactive: true))
            button.IsUsable = false;
    }

    public void SetPriceIcon(Artwork? icon) => iconPriceImage?.Artwork = icon;

    public void OnBuyButtonClick() => OnBuyButtonClickListener?.Invoke(this);

    public void OnShowProbabilityButtonClick() => OnShowProbabilityClickListener?.Invoke(this);
}
