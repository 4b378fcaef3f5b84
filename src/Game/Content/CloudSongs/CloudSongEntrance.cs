using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Content;

/// <summary>Into a shared song whose files are all there.</summary>
internal static class CloudSongEntrance
{
    /// <param name="chart">The text of the chart's file.</param>
    /// <param name="backTo">See <see cref="SongStart.BackTo"/>.</param>
    /// <returns>False when the chart has nothing to play. It is fetched anew the next time: there may be a better one.</returns>
    public static bool Enter(
        CloudSong song,
        GameDifficulty difficulty,
        string chart,
        string backTo = ""
    )
    {
        var start = new SongStart(GameMode.Cloud)
        {
            Shared = song,
            Difficulty = difficulty,
            BackTo = backTo,
        };
        if (!LevelController.ins!.SharedSong.Begin(start, chart))
        {
            LocalStoreHub.Instance.GetFileStorage().DeleteFile(song.GetNoteFilePath(difficulty));
            return false;
        }
        SavedCloudSongs.Keep(song);
        Log.Info("PLAY CLOUD SONG: " + JsonRecords.Write(song));
        ApplicationMonoServer.Instance?.Server?.OnPlayedCloudSong(
            new PlayedCloudSongRequest
            {
                identifier = song.identifier,
                ownerId = song.playerId,
                songId = song.songId,
            }
        );
        AudioManager2.Instance.StopBGM();
        AudioManager2.Instance.PlaySFX("confirmMenu");
        // Whoever had to download the song looks at it already.
        if (!SceneLoading.Instance.IsShown)
            SceneLoading.Instance.StartLoading();
        Coroutiner.Run(OpenScene());
        return true;
    }

    private static IEnumerator OpenScene()
    {
        yield return Wait.Seconds(1);
        World.Current.Scenes.LoadInBackground(SceneController.SCENE_CLOUD_GAME);
    }
}
