/*
 * Registers the camera operations that a stage's clips can call by name, and turns their arguments
 * into zooms, shakes and moves of the running game. AddCameraHooks adds them all to the table that
 * AnimationTool builds once. WithNumbers and WithTexts wrap operations that need two fields, so a
 * text that does not fit is dropped before the operation is even looked up.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Zooms and shakes.</summary>
internal static class CameraHooks
{
    /// <summary>
    /// The names are what clips call, so renaming one breaks the clips that use it.
    /// SetMainCamZoom46 is registered twice: a text sets the size, an object gives a whole pose.
    /// AddCameraHudZoom54 reads fields 0, 2 and 3 and passes over field 1.
    /// </summary>
    public static ClipCalls<AnimationTool> AddCameraHooks(this ClipCalls<AnimationTool> calls) =>
        calls
            .TextToGame("AddCameraZoom55", AddCameraZoom)
            .TextToGame(
                "SetCameraZoom",
                static (game, text) =>
                    game.StageCamera.SetZoom(text.Number(0, 1), text.Number(1, 0), text.Ease(2))
            )
            .TextToGame(
                "SetCameraHudZoom54",
                static (game, text) =>
                    game.DisplayZoom.Set(text.Number(0, 1), text.Number(1, 0), text.Ease(2))
            )
            .TextToGame(
                "AddCameraHudZoom54",
                static (game, text) =>
                    game.DisplayZoom.Bump(text.Number(0, 1), text.Number(2, 0), text.Ease(3))
            )
            .TextToGame("SetMapZoom", WithNumbers(static game => game.StageSize.Grow))
            .TextToGame("SetMainCamZoom46", WithNumbers(static game => game.LaneCamera.SetSize))
            .ObjectToGame("SetMainCamZoom46", TakePose)
            .TextToGame("ScreenShakePosition", WithTexts(static game => game.ScreenShakePosition))
            .TextToGame("ScreenShakeRotation", WithTexts(static game => game.ScreenShakeRotation))
            .TextToGame("ScreenShakeScale", WithTexts(static game => game.ScreenShakeScale));

    /// <summary>An operation that takes the first two fields, which have to be numbers.</summary>
    internal static Action<GameController, TextFields> WithNumbers(
        Func<GameController, Action<float, float>> operation
    ) =>
        (game, text) =>
        {
            if (text.TryNumbers(out float first, out float second))
                operation(game)(first, second);
        };

    /// <summary>An operation that takes the first two fields as they are.</summary>
    private static Action<GameController, TextFields> WithTexts(
        Func<GameController, Action<string, string>> operation
    ) =>
        (game, text) =>
        {
            if (text.Count >= 2)
                operation(game)(text[0], text[1]);
        };

    /// <summary>
    /// Needs three numbers, zoom, HUD zoom and seconds; if one cannot be read, the camera does not
    /// move at all.
    /// </summary>
    private static void AddCameraZoom(GameController game, TextFields text)
    {
        if (text.TryNumbers(out float zoom, out float hudZoom) && text.TryNumber(2, out float time))
            game.StageCamera.Bump(zoom, hudZoom, time);
    }

    /// <summary>The lanes' camera takes the place of an object. Its scale says how: the seconds, and the camera's size.</summary>
    private static void TakePose(GameController game, GameObject pose)
    {
        var place = pose.Transform;
        var camera = game.mainCamera;
        float seconds = place.LocalScale.X;
        camera.Transform.LocalMoveTo(place.LocalPosition, seconds);
        // Brings the angle into 0 to below 360, since % keeps the sign: -90 becomes 270, and 450
        // becomes 90.
        camera.Transform.LocalRotateTo((place.LocalRotation % 360 + 360) % 360, seconds);
        camera.SizeTo(place.LocalScale.Y, seconds);
    }
}
