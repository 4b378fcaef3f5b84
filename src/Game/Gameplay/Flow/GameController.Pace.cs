using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>What skills, stages and popups ask of the time in a song, and of notes that play themselves.</summary>
public partial class GameController
{
    internal SongPace Pace => field ??= new(this);

    /// <summary>The player's notes play themselves: he wants it so for this song, or a skill does it for a moment.</summary>
    internal static bool IsSelfPlaying =>
        PresentPlay.ins?.Start.PlaysItself == true || AutoPlaySkill.TRIGGERED_AUTO_PLAY;

    /// <inheritdoc cref="SongJumps.Skip"/>
    public virtual void SkipTime(float seconds) => Jumps.Skip(seconds);

    public void AutoPlay()
    {
        DebugLog.Log("AUTO PLAY");
        GameConfig.AUTO_PLAY = AutoPlaySkill.TRIGGERED_AUTO_PLAY = true;
        gameUI?.UpdateScoreInfo();
    }

    public void StopAutoPlay()
    {
        GameConfig.AUTO_PLAY = AutoPlaySkill.TRIGGERED_AUTO_PLAY = false;
        gameUI?.UpdateScoreInfo();
    }
}
