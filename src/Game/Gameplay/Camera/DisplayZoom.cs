using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>Zooms of the display and, where they only pass, of the tap areas. Players can switch them off.</summary>
internal sealed class DisplayZoom(GameController game)
{
    /// <summary>The size that the display comes back to.</summary>
    private float size = 1;

    private Transform? Display =>
        SettingController.IsCameraEffectEnable ? game.gameUI?.hudContainer.OrNone() : null;

    /// <summary>Display and tap areas jump to a larger size and come back.</summary>
    public void Bump(float zoom, float duration, Easing ease)
    {
        float scale = size + zoom;
        if (scale <= 0 || Display is not { } display)
            return;
        Pop(display, display, scale, duration, ease);
        // Parted lanes would leave the edges of the window.
        if (game.AreLanesParted)
            return;
        foreach (var area in game.TapAreas.Both)
            if (area.Row.Exists())
                Pop(area.Row, (this, area), scale, duration, ease);
    }

    /// <summary>The display grows and shrinks back.</summary>
    public void Swell(float zoom, float duration, float returnDuration, Easing ease)
    {
        if (Display is not { } display)
            return;
        game.World.Tweens.Kill(display);
        if (size > 0)
            display
                .ScaleTo(size + zoom, duration)
                .Ease(ease)
                .OnComplete(() => display.ScaleTo(size, returnDuration));
    }

    /// <summary>The display has this size from now on.</summary>
    public void Set(float scale, float duration, Easing ease)
    {
        if (scale == 0 || Display is not { } display)
            return;
        game.World.Tweens.Kill(display);
        size = scale;
        if (scale > 0)
            display.ScaleTo(scale, duration).Ease(ease);
    }

    private void Pop(Transform one, object tag, float scale, float duration, Easing ease)
    {
        game.World.Tweens.Kill(tag);
        one.LocalScale = new Vector2(scale);
        one.ScaleTo(size, duration).Ease(ease).Tagged(tag);
    }
}
