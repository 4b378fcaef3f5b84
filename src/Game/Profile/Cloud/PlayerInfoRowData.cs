using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>One thing that others can see of a player. A row that was received has its key where others have the player's id.</summary>
public sealed class PlayerInfoRowData : GamePlayer, IBackendRecord
{
    public PlayerInfoType type;

    /// <summary>The song or character that it is about.</summary>
    public string subData = "";
    public int score;

    public string UserKey => $"{type}_{subData}";

    public int Score => score;

    /// <summary>The parts of the key: the kind and what it is about.</summary>
    public string[] PlayerInfo => playerId.Split('_');

    /// <summary>The kind of a received row.</summary>
    public PlayerInfoType ReceivedType =>
        CommonUtils.ParseEnum(PlayerInfo[0], PlayerInfoType.TotalPP);
}
