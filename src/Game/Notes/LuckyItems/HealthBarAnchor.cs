using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Notes.LuckyItems;

/// <summary>Where lucky items shine that the player has: at the end of the health bar.</summary>
internal static class HealthBarAnchor
{
    private const float Small = 0.5f;
    private const float Swollen = 0.7f;
    private const float PulseTime = 0.2f;

    /// <param name="lowMode">The mode whose health bar lies so high that the item has to stand lower.</param>
    public static Vector2 Of(GameMode mode, GameMode lowMode)
    {
        if (GameStatic.ins?.gameController is not { healthBar.Transform.Rectangle: { } bar } game)
            return default;
        var canvas = Canvas.Of(bar.GameObject);
        var area = canvas.WorldToScreen(bar.WorldBounds);
        var end = game.mainCamera.ScreenToWorld(new(area.Max.X, area.Center.Y));
        return end
            + mode switch
            {
                GameMode.FreePlayLandscape => new Vector2(1.5f, 0),
                GameMode.FreePlayNoteUpLandscape => new(1, 0),
                _ when mode == lowMode => new(0.5f, -0.8f),
                _ => new(0.5f, 0),
            };
    }

    public static void PulseSmall(this Transform item)
    {
        item.LocalScale = new(Small);
        item.ScaleTo(Swollen, PulseTime).Yoyo();
    }
}
