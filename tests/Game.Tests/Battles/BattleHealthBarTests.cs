/*
 * Puts a health bar on a canvas, resets it to a stage and checks its numbers, faces and slider
 * once it has had time to move. The constructor does this anew for each case, so every test starts
 * from an even bar.
 */
using Lanternfall.Game.Battles;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Battles;

public sealed class BattleHealthBarTests : GameTest
{
    private readonly BattleHealthBar bar;
    private readonly MapData stage;

    public BattleHealthBarTests()
    {
        bar = BattleHealthLook.Add(Screens.AddCanvas("Theatre").SafeArea());
        stage = World
            .Resources.Load<Engine.Scenes.Files.Template>("maps/marrowbeat")!
            .Copy()
            .Get<MapData>()!;
        bar.Reset(stage);
        Play();
    }

    /// <summary>
    /// The foe has what is left of 1: a rate of 0.26 gives him 0.74. The faces change at 0.25 and
    /// 0.75, with both limits included, for 0.26 already shows two plain icons.
    /// </summary>
    [Theory]
    [InlineData(0.25f, "0.25", "0.75", "iconDie", "iconFull")]
    [InlineData(0.26f, "0.26", "0.74", "icon", "icon")]
    [InlineData(0.75f, "0.75", "0.25", "iconFull", "iconDie")]
    public void TellsHowTheSidesStand(
        float rate,
        string player,
        string foe,
        string playersFace,
        string foesFace
    )
    {
        Assert.Equal(("0.50", "0.50"), (bar.playerHealth!.Text, bar.opponentHealth!.Text));

        bar.UpdateBar(rate);
        // The slider needs some frames to reach its new place.
        Play(40);

        Assert.Equal((player, foe), (bar.playerHealth.Text, bar.opponentHealth.Text));
        Assert.Equal(playersFace, bar.myIcon!.Sprite!.Name);
        Assert.Equal(foesFace, bar.opIcon!.Sprite!.Name);
        Assert.Equal(rate, bar.iconSlider!.Value, 0.001f);
    }

    [Fact]
    public void MovesForTheBattleAlone()
    {
        bar.UpdateBar(0.4f);
        bar.Increase(50);
        bar.Decrease(70);
        bar.Decrease(10, 0);
        // After the 0.4, neither Increase, Decrease nor an update without a rate may move the
        // slider.
        bar.UpdateBar();
        Play(40);

        Assert.Equal((80, 0.4f), (bar.currentHealth, bar.iconSlider!.Value));
    }
}
