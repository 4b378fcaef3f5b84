using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// The notes' clock: the chart's time of the notes that set out now. It follows the music that is heard, a travel time ahead.
/// Before the music sets in, notes come as if it played already.
/// </summary>
internal sealed class NoteClock(GameController game)
{
    /// <summary>In seconds.</summary>
    public float Time { get; private set; }

    /// <summary>Seconds until the music sets in; below 0 while it plays.</summary>
    public float UntilMusic { get; private set; }

    /// <summary>The notes of this play have set out.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>The player's own, in milliseconds.</summary>
    public float PlayersDelay { get; private set; }

    /// <summary>By how much notes come later than their chart says, in seconds.</summary>
    public float Delay =>
        GameConfig.DELAY_TIME_PLAY_MUSIC
        + GameConfig.DELAY_TIME_CUSTOM_DEFAULT
        + (PlayersDelay + (game.mapData?.DataOffsetTime ?? 0)) / 1000;

    public void ReadPlayersDelay()
    {
        bool isBluetooth = false;
        if (GameConfig.ADJUST_LATENCY_ENABLE >= 1)
        {
            isBluetooth = BluetoothAudioDetector.IsBluetoothOutputConnected();
            DebugLog.Log("isConnectedBluetooth : " + isBluetooth);
        }
        PlayersDelay = SettingController.GetTimeNoteDelay(isBluetooth ? "bluetooth" : "");
    }

    public void SetOut()
    {
        IsRunning = true;
        UntilMusic = game.Travel.Time;
        Read();
    }

    /// <summary>The notes are as far as they had come in another scene.</summary>
    public void GoOn(NoteClock before)
    {
        (UntilMusic, IsRunning) = (before.UntilMusic, true);
        Read();
    }

    public void GoOn(float frameTime) => UntilMusic -= frameTime;

    public void Read()
    {
        if (!IsRunning)
            return;
        float music = game.musicController?.GetCurrentTimePlay() ?? 0;
        Time = music - Math.Max(0, UntilMusic) - game.Moment.Back + game.Travel.Time;
    }

    /// <summary>The music is heard already.</summary>
    public void ReadAtOnce()
    {
        UntilMusic = 0;
        Read();
    }

    public void Reset() => (Time, IsRunning) = (0, false);
}
