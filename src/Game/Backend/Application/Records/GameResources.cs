/*
 * Holds the resource record itself, the two abstract queries that the single kinds derive from,
 * and the answers to them. A query's action is the same for all kinds; only resourceType tells
 * them apart. Arrays in the answers start empty, so a new answer can be looped over before
 * anything fills it.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>A character, a note or a stage that the server keeps for the player.</summary>
public sealed class GameResources
{
    public string type = "";
    public string name = "";
    public string id = "";

    /// <summary>It comes from a shared song and not with the game.</summary>
    public bool isCloud;

    /// <summary>
    /// Both id and name are strings, so swapping them still compiles; the id comes first here.
    /// </summary>
    public static GameResources Character(string id, string name, bool isCloud) =>
        new()
        {
            type = "character",
            name = name,
            id = id,
            isCloud = isCloud,
        };
}

public abstract class GetGameResourceRequest
{
    public string playerId = "";
    public string resourceType;

    /// <summary>
    /// Calls the subclass's override during construction, which works because the overrides return
    /// constants. The field is a copy taken once and does not follow ResourceType later.
    /// </summary>
    protected GetGameResourceRequest() => resourceType = ResourceType;

    public string RequestAction => "getUnlockedResource";

    public abstract string ResourceType { get; }
}

public sealed class GetGameResourceResponse
{
    public GameResources[] resources = [];
}

/// <summary>
/// Has no playerId, unlike the query for unlocked resources: it asks by kind alone.
/// </summary>
public abstract class GetGameResourceDetailRequest
{
    public string resourceType;

    protected GetGameResourceDetailRequest() => resourceType = ResourceType;

    public string RequestAction => "getResourceDetail";

    public abstract string ResourceType { get; }
}

public sealed class GetGameResourceDetailResponse
{
    public GameResourceDetail[] detail = [];
}

public sealed class GameResourceDetail
{
    public string id = "";
    public float price;
}

/// <summary>Gives the player something for good.</summary>
public interface IAddResourceRequest
{
    string Action { get; }
}

public sealed class AddGameResourceResponse
{
    public bool success;
}

public sealed class GetCloudCharacterResourceResponse
{
    public SongCharacter[] characters = [];
}
