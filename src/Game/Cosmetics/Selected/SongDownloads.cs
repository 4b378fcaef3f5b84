using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Brings what a song needs that does not come with the game: its stage, and whom the player has chosen.</summary>
public static class SongDownloads
{
    extension(Song song)
    {
        /// <summary>Brings whom the player has chosen for the three roles. The first who cannot be had ends it.</summary>
        public static void DownloadSelectedCharacterAssets(Action? onSuccess, Action? onFailed)
        {
            Log.Info("DOWNLOAD ASSET");
            var chosen = SelectedCharacterResource.Instance;
            chosen.Boyfriend.DownloadCloudAsset(BringGirlfriend, onFailed);

            void BringGirlfriend() => chosen.Girlfriend.DownloadCloudAsset(BringOpponent, onFailed);

            void BringOpponent() => chosen.Opponent.DownloadCloudAsset(onSuccess, onFailed);
        }

        /// <summary>
        /// Brings a stage that does not come with the game, and then whom the player has chosen. For one that does, neither action
        /// is called.
        /// </summary>
        /// <param name="host">Where the download runs; it ends with it.</param>
        public void DownloadServerMap(Component host, Action? onSuccess, Action? onFailed)
        {
            if (song.NeedToDownloadAsset)
                host.StartRoutine(DownloadMap(song, onSuccess, onFailed));
        }
    }

    private static IEnumerator DownloadMap(Song song, Action? onSuccess, Action? onFailed)
    {
        Log.Info($"DOWNLOAD MAP {song.id}, True");
        var delivery = AssetDeliveryDownload.Instance;
        yield return delivery.CheckAndDownloadMap(song, true, true, null);
        if (delivery.IsLoaded(song))
            Song.DownloadSelectedCharacterAssets(onSuccess, onFailed);
        else
            onFailed?.Invoke();
    }
}
