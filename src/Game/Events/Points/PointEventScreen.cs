/*
 * Builds one screen for both kinds of point events, which differ in their controller, event and
 * roof. Build lays out the booth, the counter and the place for songs, and stores each part that
 * changes in the controller. The canvas is off during all this and is still off when it is
 * returned, so the controller starts its work when the canvas is switched on.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>An event for points: on the counter the player's place in it, below it the songs that bring more.</summary>
internal static class PointEventScreen
{
    private const float Stage = 404;
    /// <summary>
    /// The counter reaches 26 up into the stage: it starts at 378 and ends at 518, and the songs
    /// follow after a gap.
    /// </summary>
    private const float CounterTop = Stage - 26;
    private const float CounterHeight = 140;

    public static GameObject BuildFarming(MenuController menu) =>
        Build(
            new FarmingEventController(),
            LevelController.ins!.eventService.currentFarmingEvent,
            Skin.Berry
        );

    public static GameObject BuildRanking(MenuController menu) =>
        Build(
            new PPRankingEventController(),
            LevelController.ins!.eventService.currentPPRankingEvent,
            Skin.Violet
        );

    /// <summary>
    /// The event given here decides just the booth and the host, and may be missing. The controller
    /// looks up its own when it is enabled.
    /// </summary>
    private static GameObject Build(PointEventController events, EventDataMaster? live, Skin roof)
    {
        var canvas = Screens.AddCanvas("PointEvent");
        // Were the canvas on, OnEnabled could run before the fields it writes to are set.
        canvas.SetActive(false);
        canvas.AddNight();
        events.eventNameTxt = canvas.AddBooth(live?.StageWeekId ?? "", Stage);
        var screen = canvas.SafeArea();
        events.eventTimeTxt = screen.AddTimeLeft();
        EventHost.Add(screen, live, 1.1f).At(Anchor.TopRight, 140, Stage - 6);
        events.eventSongContainer = screen.AddScrollingColumn(
            CounterTop + CounterHeight + Space.Gap
        );
        // Lies where the songs would be, 80 below the counter. RefreshSongList decides which of
        // the two is seen.
        events.eventFinishedUI = screen
            .AddText("Event has ended", TextStyle.Caption with { Size = 26 }, Space.Width, 0.5f)
            .At(Anchor.Top, 0, CounterTop + CounterHeight + 80)
            .GameObject;
        AddCounter(screen, events);
        screen.AddRoof(roof).Clicked.Bind(events.Hide);
        bool hasHelp = events.HelpAddress != "";
        if (hasHelp)
            screen
                .AddIconButton(Icon.Help, Skin.Paper, 48)
                .At(Anchor.TopRight, Space.Edge, 32)
                .Clicked.Bind(events.OnClickHelpButton);
        // Beside a help button the stock moves 62 to the left, which is the 48 of the button and
        // 14 between them.
        events.playerEnergyItemInfoUI = AddEnergy(screen, Space.Edge + (hasHelp ? 62 : 0));
        events.eventRankingRewardController = EventRankingRewardController.Add(canvas);
        events.playerNamePopup = PlayerNamePopup.Build(canvas);
        // Added when all its fields are set, since OnEnabled uses them without asking.
        canvas.Add(events);
        return canvas;
    }

    /// <summary>For what a play costs.</summary>
    public static Painting AddEnergySign(this GameObject parent, float across) =>
        parent.AddIcon(Icon.Energy, across, Palette.Hex("#C4541B"));

    /// <summary>What a play costs: how much is left, and when there is more.</summary>
    private static PlayerEnergyItemInfoUI AddEnergy(GameObject screen, float right)
    {
        const float height = 38;
        var panel = screen.AddPiece("stock", new(176, height), new Sheet(Skin.Paper, height, 7));
        var stock = panel.At(Anchor.TopRight, right, 37).GameObject;
        stock.AddEnergySign(28).At(Anchor.Left, 9);
        var amount = stock.AddLabel("", new(20, Palette.Ink), 60).At(Anchor.Left, 44);
        var time = stock.AddLabel("", TextStyle.Remark, 54, 1).At(Anchor.Right, 16);
        // Sits on the panel itself, so switching off its object hides sign, amount and time
        // together.
        return stock.Add(
            new PlayerEnergyItemInfoUI { itemCountText = amount, refillTimeText = time }
        );
    }

    private static void AddCounter(GameObject screen, PointEventController events)
    {
        var card = screen.AddCard(new(0, CounterHeight));
        card.Across(Anchor.Top, Space.Edge, Space.Edge, CounterTop);
        // The first figure runs from 22 to 154 and the second starts at 164, which leaves 10
        // between them.
        events.rankTxt = AddFigure("Your rank", 22, 132);
        events.pointTxt = AddFigure("Your points", 164, 176);
        var size = new Vector2(226, Space.Button);
        card.AddButton("Rewards", size, Skin.Paper, Icon.Gift)
            .At(Anchor.TopRight, Space.Inset, 16)
            .Clicked.Bind(events.OnClickReward);
        card.AddButton("Ranking", size, Skin.Paper, Icon.Rank)
            .At(Anchor.BottomRight, Space.Inset, 18)
            .Clicked.Bind(events.OnClickLeaderboard);

        Label AddFigure(string english, float x, float width)
        {
            // The caption stands above the middle of the card and never changes, so just the label
            // for the number below it is returned.
            card.AddText(english, TextStyle.Remark, width).At(Anchor.Left, x, -26);
            return card.AddLabel("", TextStyle.Headline, width).At(Anchor.Left, x, 12);
        }
    }
}
