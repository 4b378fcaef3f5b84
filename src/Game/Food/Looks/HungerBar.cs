using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Food;

/// <summary>How much the player can still stand. Between two songs, only his own health counts.</summary>
internal sealed class HungerBar(GameController game) : Component
{
    private const float Seconds = 0.6f;

    private ProgressBar bar = null!;
    private Label number = null!;
    private float shown = -1;

    public static void Add(GameObject parent, GameController game)
    {
        var bar = parent.AddBar(new(440, 34), Skin.Berry).At(Anchor.Top, 20, 126);
        bar.GameObject.AddPortrait(62, "characters/icons#wick").At(Anchor.Left, -62, 6);
        var style = TextStyle.Figure with { Size = 22, Color = Palette.Paper };
        var number = bar.GameObject.AddLabel("", style, 90, 1).At(Anchor.Right, 16, 1);
        bar.GameObject.Add(new HungerBar(game) { bar = bar, number = number });
    }

    protected override void OnFrame()
    {
        var health = game.healthBar!;
        if (health.currentHealth == shown)
            return;
        shown = health.currentHealth;
        bar.RunTo(shown / health.MAX_HEALTH, Seconds);
        number.Text = ((int)shown).ToString(CultureInfo.InvariantCulture);
    }
}
