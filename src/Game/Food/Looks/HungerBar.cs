/*
 * Shows the player's health as a bar with a number, and lets a gain flash up beside it. Add builds
 * the parts and puts the component on the bar; OnFrame then compares the health with the last
 * value shown and does nothing while they are equal. It reads game.healthBar without a check, so
 * that has to be set before the first frame.
 */
using System.Globalization;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Food;

/// <summary>How much the player can still stand. Between two songs, only his own health counts.</summary>
internal sealed class HungerBar(GameController game) : Component
{
    private const float Seconds = 0.6f;
    private const float GainSeconds = 1.6f;
    private static readonly TextStyle Gain = TextStyle.Title with { Size = 44 };

    private ProgressBar bar = null!;
    private Label number = null!;

    /// <summary>What a meal has brought.</summary>
    private Label gain = null!;
    /// <summary>
    /// Negative means that nothing has been shown yet: the first frame then draws the health
    /// without taking it for a gain.
    /// </summary>
    private float shown = -1;

    public static void Add(GameObject parent, GameController game)
    {
        var bar = parent.AddBar(new(440, 34), Skin.Berry).At(Anchor.Top, 20, 126);
        bar.GameObject.AddPortrait(62, "characters/icons#wick").At(Anchor.Left, -62, 6);
        var style = TextStyle.Figure with { Size = 22, Color = Palette.Paper };
        var number = bar.GameObject.AddLabel("", style, 90, 1).At(Anchor.Right, 16, 1);
        bar.GameObject.AddBadge("Missed notes cost health, dishes bring it back", Skin.Night)
            .GameObject.Parent!.At(Anchor.Bottom, -20, -42);
        var gain = bar.GameObject.AddLabel("", Gain, 120, 0.5f).At(Anchor.BottomRight, -12, -82);
        bar.GameObject.Add(
            new HungerBar(game)
            {
                bar = bar,
                number = number,
                gain = gain,
            }
        );
    }

    protected override void OnFrame()
    {
        var health = game.healthBar!;
        if (health.currentHealth == shown)
            return;
        // Needs the old value, so it must come before shown is overwritten. Fractions are cut off:
        // from 40 to 52.5 shows +12.
        if (shown >= 0 && health.currentHealth > shown)
            ShowGain((int)(health.currentHealth - shown));
        shown = health.currentHealth;
        bar.RunTo(shown / health.MAX_HEALTH, Seconds);
        number.Text = ((int)shown).ToString(CultureInfo.InvariantCulture);
    }

    private void ShowGain(int health)
    {
        gain.Text = "+" + health.ToString(CultureInfo.InvariantCulture);
        // An earlier fade has left the text at 0, and without this a second gain would stay
        // unseen.
        gain.color = gain.color.WithAlpha(1);
        gain.FadeTo(0, GainSeconds).Ease(Easing.InCubic);
        gain.Transform.PunchScale(new(0.5f), GainSeconds / 2);
    }
}
