using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// The camera that sees the stage. Charts and stages ask it for zooms, which players can switch off. A new one ends the one
/// that runs.
/// </summary>
internal sealed class StageCamera(GameController game)
{
    /// <summary>In seconds.</summary>
    private const float Opening = 0.6f;

    /// <summary>How high the middle of the singers is.</summary>
    private const float Singers = 3.5f;

    /// <summary>Half of the height that is seen when nobody zooms.</summary>
    public float UsualSize { get; private set; }

    /// <summary>What it comes back to after a passing zoom.</summary>
    public float Size { get; private set; } = 1;

    /// <summary>Where it stands unless something nudges it.</summary>
    public Vector2 Place { get; private set; }

    /// <summary>How much nearer than usual it rests.</summary>
    public float Zoom => UsualSize / Size;

    /// <summary>The song is won, and nothing stands beside its stage any more.</summary>
    public bool HasWindow { get; private set; }

    /// <summary>Without any zoom.</summary>
    public void Rest(float size)
    {
        if (game.mapCamera.Exists())
            UsualSize = Size = game.mapCamera.size = size;
    }

    public void Stand(Vector2 place)
    {
        Place = place;
        if (game.mapCamera.Exists())
            game.mapCamera.Transform.Position = place;
    }

    /// <summary>
    /// The last note has been sung, and a wide window needs no lanes any more: the stage opens over them, as far as its scenery
    /// goes.
    /// </summary>
    public void TakeWindow()
    {
        if (!game.IsWide || game.mapCamera is not { } camera)
            return;
        HasWindow = true;
        game.gameUI?.GameObject.Parent?.SetActive(false);
        game.World.Tweens.Kill(camera.GameObject);
        var (area, screen) = (camera.viewport, game.World.Screen);
        float scale = game.WindowFit.Scale;
        Size = MathF.Min(Size, TalkStage.SceneryEnd * scale * screen.Size.Y / screen.Size.X);
        Place = new(0, Singers * scale);
        // Without a card, a view that grows would be drawn anew for each frame.
        float seconds = screen.HasCard ? Opening : 0;
        camera.SizeTo(Size, seconds).Ease(Easing.InOutCubic);
        camera.Transform.MoveTo(Place, seconds).Ease(Easing.InOutCubic);
        game.World.Tweens.Number(0, 1, seconds, Widen).Ease(Easing.InOutCubic);

        void Widen(float way) =>
            camera.viewport = new(
                Vector2.Lerp(area.Min, Vector2.Zero, way),
                Vector2.Lerp(area.Max, Vector2.One, way)
            );
    }

    /// <summary>Goes back to a zoom that the song had before, at once.</summary>
    public void ComeBackTo(float zoom)
    {
        if (game.mapCamera.Exists())
            game.mapCamera.size = Size = UsualSize / zoom;
    }

    /// <summary>It rests at this zoom from now on. Below 0 it would see the stage upside down.</summary>
    public void SetZoom(float zoom, float duration, Easing ease = Easing.Linear)
    {
        if (
            zoom <= 0
            || game.mapCamera is not { } camera
            || !SettingController.IsCameraEffectEnable
        )
            return;
        game.World.Tweens.Kill(camera);
        Size = UsualSize / zoom;
        camera.SizeTo(Size, duration).Ease(ease);
    }

    /// <summary>It jumps nearer by a part of its size, and comes back.</summary>
    /// <param name="hudZoom">Added to the size of the display, which comes back as well.</param>
    public void Bump(float zoom, float hudZoom, float duration)
    {
        if (game.mapCamera is not { } camera || !SettingController.IsCameraEffectEnable)
            return;
        game.World.Tweens.Kill(camera);
        float size = Size - Size * zoom;
        if (size <= 0)
            return;
        camera.size = size;
        camera.SizeTo(Size, duration);
        if (hudZoom != 0)
            game.DisplayZoom.Bump(hudZoom, duration, Easing.Linear);
    }
}
