using Lanternfall.Engine.Animation;

namespace Lanternfall.Game.Gameplay;

/// <summary>Zooms and shakes that charts and stages ask for.</summary>
public partial class GameController
{
    /// <summary>Of the stage.</summary>
    internal float mapZoom;

    /// <summary>What the map camera comes back to.</summary>
    internal float cameraSize = 1;
    internal float hudZoom = 1;
    internal Vector2 mapCameraStartPosition;

    /// <summary>A hit lane draws the map camera a little towards it. In units and seconds.</summary>
    internal float laneNudgeDistance = 0.1f;
    internal float laneNudgeOutTime = 0.1f;
    internal float laneNudgeBackTime = 0.1f;
    internal readonly Dictionary<int, Tween> laneNudgeTweens = [];

    /// <summary>The camera rests at this zoom from now on.</summary>
    public void SetCameraZoom(float zoom, float duration, Easing ease = Easing.Linear) { }

    /// <summary>The camera jumps nearer and comes back.</summary>
    public void AddCameraZoom(float zoom, float hudZoom, float duration) { }

    public void SetMapZoom(float zoom, float duration) { }

    /// <summary>Each text has seconds and strength, with a comma between.</summary>
    public void ScreenShake(
        string stage,
        string camera,
        bool position,
        bool rotation,
        bool scale
    ) { }
}
