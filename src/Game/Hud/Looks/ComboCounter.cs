using System.Globalization;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Tells beside the pause button how many notes were hit in a row, where no sign at the stage does. It jumps with every one.
/// </summary>
internal sealed class ComboCounter(GameController game) : Component
{
    private const int FirstShown = 2;
    private const float Leap = 1.3f;
    private const float LeapTime = 0.2f;

    private Label number = null!;
    private int shown;

    /// <summary>At the top, it has its place between two keys.</summary>
    public static GameObject Add(GameObject screen, GameController game)
    {
        var (edge, x, y, size) = game.isNoteDownToUp
            ? (Anchor.Top, 160, 15, 32)
            : (Anchor.Bottom, 115, 23, 40);
        var style = TextStyle.Title with { Size = size };
        var number = screen.AddText("", style, width: 100, align: 0.5f).At(edge, x, y);
        // In a broad window, the keys are as low as the pause button.
        if (game.IsWide)
            number.Rectangle.PutBetweenKeys(0.75f);
        return number.GameObject.Add(new ComboCounter(game) { number = number }).GameObject;
    }

    protected override void OnFrame()
    {
        if (game.Score.Combo == shown)
            return;
        bool isHit = game.Score.Combo > shown;
        shown = game.Score.Combo;
        bool isSeen = shown >= FirstShown && SettingController.IsShowComboStatus;
        number.Text = isSeen ? "×" + shown.ToString(CultureInfo.InvariantCulture) : "";
        if (!isHit)
            return;
        World.Tweens.Kill(Transform);
        Transform.LocalScale = new(Leap);
        Transform.ScaleTo(1, LeapTime);
    }
}
