using Lanternfall.Game.Backend;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Online;

/// <summary>How a song of a battle went, for the server.</summary>
public sealed class SongTrophy : BaseRequest
{
    public string songId = "";

    /// <summary>Of the battle: should it be told of twice, it counts once.</summary>
    public string gameId = "";
    public string playerId = "";
    public float accuracy;
    public float perfectRate;
    public float goodRate;
    public float coolRate;
    public int highestTrophy;
    public string updatedDate = "";
    public float health;
    public GameDifficulty difficulty;

    /// <summary>1 when the players had swapped sides.</summary>
    public int character;

    /// <summary>With the notes, what it takes to play against this player later.</summary>
    public NoteMilestone[] noteMilestones = [];
    public RecordingNote[] recordingNotes = [];
}
