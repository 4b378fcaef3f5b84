using Lanternfall.Engine.Animation;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>How large the stage is: as it came, times what the player has chosen for it.</summary>
internal sealed class StageSize(GameController game)
{
    public float baseMapScale { get; private set; } = 1;

    private float Usual => baseMapScale * SettingController.GetMapZoomSetting(game.songID);

    /// <summary>To be called before anything changes the size of a new stage.</summary>
    public void Remember() => baseMapScale = game.mapData!.Transform.LocalScale.X;

    public void UpdateMapSize() => game.mapData!.Transform.LocalScale = new(Usual);

    /// <summary>Makes the stage larger by this part of its size; 0 brings back the usual one.</summary>
    public void SetMapZoom(float zoom, float duration)
    {
        if (game.mapData is not { } stage || !SettingController.IsCameraEffectEnable)
            return;
        game.World.Tweens.Kill(stage.Transform);
        float mapZoom = zoom + 1;
        stage.Transform.ScaleTo(mapZoom >= 0 ? mapZoom * Usual : -Usual / mapZoom, duration);
    }
}
