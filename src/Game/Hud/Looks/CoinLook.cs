using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio.Effects;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Notes.Triggers;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Hud.Looks;

/// <summary>The line of a bill that tells what was earned.</summary>
internal static class CoinLook
{
    private const float Room = Space.Width - 2 * Space.Inset;

    /// <param name="source">Where the coins fly off.</param>
    public static CoinRewardInfo Add(GameObject bill, out Transform source)
    {
        var panel = new GameObject("coins", bill);
        panel.Add<Rectangle>().Place(Anchor.Bottom, new(0, 14), new(Room, 60));
        panel.SetActive(false);
        source = panel.AddTreasure(isGem: false, 46).At(Anchor.Left, 12).Transform;
        var reward = new CoinRewardInfo();
        var amount = new GameObject("amount", panel);
        amount.Add(new Row { Spacing = new(8, 0), Align = new(0, 0.5f) });
        amount.Transform.Rectangle!.Place(Anchor.Left, new(70, 0), new(210, 40));
        reward.coinText = amount.AddLabel("", TextStyle.Figure with { Size = 34 });
        reward.vipBadge = amount.AddBadge("VIP", Skin.Gold).GameObject.Parent;
        AddBoost(panel, reward);
        panel.Add<LogicTrigger>();
        if (panel.World.Resources.Load<AudioClip>("Audio/reward") is { } sound)
            panel.Add(new PlaySoundOnEnable { listAudioClip = [sound] });
        return panel.Add(reward);
    }

    private static void AddBoost(GameObject panel, CoinRewardInfo reward)
    {
        var button = panel.AddButton("More coins", new(250, 56), Skin.Amber, Icon.Ad);
        button.At(Anchor.Right).Clicked.Bind(reward.OnBoostCoin);
        reward.boostCoinButton = button.GameObject;
        var meter = new GameObject("meter", button.GameObject).Add<Slider>();
        meter.Rectangle.SizeOffset = default;
        reward.boostCoinSlider = meter;
        reward.boostCoinText = button.GameObject.AddBadge("", Skin.Berry);
        reward.boostCoinText.GameObject.Parent!.At(Anchor.TopRight, -10, -14);
    }
}
