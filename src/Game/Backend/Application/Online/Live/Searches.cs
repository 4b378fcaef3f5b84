namespace Lanternfall.Game.Backend;

public sealed class FoeSearch : LiveMessage
{
    /// <summary>Only players of the same list meet.</summary>
    public string list = "";
    public int week;
    public int difficulty;
    public int songIndex;
    public int character;
    public int avatarId;
    public string favoriteCharacter = "";
    public string clientVersion = "";

    protected override bool IsSound =>
        IsId(list)
        && IsId(clientVersion)
        && IsCharacter(favoriteCharacter)
        && AreCounts(week, difficulty, songIndex, character, avatarId);
}

public sealed class MatchFound : RoomNews
{
    public OnFoundFoeResponse foe = new();

    protected override bool IsSound =>
        base.IsSound
        && IsId(foe.userId)
        && IsCharacter(foe.favoriteCharacter)
        && AreCounts(foe.avatarId, foe.level, foe.totalTrophy, foe.week, foe.songIndex);
}

/// <summary>Both know of each other: the battle begins.</summary>
public sealed class MatchStarting : RoomNews;

/// <summary>Another game has come as the same player. The server knows only that one from now on.</summary>
public sealed class PlayedElsewhere : LiveMessage
{
    protected override bool IsSound => true;
}

/// <summary>The player looks for nobody and is in no battle any more, however it ended.</summary>
public sealed class MatchLeft : LiveMessage
{
    protected override bool IsSound => true;
}
