/*
 * Answers which character fills each of the three roles, from the id in the player's stored
 * choices. The Girlfriend and Opponent getters read that id on each access and first try
 * FindPlayerMade, then the cached loader, then the built-in collection. Boyfriend goes through the
 * same search only while its cache is empty. The collections come from Init, or from the Get
 * methods if they are still null. ResetSelectedCharacter empties the caches, so it has to follow a
 * change of choice, or a built-in pick stays hidden behind the old loader.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The characters that the player has chosen, and everybody else who can be chosen.</summary>
public sealed partial class SelectedCharacterResource : Singleton<SelectedCharacterResource>
{
    private const string CollectionFolder = "characters/collections/";

    public ResourceManager? resourceManager;
    public CharacterResourceCollection? boyfriends;
    public CharacterResourceCollection? girlfriends;
    public CharacterResourceCollection? opponents;

    /// <summary>Built by players and shared.</summary>
    public List<CharacterResource> customCharacters = [];

    private SelectedResourceLoader? cachedBoyfriend;
    private SelectedResourceLoader? cachedGirlfriend;
    private SelectedResourceLoader? cachedOpponent;

    /// <summary>Stays the same until it is set or <see cref="ResetSelectedCharacter"/> is called.</summary>
    public SelectedResourceLoader Boyfriend
    {
        // Unlike the other two roles, the stored id is not read again while a loader is cached, so
        // a new choice shows only after a reset or a set.
        get => cachedBoyfriend ??= FindBoyfriend();
        set => cachedBoyfriend = value;
    }

    /// <summary>Follows the choice of somebody made of animated pictures at once.</summary>
    public SelectedResourceLoader Girlfriend
    {
        get
        {
            var id = Choices.GetInUseGirlfriend();
            LogChoice("Girlfriend :: inUseGFCharacter", id);
            // Somebody player-made replaces the cached loader on each read, which also means a new
            // loader each time. For a built-in id this is skipped and the cache wins.
            if (FindPlayerMade(id) is { } made)
                cachedGirlfriend = SelectedResourceLoader.ForGirlfriend(made);
            return cachedGirlfriend ??= GetGirlfriend(id);
        }
        set => cachedGirlfriend = value;
    }

    /// <inheritdoc cref="Girlfriend"/>
    public SelectedResourceLoader Opponent
    {
        get
        {
            var id = Choices.GetInUseOpponent();
            LogChoice("Opponent :: inUseOPCharacter", id);
            if (FindPlayerMade(id) is { } made)
                cachedOpponent = SelectedResourceLoader.ForOpponent(made);
            return cachedOpponent ??= GetOpponent(id);
        }
        set => cachedOpponent = value;
    }

    /// <summary>The face of whom the player brings along, or of whom the song has.</summary>
    public void ShowFace(Image place, Song song)
    {
        // Without a boyfriend of the player's own, the song's icon is shown and nothing is
        // fetched. With one, a missing icon is asked for, and the callback fills the place only if
        // it is still empty, so a picture set in the meantime stays.
        bool isOwn = Choices.HasCustomBoyfriend();
        place.Sprite = isOwn ? Boyfriend.Resource.Icon : song.myCharacterIcon;
        if (isOwn && place.Sprite == null)
            Boyfriend.Resource.FetchFace(face => place.Sprite ??= face);
    }

    private static IPlayerDataStorage Choices => LocalStoreHub.Instance.GetPlayerDataStorage();

    /// <summary>
    /// WonSingers is searched before the collection, so an id found in both gives the won one. An
    /// id found in neither gives the empty character, not null.
    /// </summary>
    public SelectedResourceLoader GetBoyfriend(string id) =>
        SelectedResourceLoader.ForBoyfriend(
            WonSingers.FirstOrDefault(one => one.Id == id)
                ?? Find(boyfriends ??= Load("boyfriends"), id)
        );

    public SelectedResourceLoader GetGirlfriend(string id) =>
        SelectedResourceLoader.ForGirlfriend(Find(girlfriends ??= Load("girlfriends"), id));

    public SelectedResourceLoader GetOpponent(string id) =>
        SelectedResourceLoader.ForOpponent(Find(opponents ??= Load("opponents"), id));

    /// <summary>Whether the id is that of a singer of the game. Nobody whom a player built can take it.</summary>
    public bool IsOurs(string id) =>
        new[] { boyfriends, girlfriends, opponents }.Any(collection => IsListed(collection, id));

    /// <summary>The record of somebody whom a player built, here or elsewhere.</summary>
    public CharacterGifData? GetCharacterGifData(string id)
    {
        // An id of the game's own is refused before any record is looked up, so a player's record
        // with the same id cannot replace a built-in singer.
        if (id.Length == 0 || IsOurs(id))
            return null;
        // The shared list goes before the disk. An entry there without gif data also falls through
        // to the disk.
        var shared = customCharacters.Find(one => one.Id == id);
        return shared?.gifCharacterData ?? CharacterGifData.LoadFromDisk(id);
    }

    /// <param name="name">"boyfriends", "girlfriends" or "opponents".</param>
    public CharacterResourceCollection? GetCollection(string name) =>
        new[] { boyfriends, girlfriends, opponents }.FirstOrDefault(one => one?.Name == name);

    /// <summary>The role in which somebody is chosen: 0 player, 1 girlfriend, 2 opponent, -1 none.</summary>
    public int GetSelectedCharacterType(string id)
    {
        // The roles are tried in order, so somebody chosen both as player and as opponent gives 0,
        // not 2. Reading the properties also fills their caches.
        if (Boyfriend.Resource.Id == id)
            return 0;
        if (Girlfriend.Resource.Id == id)
            return 1;
        return Opponent.Resource.Id == id ? 2 : -1;
    }

    /// <summary>To be called when another choice was made.</summary>
    public void ResetSelectedCharacter()
    {
        // Both places are emptied together, since CustomObjectCacheManager holds its own object
        // for each role and would otherwise keep those of the former choice.
        cachedBoyfriend = cachedGirlfriend = cachedOpponent = null;
        var loaded = CustomObjectCacheManager.Instance;
        loaded.boyfriend = loaded.girlfriend = loaded.opponent = null;
    }

    protected override void Init()
    {
        base.Init();
        DeviceMove.BegunAnew += ResetSelectedCharacter;
        // Whatever was assigned before Init is kept. A collection that could not be loaded stays
        // null and is tried again by the next Get method that needs it.
        resourceManager ??= World.Resources.Load<ResourceManager>(ResourceManager.Path);
        boyfriends ??= Load("boyfriends");
        girlfriends ??= Load("girlfriends");
        opponents ??= Load("opponents");
    }

    /// <summary>
    /// Falls back to the shared empty character for a missing collection as well as an unknown id,
    /// so callers can read Resource without a null check.
    /// </summary>
    private static CharacterResource Find(CharacterResourceCollection? collection, string id) =>
        collection?.characterResources.Find(one => one.Id == id) ?? EmptyCharacterResource.Default;

    private static bool IsListed(CharacterResourceCollection? collection, string id) =>
        collection?.characterResources.Exists(one => one.Id == id) == true;

    private static void LogChoice(string role, string id) =>
        DebugLog.Log($"SelectedCharacterResource :: {role}: {id}");

    private SelectedResourceLoader FindBoyfriend()
    {
        var id = Choices.GetInUseBoyfriend();
        LogChoice("Boyfriend :: inUseCharacter", id);
        return FindPlayerMade(id) is { } made
            ? SelectedResourceLoader.ForBoyfriend(made)
            : GetBoyfriend(id);
    }

    /// <summary>
    /// Null means that the id is built in, empty or without a record, and tells the caller to go on
    /// to the collections. Each hit builds a new CharacterResource.
    /// </summary>
    private CharacterResource? FindPlayerMade(string id) =>
        GetCharacterGifData(id) is { } data
            ? CharacterResource.CreateFromGifData(data, isGirlfriendOnly: false)
            : null;

    private CharacterResourceCollection? Load(string name) =>
        World.Resources.Load<CharacterResourceCollection>(CollectionFolder + name);
}
