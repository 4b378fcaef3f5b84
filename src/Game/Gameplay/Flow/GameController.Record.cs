/*
 * Fills PlayRecord from the level, the score and the device clock, then wraps it in an activity
 * for GameActivityCenter.
 */
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What is told to achievements and rankings.</summary>
public partial class GameController
{
    /// <summary>Brings the record up to date.</summary>
    public void FillGameRecord()
    {
        // Without a level, the mode and the week flags keep their earlier values.
        if (LevelController.ins is { } level)
        {
            PlayRecord.gameMode = level.gameMode;
            PlayRecord.isClearWeek = level.IsClearWeek();
            PlayRecord.isTryWeek = level.IsTryWeek;
        }
        PlayRecord.accuracy = Score.Tally.Accuracy;
        PlayRecord.topPercent = Score.TopPercent;
        PlayRecord.date = World.Device.Now;
    }

    public void RecordFinishedGame()
    {
        FillGameRecord();
        PushFinishedGameActivity();
    }

    /// <summary>
    /// Sends PlayRecord as it stands, so FillGameRecord has to run first.
    /// </summary>
    public virtual void PushFinishedGameActivity()
    {
        DebugLog.Log("PushFinishedGameActivity: " + PlayRecord);
        GameActivityCenter.Instance.PushActivity(new FinishedSongActivity(PlayRecord));
    }

    public virtual void PushLostGameActivity()
    {
        FillGameRecord();
        // FillGameRecord leaves isWin alone, so the loss is marked here, before the record is
        // sent.
        PlayRecord.isWin = false;
        GameActivityCenter.Instance.PushActivity(new LostSongActivity(PlayRecord));
    }
}
