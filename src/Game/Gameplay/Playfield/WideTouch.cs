using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>Finds the lane that a finger means in a window that lies on its side.</summary>
internal static class WideTouch
{
    /// <summary>How far beside a lane or button it still counts, in widths of a lane: thumbs don't see where they are.</summary>
    private const float Beside = 0.25f;

    /// <summary>The point in the lanes that the touch stands for; none where no lane is meant.</summary>
    /// <param name="touch">In screen points.</param>
    public static Vector2? FindPoint(GameController game, Vector2 touch)
    {
        int lane = FindLane(game, touch);
        if (lane < 0)
            return null;
        if (WideWindow.TapMode is not (TapMode.Columns or TapMode.Buttons))
            return game.mainCamera.ScreenToWorld(touch);
        float line = game.GetPerfectAreaPosition(game.isNoteDownToUp).Y;
        return new(game.defaulBoxPos[lane].Position.X, line);
    }

    /// <summary>-1 for none.</summary>
    /// <inheritdoc cref="FindPoint"/>
    public static int FindLane(GameController game, Vector2 touch)
    {
        var share = touch / game.World.Screen.Size;
        return WideWindow.TapMode switch
        {
            TapMode.Columns => Math.Clamp((int)MathF.Ceiling(share.X * 4) - 1, 0, 3),
            TapMode.Buttons => share.Y > 0.5f ? -1 : ButtonAt(share.X),
            _ => LaneAt(game, game.mainCamera.ScreenToWorld(touch).X),
        };
    }

    /// <summary>There are two at each edge.</summary>
    private static int ButtonAt(float share)
    {
        float fromEdge = MathF.Min(share, 1 - share) / WideWindow.Lane;
        if (fromEdge > 2 + Beside)
            return -1;
        int button = fromEdge < 1 ? 0 : 1;
        return share < 0.5f ? button : 3 - button;
    }

    private static int LaneAt(GameController game, float x)
    {
        int nearest = game.GetLanePress(x, 0);
        float distance = MathF.Abs(game.defaulBoxPos[nearest].Position.X - x);
        return distance <= (0.5f + Beside) * LaneTemplate.Width ? nearest : -1;
    }
}
