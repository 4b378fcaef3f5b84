/*
 * Keeps the song's time by adding up frame times instead of following a sound. PlayMusic and
 * PauseMusic only switch the counting on and off, SetTimePlayMusic moves the time directly, and
 * the song ends once the time passes the length worked out in Init.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Simulator;

/// <summary>A clock without music: the player makes it himself, in his own time.</summary>
public sealed class CharacterSimulatorMusicController : MusicController
{
    private const float RingingOut = 1;

    /// <summary>In seconds.</summary>
    private float silentTime;
    private bool isRunning;

    protected override float Length => totalTimePlay;

    public override void Init(Song song, GameController gameController)
    {
        base.Init(song, gameController);
        // Takes the end of the last note in the list, so this relies on the list's order. An end
        // of 60 gives a length of 61; a chart without notes gives 1.
        totalTimePlay = (levelData!.boxes.LastOrDefault()?.end_time ?? 0) + RingingOut;
    }

    public override void LoadMusic(Song song)
    {
        // There is no audio to wait for, so the game may start at once.
        SetCanStartGame(true);
        DebugLog.Log("SongAudioLoadFinished");
        gameController?.startGame(1);
        beatIndex = 0;
    }

    public override void PlayMusic() => isRunning = true;

    public override void PauseMusic() => isRunning = false;

    public override float GetCurrentTimePlay() => silentTime;

    public override void SetTimePlayMusic(float time) => silentTime = time;

    public override bool CheckEndSong() => silentTime > totalTimePlay;

    protected override void OnFrame()
    {
        base.OnFrame();
        // A pause holds silentTime where it is, and playing goes on from there.
        if (isRunning)
            silentTime += Clock.FrameTime;
    }
}
