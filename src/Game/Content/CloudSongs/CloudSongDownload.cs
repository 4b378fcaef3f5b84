using Lanternfall.Game.Backend;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Content;

/// <summary>
/// Brings the files of a shared song, one after the other: what belongs on the stage, the music, and last the chart. The
/// first that fails ends it; what is there already stays.
/// </summary>
/// <param name="difficulty">Asked when it is the chart's turn.</param>
/// <param name="onFinished">Gets the chart.</param>
public sealed class CloudSongDownload(
    CloudSong song,
    Func<GameDifficulty> difficulty,
    Action<string>? onFinished,
    Action? onFailed
)
{
    private readonly IApplicationServer? server = ApplicationMonoServer.Instance?.Server;
    private readonly Queue<ResourceDownloadInfo> files = new(song.CloudFiles);
    private bool isLeft;

    public void Start()
    {
        if (song.audioUrl.Length > 0)
            files.Enqueue(new(song.GetInstrumentalFilePath(), song.audioUrl, song.identifier));
        if (song.voiceUrl.Length > 0)
            files.Enqueue(new(song.GetVoicesFilePath(), song.voiceUrl, song.identifier));
        BringNext();
    }

    /// <summary>Nobody waits for it any more. What comes yet is kept for the next time.</summary>
    public void Leave() => isLeft = true;

    private void BringNext()
    {
        if (files.TryDequeue(out var file))
            Bring(file.url, file.localPath, _ => BringNext());
        else
        {
            var chosen = difficulty();
            Bring(song.GetChartUrl(chosen), song.GetNoteFilePath(chosen), onFinished);
        }
    }

    private void Bring(string url, string path, Action<string>? onSuccess)
    {
        if (server == null || path.Length == 0)
            onFailed?.Invoke();
        else
            server.DownloadPublicFile(
                url,
                path,
                text =>
                {
                    if (!isLeft)
                        onSuccess?.Invoke(text);
                },
                () =>
                {
                    if (!isLeft)
                        onFailed?.Invoke();
                }
            );
    }
}
