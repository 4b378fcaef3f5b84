/*
 * Holds the records of battles: results, recorded opponents, found foes, running scores and
 * emojis. A foe arrives as OnFoundFoeResponse inside MatchFound, and ToFoundMatchInfo turns it
 * into what the game works with. During the song the player's UpdatingPlayerScoreRequest becomes
 * an UpdatingFoeScoreResponse through ToFoe, travels in ScoreChanged and comes out at the other
 * player's FoeScoreUpdated. Texts and arrays start empty rather than null, so a field that an
 * answer leaves out can still be read.
 */
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

public sealed class BattleResultResponse
{
    public int totalTrophy;
    public int changedTrophy;
    public int coin;
    public int coinBonus;
    public int level;
}

/// <summary>A <see cref="SongTrophy"/> as the back end stores it, with the notes as one text.</summary>
[Promised]
public sealed class SongTrophyFireBaseRequest
{
    public string songId = "";
    public string playerId = "";
    public string roomId = "";
    /// <summary>
    /// A float, while RunningScore.accuracy is an int in hundredths of a percent. Check the scale
    /// before copying a number from one to the other.
    /// </summary>
    public float accuracy;
    public float perfectRate;
    public float goodRate;
    public float coolRate;
    public int highestTrophy;
    public string updatedDate = "";
    public float health;
    public int difficulty;
    public int character;
    public string notes = "";
}

[Promised]
public sealed class NoteCollection
{
    public NoteMilestone[] noteMilestones = [];
    public RecordingNote[] recordingNotes = [];
}

/// <summary>Asks for a recorded opponent of about the player's strength.</summary>
public sealed class FakeFoeRequest : BaseRequest
{
    public string playerId = "";
    public int totalTrophy;
    public string songId = "";
    public int songWeek;
    public int difficulty;
    /// <summary>
    /// Starts at -1 instead of 0, so that a character nobody has set differs from character 0.
    /// </summary>
    public int character = -1;
}

[Promised]
public sealed class MatchPlayerResponse
{
    /// <summary>
    /// Null when the answer names no game, so test it before reading the id.
    /// </summary>
    public MatchPlayerGame? game;
    public string foeId = "";
}

public sealed class MatchPlayerGame
{
    public string id = "";
}

public sealed class OnFoundFoeResponse : IBackendRecord
{
    public string userId = "";
    public int avatarId;
    public string name = "";
    public int level;
    public int totalTrophy;
    public int character;
    public int difficulty;
    public int week;
    public int songIndex;
    public string favoriteCharacter = "";
    public int difficultyIndex = -1;

    /// <summary>
    /// The song id has to come from the caller, since this record knows the song only by week and
    /// songIndex. Those two and difficultyIndex are not carried over.
    /// </summary>
    public FoundMatchInfo ToFoundMatchInfo(string songId) =>
        new()
        {
            id = userId,
            avatarId = avatarId,
            level = level,
            character = character,
            name = name,
            totalTrophy = totalTrophy,
            difficulty = (GameDifficulty)difficulty,
            favoriteCharacter = favoriteCharacter,
            songId = songId,
        };
}

/// <summary>How a player's song goes so far.</summary>
public abstract class RunningScore
{
    /// <summary>Of someone who has hit every note perfectly.</summary>
    public const int WholeAccuracy = 100 * 100;

    /// <summary>
    /// ScoreChanged counts as sound only if the numbers here pass as counts and accuracy is at most
    /// WholeAccuracy, which is 10000. An accuracy of 9875 means 98.75 percent; 10000 still passes
    /// and 10001 does not.
    /// </summary>
    public int totalHit;
    public int totalMiss;

    /// <summary>In hundredths of a percent.</summary>
    public int accuracy;
    public int totalPerfect;
    public int totalRewardScore;
    public string characterId = "";
}

/// <summary>
/// ToFoe copies the six fields one by one into a new record. A field added to RunningScore reaches
/// the other player only when it is added there too, and later changes to this score do not touch a
/// copy already made.
/// </summary>
public sealed class UpdatingPlayerScoreRequest : RunningScore, IBackendRecord
{
    /// <summary>As the other player hears of it.</summary>
    public UpdatingFoeScoreResponse ToFoe() =>
        new()
        {
            totalHit = totalHit,
            totalMiss = totalMiss,
            accuracy = accuracy,
            totalPerfect = totalPerfect,
            totalRewardScore = totalRewardScore,
            characterId = characterId,
        };
}

/// <summary>
/// Adds nothing to RunningScore, but as a type of its own it keeps a foe's score from being passed
/// where the player's own is expected.
/// </summary>
public sealed class UpdatingFoeScoreResponse : RunningScore;

[Promised]
public sealed class PlayerEmojiRequest : IBackendRecord
{
    public string name = "";
    public string emittedAt = "";
}

[Promised]
public sealed class FoeEmojiResponse
{
    public string name = "";
    public string emittedAt = "";
}
