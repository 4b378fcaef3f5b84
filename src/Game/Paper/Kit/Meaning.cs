using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>
/// Says in one sentence what a sign stands for, while the mouse rests on it, a finger stays there, or the keys have led to it.
/// </summary>
internal sealed class Meaning(string english) : Component
{
    private const float Patience = 0.4f;
    private const float Gap = 8;

    private float rested;
    private Rectangle? bubble;

    private bool IsMeant =>
        Get<Control>() is { } sign
        && (sign.IsHovered || sign.IsPressed || World.Presses.Cursor.Place == sign);

    protected override void OnDisabled() => Hide();

    protected override void OnLateFrame()
    {
        if (!IsMeant)
        {
            Hide();
            return;
        }
        rested += Clock.UnscaledFrameTime;
        if (rested < Patience)
            return;
        bubble ??= Show();
        Place(bubble);
    }

    private Rectangle Show()
    {
        // Over all else on the screen, and no list cuts it off.
        var badge = Canvas.Of(GameObject).GameObject.AddBadge(english, Skin.Paper);
        return badge.GameObject.Parent!.Transform.Rectangle!;
    }

    private void Hide()
    {
        rested = 0;
        bubble?.GameObject.Destroy();
        bubble = null;
    }

    /// <summary>Above the sign, but never beyond the edges of the screen.</summary>
    private void Place(Rectangle shown)
    {
        var screen = Canvas.Of(GameObject).Rectangle.WorldBounds;
        var sign = Transform.Rectangle!.WorldBounds;
        float unit = screen.Width / Canvas.Of(GameObject).Rectangle.Width;
        float half = shown.WorldBounds.Width / 2 + Gap * unit;
        float x = Math.Clamp(sign.Center.X, screen.Min.X + half, screen.Max.X - half);
        shown.Transform.Position = new(x, sign.Max.Y + (Gap + shown.Height / 2) * unit);
    }
}

internal static class Meanings
{
    /// <summary>For a sign without a word beside it.</summary>
    public static T Means<T>(this T sign, string english)
        where T : Control
    {
        sign.GameObject.Add(new Meaning(english));
        return sign;
    }
}
