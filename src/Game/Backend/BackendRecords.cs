using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>Base of what the application server is asked with.</summary>
public abstract class BaseRequest;

/// <summary>Base of what cloud functions are asked with: it tells who asks.</summary>
public abstract class ExtendedRequest : IBackendRecord
{
    public string deviceId = World.Current.Data.DeviceId;
    public string gamePackageId = ApplicationInfo.Identifier;
    public string os = "android";
}

/// <summary>Base of what cloud functions answer.</summary>
public class GeneralResponse : IBackendRecord
{
    public bool success;
}

/// <summary>Stores something about the player for others to see.</summary>
public sealed class SetPlayerInfoRequest<T> : ExtendedRequest
    where T : class
{
    public string playerId;
    public T? info;

    public SetPlayerInfoRequest() => playerId = deviceId;
}

/// <summary>Asks for the records with these ids.</summary>
public sealed class IdListRequest<T>(IEnumerable<string> ids)
{
    [Promised]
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
