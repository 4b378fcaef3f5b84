using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Content;

/// <summary>A song that waits for its download.</summary>
public sealed record SongDownloadInfo(
    Song song,
    Action<Song>? OnSuccess,
    Action<Song>? OnFailure,
    Action<float>? OnProgress
);
