using Lanternfall.Engine.Animation;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>How large the stage is: as it came, times what the player has chosen for it.</summary>
internal sealed class StageSize(GameController game)
{
    public float OwnScale { get; private set; } = 1;

    private float Usual => OwnScale * SettingController.GetMapZoomSetting(game.songID);

    /// <summary>To be called before anything changes the size of a new stage.</summary>
    public void Remember() => OwnScale = game.mapData!.Transform.LocalScale.X;

    public void Update() => game.mapData!.Transform.LocalScale = new(Usual);

    /// <summary>Makes the stage larger by this part of its size; 0 brings back the usual one.</summary>
    public void Grow(float zoom, float duration)
    {
        if (game.mapData is not { } stage || !SettingController.IsCameraEffectEnable)
            return;
        game.World.Tweens.Kill(stage.Transform);
        float mapZoom = zoom + 1;
        stage.Transform.ScaleTo(mapZoom >= 0 ? mapZoom * Usual : -Usual / mapZoom, duration);
    }
}
