using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics;

/// <summary>A lock with what opens it: an advert, coins, gems, or an event.</summary>
public sealed class PriceTag : Component
{
    private static readonly Currency[] Ways =
    [
        Currency.Ad,
        Currency.Coins,
        Currency.Gems,
        Currency.Event,
    ];

    /// <summary>One for each way.</summary>
    public List<GameObject> signs = [];
    public Label? amount;

    internal static PriceTag Add(GameObject cell)
    {
        var pill = cell.AddPiece(
            "price",
            new(0, 32),
            new Badge(BadgeShape.Pill, Skin.Night, OnPaper: false)
        );
        pill.Rectangle.FitWidth = true;
        pill.At(Anchor.TopLeft, -4, -4);
        var row = pill.GameObject;
        row.Add(
            new Row
            {
                Padding = new(9, 0),
                Spacing = new(5, 0),
                Align = new(0.5f),
            }
        );
        row.AddIcon(Icon.Lock, 20, Palette.Lilac);
        return row.Add(
            new PriceTag
            {
                signs = [.. Ways.Select(way => row.AddCurrency(way, 21).GameObject)],
                amount = row.AddLabel("", new(18, Palette.Paper)),
            }
        );
    }

    public void Show(CharacterResource thing)
    {
        var way = thing.UnlockTypeRuntime switch
        {
            ResourceUnlockType.BY_COIN => Currency.Coins,
            ResourceUnlockType.BY_GEM => Currency.Gems,
            ResourceUnlockType.BY_EVENT => Currency.Event,
            _ => Currency.Ad,
        };
        for (int i = 0; i < signs.Count; i++)
            signs[i].SetActive(Ways[i] == way);
        bool hasPrice = way is Currency.Coins or Currency.Gems;
        amount!.GameObject.SetActive(hasPrice);
        amount.Text = thing.Price.ToString();
    }
}
