/*
 * Builds the coin panel at the bottom of a bill and wires it to one CoinRewardInfo, which is given
 * back with the place the coins fly from. The left side has two lines, coins above and tickets
 * below, and the right side has the offer to earn more, with its chimes and button. The panel, the
 * tickets and the gift button start inactive, so each has to be activated through its object
 * before it shows. The reward is filled piece by piece and joins the panel last, when its fields
 * are set.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Hud;

/// <summary>The lower part of a bill: what was earned, and how to make more of it.</summary>
internal static class CoinLook
{
    public const float Height = 108;
    private const float Room = Space.Width - 2 * Space.Inset;
    /// <summary>
    /// Width of the offer on the right. The lines on the left get what remains of Room, less 16.
    /// </summary>
    private const float More = 272;

    /// <param name="source">Where the coins fly off.</param>
    public static CoinRewardInfo Add(GameObject bill, out Transform source)
    {
        var panel = new GameObject("coins", bill);
        panel.Add<Rectangle>().Place(Anchor.Bottom, new(0, 14), new(Room, Height));
        // Switched off before its parts are added, so that the sound below belongs to the moment
        // the panel is shown and not to its building.
        panel.SetActive(false);
        var reward = new CoinRewardInfo();
        var coins = AddLine(panel, 58);
        source = coins.AddTreasure(isGem: false, 44).Transform;
        reward.coinText = coins.AddLabel("", TextStyle.Figure with { Size = 34 });
        reward.vipBadge = coins.AddBadge("VIP", Skin.Gold).GameObject.Parent;
        AddTickets(panel, reward);
        AddBoost(panel, reward);
        panel.Add<LogicTrigger>();
        // Without the clip the panel simply has no sound component.
        if (panel.World.Resources.Load<AudioClip>("Audio/reward") is { } sound)
            panel.Add(new PlaySoundOnEnable { listAudioClip = [sound] });
        return panel.Add(reward);
    }

    /// <summary>
    /// Lines are 46 high and stand at 58 and 2, so they cover 58 to 104 and 2 to 48: 10 apart, and
    /// within the panel's 108.
    /// </summary>
    private static GameObject AddLine(GameObject panel, float y)
    {
        var line = new GameObject("line", panel).Add(
            new Row { Spacing = new(8, 0), Align = new(0, 0.5f) }
        );
        line.Transform.Rectangle!.Place(Anchor.BottomLeft, new(8, y), new(Room - More - 16, 46));
        return line.GameObject;
    }

    private static void AddTickets(GameObject panel, CoinRewardInfo reward)
    {
        var line = AddLine(panel, 2);
        var tickets = new GameObject("tickets", line);
        tickets.Add(new Row { Spacing = new(8, 0), Align = new(0, 0.5f) });
        tickets.Transform.Rectangle!.FitWidth = true;
        tickets.SetActive(false);
        var item = new PlayerItemInfoUI
        {
            countPrefix = "x",
            itemIcon = tickets.AddPicture(new(44)),
            itemCountText = tickets.AddLabel("", TextStyle.Figure with { Size = 26 }),
        };
        reward.listItemReward.Add(tickets.Add(item));
        var spend = line.AddIconButton(Icon.Gift, Skin.Paper, 44);
        // The controller is looked up at each press, not while building, so it may come later than
        // this button. While there is none, a press does nothing.
        spend.Clicked.Bind(() => GachaController.ins?.OnClickGachaButton());
        spend.GameObject.SetActive(false);
        reward.buttonGacha = spend.GameObject;
    }

    private static void AddBoost(GameObject panel, CoinRewardInfo reward)
    {
        var offer = new GameObject("offer", panel);
        // The size must be set before Chimes.Add, which divides this width among its chimes.
        offer.Add<Rectangle>().Place(Anchor.Right, default, new(More, Height));
        Chimes.Add(offer, reward);
        var button = offer.AddButton("More coins", new(More, 54), Skin.Paper, Icon.Ad);
        button.At(Anchor.Bottom).Clicked.Bind(reward.OnBoostCoin);
        // The whole offer is handed over, not just the button, so hiding it takes the chimes away
        // too.
        reward.boostCoinButton = offer;
        var meter = new GameObject("meter", button.GameObject).Add<Slider>();
        // No size of its own, so the meter leaves the presses to the button it lies on.
        meter.Rectangle.SizeOffset = default;
        reward.boostCoinSlider = meter;
        reward.boostCoinText = button.GameObject.AddBadge("", Skin.Berry);
        reward.boostCoinText.GameObject.Parent!.At(Anchor.BottomRight, -14, -14);
    }
}
