/*
 * Keeps the local player's identity and standing, and turns them into requests for battles.
 * LoadIdentity replaces the placeholder id with the device's, and belongs before any request,
 * since each request copies playerId as it is then. The favourite character is read again from
 * local storage for each request, while TakeResult brings the outcome of a battle back into the
 * trophies and level. IsUnlockedWeek combines story progress with the trophy table.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Online;

/// <summary>The player of this device, as battles know them.</summary>
public class Player : BaseUser, IEquatable<Player>
{
    public string playerId = "temp_id";
    public string created = "";

    /// <summary>How many advertisements are left that pay coins.</summary>
    public int availableCoinAds;
    public PlayerTrophy? playerTrophy;

    /// <summary>
    /// Read from the current world, so a world has to be running.
    /// </summary>
    public static string DefaultPlayerId => World.Current.Data.DeviceId;

    [Promised]
    public PlayerStatus Status { get; set; } = PlayerStatus.FreePlay;

    public override string Id => playerId;
    public override string Type => MainUser;
    /// <summary>
    /// Counts as 0 while no trophy record is there, so requests can be built before one is loaded.
    /// </summary>
    public override int TotalTrophy => playerTrophy?.totalTrophy ?? 0;

    /// <summary>Empty for the character that everybody has.</summary>
    public static string FavoriteCharacter =>
        Storage.HasCustomBoyfriend() ? Storage.GetInUseBoyfriend() : "";

    private static IPlayerDataStorage Storage => LocalStoreHub.Instance.GetPlayerDataStorage();

    public void LoadIdentity()
    {
        playerId = DefaultPlayerId;
        RefreshFavoriteCharacter();
        DebugLog.Log("Player initialized with ID: " + playerId);
    }

    /// <summary>What a battle has changed.</summary>
    public void TakeResult(BattleResultResponse answer)
    {
        // Creates the record on the first result; an existing one is kept, with its highest week
        // and song trophies.
        playerTrophy ??= new PlayerTrophy();
        playerTrophy.totalTrophy = answer.totalTrophy;
        level = answer.level;
    }

    /// <summary>
    /// Copies the character in use as stored, whereas the static FavoriteCharacter gives an empty
    /// text unless storage reports a custom one.
    /// </summary>
    public void RefreshFavoriteCharacter() => favoriteCharacter = Storage.GetInUseBoyfriend();

    public MatchFindingRequest CreateMatchFindingRequest(GameDifficulty difficulty, int week) =>
        Fill(new MatchFindingRequest(), difficulty, week);

    public CustomMatchFindingRequest CreateCustomMatchFindingRequest(
        GameDifficulty difficulty,
        int week,
        int songIndex,
        int character
    )
    {
        // Fill returns the type it was given, so the two fields that only a custom request has can
        // be set without a cast.
        var request = Fill(new CustomMatchFindingRequest(), difficulty, week);
        request.songIndex = songIndex;
        request.character = character;
        return request;
    }

    public FreeMatchRequest CreateFreeMatchRequest()
    {
        RefreshFavoriteCharacter();
        return new FreeMatchRequest
        {
            avatarId = avatarId,
            userId = playerId,
            name = name,
            favoriteCharacter = favoriteCharacter,
        };
    }

    /// <summary>Whether the week is open to battles: by the story, or by trophies.</summary>
    public bool IsUnlockedWeek(int week)
    {
        // Null when the table has no entry for the week; if there are several, the first counts.
        var needed = BattleGameConfiguration.Instance.UnlockWeeks.unlockWeeks.FirstOrDefault(one =>
            one.number == week
        );
        if (LevelController.ins is { } level)
        {
            bool isOpen = level.Story.IsOpen(GameMode.StoryMode, week);
            DebugLog.Log($"IsUnlockedWeek: {isOpen}, {week}");
            // An open story settles it, and so does a missing entry, as there is then no trophy
            // count to compare. Only a closed week with an entry goes on to the trophies.
            if (isOpen || needed == null)
                return isOpen;
        }
        else
        {
            DebugLog.Log("IsUnlockedWeek: LevelController.ins is null");
            // With neither story nor entry to ask, the week counts as open.
            if (needed == null)
                return true;
        }
        // With 100 trophies needed, 120 open the week and 99 do not. Without a trophy record the
        // comparison with null is false, so the week stays closed even if 0 are needed.
        return playerTrophy?.totalTrophy >= needed.trophy;
    }

    /// <summary>
    /// Only the id decides: two objects with the same playerId are equal whatever their names or
    /// levels.
    /// </summary>
    public bool Equals(Player? other) => other?.playerId == playerId;

    public override bool Equals(object? other) => other is Player player && Equals(player);

    /// <summary>
    /// Built from the same field as Equals, so equal players share a hash. It changes with
    /// playerId, so the id has to be settled before a player becomes a key.
    /// </summary>
    public override int GetHashCode() => playerId.GetHashCode(StringComparison.Ordinal);

    public override string ToString() => $"Player: {playerId}, {name}, {level}, {totalTrophy}";

    private T Fill<T>(T request, GameDifficulty difficulty, int week)
        where T : MatchFindingRequest
    {
        // Comes before the copying below, so that the request carries the character in use now.
        RefreshFavoriteCharacter();
        request.avatarId = avatarId;
        request.userId = playerId;
        request.level = level;
        request.name = name;
        request.difficulty = (int)difficulty;
        request.week = week;
        request.totalTrophy = TotalTrophy;
        request.favoriteCharacter = favoriteCharacter;
        return request;
    }
}

/// <summary>What a player does just now.</summary>
public sealed record PlayerStatus(string value)
{
    public static PlayerStatus FreePlay { get; } = new("freePlay");

    public override string ToString() => value;
}
