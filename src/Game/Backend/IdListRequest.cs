using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>Asks for the records with these ids.</summary>
public sealed class IdListRequest<T>(IEnumerable<string> ids)
{
    public IEnumerable<string> Ids => ids;

    /// <exception cref="InvalidOperationException">The back end keeps no such records.</exception>
    public string ResourceKind =>
        typeof(T) == typeof(SongCharacter)
            ? "character"
            : throw new InvalidOperationException($"Type of {typeof(T).FullName} is not valid");

    /// <inheritdoc cref="ResourceKind"/>
    public string Url =>
        $"{LocalSettings.GetAddress("CLOUD_FUNCTIONS_URL")}/songs/cloudResource/{ResourceKind}/byId";

    public Dictionary<string, string> Queries => new() { ["ids"] = string.Join(",", ids) };
}
