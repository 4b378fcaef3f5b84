using Lanternfall.Game.Audio;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// A drum is heard exactly with its note. What is played now is heard a little later, and so it is struck while the ball is
/// still on its way down.
/// </summary>
public sealed partial class Player
{
    /// <summary>The platform that was heard last.</summary>
    private Platform? struck;

    private void StrikeInTime(float time)
    {
        if (struck == target || time + World.Sound.Latency < target!.timePlay)
            return;
        struck = target;
        var place = new Vector3(sideOffset, 0, target.Along);
        bool isHit = gameController.room.FindTouched(place, Radius, platformLayer) != null;
        AudioManager2.Instance.PlaySFX(isHit ? "hop/drum" : "hop/water");
    }
}
