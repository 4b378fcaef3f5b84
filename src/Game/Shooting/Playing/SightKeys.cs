using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Shooting;

/// <summary>Keys and game pads: that of a lane swings the light there, and it shines as long as the key is held.</summary>
internal sealed class SightKeys(ShottingGameController game) : Component
{
    /// <summary>Their lanes, the newest press last.</summary>
    private readonly List<int> held = [];

    public bool AreHeld => held.Count > 0;

    protected override void OnFirstFrame()
    {
        GameInputManager.Instance.OnLanePressed += Press;
        GameInputManager.Instance.OnLaneReleased += Release;
    }

    protected override void OnDestroyed()
    {
        GameInputManager.Instance.OnLanePressed -= Press;
        GameInputManager.Instance.OnLaneReleased -= Release;
    }

    /// <summary>Shoots at once: of two keys that are pressed together, both hit.</summary>
    private void Press(int lane)
    {
        held.Add(lane);
        if (!game.isPlaying() || GameController.IsSelfPlaying)
            return;
        game.ShootAwaited();
        if (Aim())
            game.UpdateShooting();
    }

    private void Release(int lane)
    {
        held.Remove(lane);
        if (AreHeld && game.isPlaying())
            Aim();
    }

    private bool Aim()
    {
        game.currentGun.OrNone()?.AimAt(game.defaulBoxPos[held[^1]].Position.X);
        return game.currentGun.Exists();
    }
}
