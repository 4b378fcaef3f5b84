using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Content;

/// <summary>The song's files on the device. A path is empty where the song can have no such file.</summary>
public partial class CloudSong
{
    /// <summary>What the song brings for the stage, where it does not come with the game.</summary>
    public IEnumerable<ResourceDownloadInfo> CloudFiles =>
        new BaseSongResource[] { character, stage, girlFriend, opponent }
            .Select(resource => resource.GetDownloadInfo())
            .Where(file => file is not EmptyResourceDownloadInfo);

    /// <summary>Empty for an identifier that would lead out of the folder of all songs.</summary>
    public static string GetFolderPath(string identifier) =>
        DataPaths.OfId("cache/MusicData", identifier);

    public string GetNoteFilePath(GameDifficulty difficulty) => PathOf($"note.{difficulty}.json");

    public string GetInstrumentalFilePath() => PathOf("Inst." + EndingOf(audioUrl));

    public string GetVoicesFilePath() =>
        voiceUrl.Length > 0 ? PathOf("Voices." + EndingOf(voiceUrl)) : "";

    /// <summary>Brings all that the song needs for one difficulty.</summary>
    /// <param name="onFinished">Gets the chart.</param>
    public void DownloadFiles(
        GameDifficulty difficulty,
        Action<string>? onFinished,
        Action? onFailed
    ) => new CloudSongDownload(this, () => difficulty, onFinished, onFailed).Start();

    private static string EndingOf(string url) =>
        url.Contains("mp3", StringComparison.Ordinal) ? "mp3" : "ogg";

    private string PathOf(string file) =>
        GetFolderPath(identifier) is { Length: > 0 } folder ? $"{folder}/{file}" : "";
}
