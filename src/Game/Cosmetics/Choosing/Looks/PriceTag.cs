/*
 * Makes the badge in a cell's corner that tells how a locked thing is opened. Add builds the signs
 * for all ways and one label for the amount just once; Show then only switches them on and off, so
 * a cell can be given another thing without being rebuilt. CellLook calls Show for locked and
 * unlocked things alike, and hides the whole tag itself when nothing is locked.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>A lock with what opens it: an advert, coins, gems, or an event.</summary>
public sealed class PriceTag : Component
{
    private const float Sign = 21;

    /// <summary>
    /// Show takes the sign at i to belong to the way at i. Add makes the signs out of this array,
    /// which keeps both in step.
    /// </summary>
    private static readonly ResourceUnlockType[] Ways =
    [
        ResourceUnlockType.BY_ADS,
        ResourceUnlockType.BY_COIN,
        ResourceUnlockType.BY_GEM,
        ResourceUnlockType.BY_EVENT,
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
        // The pill is made with a width of 0 and takes its real one from the signs and the amount
        // that are in it.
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
                signs = [.. Ways.Select(way => AddSign(row, way).GameObject)],
                amount = row.AddLabel("", new(18, Palette.Paper)),
            }
        );
    }

    public void Show(CharacterResource thing)
    {
        var way = thing.UnlockTypeRuntime;
        // A thing without a way counts as opened by an advert, so its tag is not left with a bare
        // lock.
        if (way == ResourceUnlockType.NONE)
            way = ResourceUnlockType.BY_ADS;
        for (int i = 0; i < signs.Count; i++)
            signs[i].SetActive(Ways[i] == way);
        bool hasPrice = way is ResourceUnlockType.BY_COIN or ResourceUnlockType.BY_GEM;
        amount!.GameObject.SetActive(hasPrice);
        // Written for each way, though the label is seen only for coins and gems.
        amount.Text = TextFormatUtil.FormatThousands(thing.Price);
    }

    /// <summary>
    /// Whatever is not listed gets the advert's sign, so a new way in Ways needs its own case here.
    /// </summary>
    private static Painting AddSign(GameObject row, ResourceUnlockType way) =>
        way switch
        {
            ResourceUnlockType.BY_COIN => row.AddTreasure(isGem: false, Sign),
            ResourceUnlockType.BY_GEM => row.AddTreasure(isGem: true, Sign),
            ResourceUnlockType.BY_EVENT => row.AddIcon(Icon.Calendar, Sign, Palette.AmberLight),
            _ => row.AddIcon(Icon.Ad, Sign, Palette.AmberLight),
        };
}
