/*
 * Builds the popup with its table of letters and its remark on the seal at once, then puts a help
 * button on the bill that only has to show it. The popup's layer hangs on the canvas and not on
 * the bill, so its place among the canvas's children decides what it covers.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>Explains the letters of a result to who asks.</summary>
internal static class RatingHelp
{
    private const float Width = 520;
    private const float Room = Width - 2 * Space.Inset;
    private const float Sign = 110;
    private const float Button = 40;

    /// <summary>How clean a song was sung, the best first.</summary>
    private static readonly (string Letters, string Meaning)[] Ratings =
    [
        ("SFC", "Every note perfect"),
        ("GFC", "Every note good or better"),
        ("FC", "No note missed"),
        ("SDCB", "Fewer than 10 misses"),
        ("Clear", "10 misses or more"),
    ];

    private static readonly TextStyle Letters = TextStyle.Figure with { Size = 28 };
    private static readonly TextStyle Said = new(22, Palette.Ink);

    /// <param name="bill">Has the result, and gets the way here.</param>
    public static void Add(GameObject bill, GameObject canvas)
    {
        var layer = canvas.AddPopupLayer();
        var popup = layer.AddPopup(Icon.Star, Skin.Gold, Width);
        popup.AddText("What the letters say", TextStyle.Subject, Room, 0.5f);
        foreach (var (letters, meaning) in Ratings)
        {
            var line = new GameObject("line", popup);
            line.Add<Rectangle>().SizeOffset = new(Room, 36);
            // The letters have the first 110 of the line, and the meaning starts there and takes
            // the remaining room.
            line.AddLabel(letters, Letters, Sign).At(Anchor.Left);
            line.AddText(meaning, Said, Room - Sign).At(Anchor.Left, Sign);
        }
        // These limits, like those in the table above, are mere words that nothing here reckons
        // with. They have to be changed by hand when the rating itself changes.
        popup.AddParagraph(
            "The seal shows your accuracy: S+ from 99%, S from 95%, A from 90%, B from 80%, C from 70%",
            TextStyle.Remark,
            Room
        );
        // Offsets count inwards from the corner, so negative ones let the button stick out of the
        // bill by 8.
        bill.AddIconButton(Icon.Help, Skin.Paper, Button)
            .At(Anchor.TopRight, -8, -8)
            .Clicked.Bind(Show);

        void Show()
        {
            // Over what has come to the result meanwhile.
            layer.SiblingIndex = int.MaxValue;
            layer.SetActive(true);
        }
    }
}
