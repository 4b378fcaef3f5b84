namespace Lanternfall.Game.Stage;

/// <summary>How something comes into sight.</summary>
public enum ShowAnimType
{
    ZOOM_IN,
    ZOOM_OUT,
    SHAKE,
    MOVE_FROM_BOTTOM,
    MOVE_FROM_TOP,
    MOVE_FROM_LEFT,
    MOVE_FROM_RIGHT,
    FADE,
}
