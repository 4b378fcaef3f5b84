using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Songs;

/// <summary>Where the song's music and stages are. Without a difficulty, the chosen one is meant.</summary>
public sealed partial class Song
{
    /// <summary>As good as what the catalogue promises: a download may come out a little smaller than announced.</summary>
    private const double WholeEnough = 0.9;
    private const int SmallestBundle = 1024;
    private const float Megabyte = 1024 * 1024;

    private static readonly string[] AudioEndings = [".mp3", ".wav", ".ogg"];

    [Promised]
    public SongUrlCollection SongUrlCollection => songUrlCollection;
    public string AssetUrl => songUrlCollection.GetAssetUrl(gameDifficultMode);
    public string BackupAssetUrl => songUrlCollection.GetBackupAssetUrl(gameDifficultMode);
    public bool HasAudioInstPath => audioInstPath.Length > 0;

    /// <summary>The first usable address by the player's choice of server; empty when there is none.</summary>
    public string MusicPreviewAssetUrl
    {
        get
        {
            string[] candidates = [musicPreviewAssetUrl, musicPreviewAssetBackupUrl];
            if (!SettingController.IsUseMainServer)
                Array.Reverse(candidates);
            return Array.Find(candidates, IsAudioUrl) ?? "";
        }
    }

    /// <summary>The stage does not come with the game and can be had from somewhere.</summary>
    public bool NeedToDownloadAsset =>
        !isIncludeInBuild && (AssetUrl.Length > 0 || BackupAssetUrl.Length > 0);

    /// <summary>The stage does not come with the game and its main address is missing.</summary>
    [Promised]
    public bool NeedToAddDownloadLink => !isIncludeInBuild && AssetUrl.Length == 0;

    public bool HasCachedAsset => NeedToDownloadAsset && File.Exists(CachedAssetPath);

    /// <summary>The downloaded stage is there and whole, as far as its size tells.</summary>
    public bool IsValidCachedAsset
    {
        get
        {
            if (!HasCachedAsset)
                return false;
            try
            {
                long size = new FileInfo(CachedAssetPath).Length;
                return size >= SmallestBundle && bundleFileSize * Megabyte * WholeEnough <= size;
            }
            catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
            {
                DebugLog.LogError("Error checking cached asset validity: " + refusal.Message);
                return false;
            }
        }
    }

    /// <summary>The stage was downloaded too long ago.</summary>
    public bool IsAssetExpired =>
        LocalStoreHub.Instance.GetPlayerDataStorage().IsSongAssetExpired(id);

    private string CachedAssetPath => GetCachedAssetPath(gameDifficultMode);

    public static bool IsAudioUrl(string? url) =>
        url != null
        && Array.Exists(AudioEndings, ending => url.Contains(ending, StringComparison.Ordinal));

    public string GetFileId() => fileId.Length > 0 ? fileId : id;

    /// <summary>The whole music of a song without a vocal track.</summary>
    public string GetInstAudioName() =>
        HasAudioInstPath ? audioInstPath : GetFileId() + (hasVocal ? "_Inst" : "");

    /// <summary>The whole music of a song without a vocal track.</summary>
    public string GetVoiceAudioName() =>
        audioVoicePath.Length > 0 ? audioVoicePath : GetFileId() + (hasVocal ? "_Voices" : "");

    /// <inheritdoc cref="SongUrlCollection.GetCachedAssetPath"/>
    public string GetCachedAssetPath(GameDifficulty difficulty) =>
        songUrlCollection.GetCachedAssetPath(id, difficulty);

    /// <summary>The address of the stage that comes with the game.</summary>
    public string GetMapPath(GameDifficulty difficulty) =>
        FileUtils.ToPackagedAssetUrl("maps/" + songUrlCollection.GetBundleName(id, difficulty));

    /// <summary>Deletes the stages that were downloaded for the song.</summary>
    public void ClearCachedAsset()
    {
        songUrlCollection.DeleteCachedAssets(id);
        LocalStoreHub.Instance.GetPlayerDataStorage().ClearSongAssetDate(id);
    }

    /// <summary>The name of the song's stage.</summary>
    public string GetIdWithDifficulty() => id + gameDifficultMode.GetEnding();
}
