/*
 * Draws the result of a challenge on a canvas: the finale, a card with the goal and its
 * conditions, and the buttons that lead on. The result panels call it in a fixed order: AddFinale
 * makes the card, AddConditions fills it and sets its height, and AddUnlock or AddCoins then uses
 * the foot of it. AddWays puts its buttons on the screen itself, not on the card.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Achievements;

/// <summary>What became of a challenge: each of its conditions, and whether it held.</summary>
internal sealed class ChallengeBill(GameObject canvas, ChallengeAchievement goal)
{
    private const float Room = Space.Width - 2 * Space.Inset;
    private const float ConditionsTop = 118;
    private const float ConditionHeight = 60;
    private const float FootHeight = 100;

    private readonly GameObject screen = canvas.SafeArea();
    /// <summary>
    /// Null until AddFinale has run; whatever draws on the card needs it before.
    /// </summary>
    private GameObject? bill;

    /// <summary>Reads the usual finale after a song in the background.</summary>
    public static void Preload(World world, Song? song)
    {
        // Runs without a song too, as WeekOf then falls back to a week of its own.
        WeekPlaces.Preload(world, WeekOf(song));
        if (song != null)
            AssetDeliveryDownload.Instance.PreloadMap(song);
    }

    /// <param name="english">None for the ordinary title.</param>
    public void AddFinale(Outcome outcome, string? english = null)
    {
        canvas.AddFinale(
            WeekOf(goal.songFilter.TargetSong),
            LastSingers.Find(CharacterType.Boyfriend),
            LastSingers.Find(CharacterType.Girlfriend),
            LastSingers.Find(CharacterType.Opponent),
            outcome,
            english
        );
        // The height of 0 is provisional; AddConditions sets it once the number of lines is known.
        bill = screen.AddCard(new(Space.Width, 0)).At(Anchor.Top, 0, Finale.BillTop + 24);
        bool hasWon = outcome == Outcome.Win;
        // The rosette is 104 high and begins 50 above the card, so it ends 54 below the edge, just
        // over the title at 66.
        bill.AddRosette(hasWon ? Icon.Cup : Icon.Close, hasWon ? Skin.Gold : Skin.Berry, 104)
            .At(Anchor.Top, 0, -50);
        bill.AddLabel(goal.Title, TextStyle.Name with { Size = 30 }, Room, 0.5f)
            .At(Anchor.Top, 0, 66);
    }

    /// <param name="text">A line each, in the colours of conditions.</param>
    public void AddConditions(string text)
    {
        float y = ConditionsTop;
        foreach (var (line, isMet) in ConditionInk.Read(text))
        {
            AddCondition(y, line, isMet);
            y += ConditionHeight;
        }
        // Two conditions give 118 + 2 * 60 + 100 = 338. This sets the height outright, so
        // AddCoins, which only adds to it, has to come later.
        bill!.Transform.Rectangle!.Height = y + FootHeight;
    }

    /// <summary>As after any song.</summary>
    public void AddCoins(int coins, List<GachaItemData> items)
    {
        // Trades the empty foot of 100 for the height of the coin panel and a gap of 14.
        bill!.Transform.Rectangle!.Height += CoinLook.Height + 14 - FootHeight;
        var panel = CoinLook.Add(bill!, out var coin);
        var purse = PurseLook.Add(screen, coin);
        // The purse holds back the same sum that the panel pays into it on the next line.
        purse.WithholdCoins(coins);
        panel.Pay(coins, purse);
        panel.SetItemRewardInfo(items);
    }

    /// <summary>
    /// Sits in the foot that AddConditions leaves: 58 high and 24 above the edge, it takes 82 of
    /// the 100.
    /// </summary>
    public void AddUnlock(Action unlock) =>
        bill!
            .AddButton("Unlock and go on", new(Room, 58), Skin.Paper, Icon.Ad)
            .At(Anchor.Bottom, 0, 24)
            .Clicked.Bind(unlock);

    public void AddWays(string english, Icon icon, Action go, Action goHome)
    {
        screen.AddMainButtonWithHome(english, icon, out var home).Clicked.Bind(go);
        home.TakesBackKey().Clicked.Bind(goHome);
    }

    /// <summary>
    /// A missing song, a missing week and an empty one all lead to "market", so the finale has a
    /// place to show.
    /// </summary>
    private static string WeekOf(Song? song) =>
        song?.weekId is { Length: > 0 } week ? week : "market";

    private void AddCondition(float y, string text, bool isMet)
    {
        // At 52 high in steps of 60, the lines stand 8 apart.
        var line = bill!.AddPiece("condition", new(Room, 52), new Hole(Ground.Paper, 34));
        var owner = line.At(Anchor.Top, 0, y).GameObject;
        var (icon, skin) = isMet ? (Icon.Check, Skin.Leaf) : (Icon.Close, Skin.Berry);
        owner.AddPiece("sign", new(36), new RoundSign(icon, skin)).At(Anchor.Left, 10);
        var ink = isMet ? Palette.Ink : Palette.Berry;
        // Begins at 60, past the sign that ends at 46, and stops 20 short of the right end.
        owner.AddLabel(text, new(24, ink), Room - 80).At(Anchor.Left, 60);
    }
}
