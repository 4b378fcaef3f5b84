/*
 * Pairs a requested song or character with the callbacks of whoever asked, so that DownloadManager
 * can queue both kinds in one list and call Report once the attempt has ended.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Content;

/// <summary>Something that waits for its download.</summary>
public abstract record ItemDownloadInfo
{
    /// <summary>Tells whoever asked for it how it went.</summary>
    internal abstract void Report(bool isThere);
}

public sealed record SongDownloadInfo(
    Song song,
    Action<Song>? OnSuccess = null,
    Action<Song>? OnFailure = null,
    Action<float>? OnProgress = null
) : ItemDownloadInfo
{
    /// <summary>
    /// Replaces the record's generated text, which would list its members, in the log line of the
    /// download.
    /// </summary>
    public override string ToString() => song.songName;

    /// <summary>
    /// Just one of the two callbacks is chosen, and a missing one is skipped.
    /// </summary>
    internal override void Report(bool isThere) => (isThere ? OnSuccess : OnFailure)?.Invoke(song);
}

public sealed record CharacterDownloadInfo(
    CharacterResource characterResource,
    Action<CharacterResource>? OnSuccess = null,
    Action<CharacterResource>? OnFailure = null,
    Action<float>? OnProgress = null
) : ItemDownloadInfo
{
    public override string ToString() => nameof(CharacterDownloadInfo);

    internal override void Report(bool isThere) =>
        (isThere ? OnSuccess : OnFailure)?.Invoke(characterResource);
}
