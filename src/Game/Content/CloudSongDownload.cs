using Lanternfall.Game.Backend.Application;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Selection;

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

    public void Start()
    {
        if (song.audioUrl.Length > 0)
            files.Enqueue(new(song.GetInstrumentalFilePath(), song.audioUrl, song.identifier));
        if (song.voiceUrl.Length > 0)
            files.Enqueue(new(song.GetVoicesFilePath(), song.voiceUrl, song.identifier));
        BringNext();
    }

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
        if (server != null && path.Length > 0)
            server.DownloadPublicFile(url, path, onSuccess, onFailed);
        else
            onFailed?.Invoke();
    }
}
