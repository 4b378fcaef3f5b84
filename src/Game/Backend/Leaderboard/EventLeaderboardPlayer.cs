using System.Globalization;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>
/// A row of a live event's board. The server keeps one text for each player: DEVICE_NAME_AVATAR|FRAME|RANK. This device's player
/// looks as he does now, whatever the board remembers.
/// </summary>
public class EventLeaderboardPlayer : GamePlayer
{
    private const int NoRank = -1;

    public int index;
    public float score;

    private string[]? _playerInfo;
    private string[]? _extendedInfo;

    public string[] PlayerInfo => _playerInfo ??= playerId.Split('_');

    /// <summary>The avatar, the frame and the rank, as far as they are known.</summary>
    public string[] ExtendedInfo =>
        _extendedInfo ??= PlayerInfo.Length > 2 ? string.Join('_', PlayerInfo[2..]).Split('|') : [];

    public override string PlayerId => PlayerInfo[0];

    public override string Name
    {
        get =>
            IsMainPlayer
                ? LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerName()
                : PlayerInfo.ElementAtOrDefault(1) ?? "";
        set => name = value;
    }

    public override string AvatarId =>
        IsMainPlayer
            ? LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerAvatarId()
            : ExtendedInfo.ElementAtOrDefault(0) ?? "";

    public override string FrameId =>
        IsMainPlayer
            ? LocalProgressStore.GetCurrentLocalFrameId()
            : ExtendedInfo.ElementAtOrDefault(1) ?? "default";

    /// <summary>The place that is rewarded, which the server tells once the event is over; until then below 0.</summary>
    public int EventRankReward =>
        int.TryParse(
            ExtendedInfo.ElementAtOrDefault(2),
            NumberStyles.Integer,
            CultureInfo.InvariantCulture,
            out int rank
        )
            ? rank
            : NoRank;

    [Promised]
    public int Index => index;

    [Promised]
    public float Score => score;
}
