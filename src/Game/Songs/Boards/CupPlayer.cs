/*
 * Presents a battle player as a board row, with trophies as the score. Name and pictures come from
 * the base class when IsMainPlayer holds, otherwise from the wrapped record.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>A player by the cups that he won in battles, where he is known under another id.</summary>
internal sealed class CupPlayer : SongLeaderboardPlayer
{
    private const string NoAvatar = "default";

    private readonly TopPlayer known;

    public CupPlayer(TopPlayer known)
    {
        this.known = known;
        score = known.trophy;
        // The battle id is compared first, then replaced by the current player's id; a stranger
        // keeps his own.
        bool isOwn = known.playerId == Player.Id;
        playerId = isOwn ? GamePlayer.CurrentPlayer.PlayerId : known.playerId;
    }

    /// <summary>This device's own.</summary>
    public static CupPlayer Own => new(new() { playerId = Player.Id, trophy = Player.TotalTrophy });

    public override string PlayerId => playerId;

    public override string Name => IsMainPlayer ? base.Name : known.name;

    /// <summary>
    /// Another player's empty avatar id becomes "default", while his frame id passes unchanged.
    /// </summary>
    public override string AvatarId =>
        IsMainPlayer ? base.AvatarId
        : known.avatarId.Length > 0 ? known.avatarId
        : NoAvatar;

    public override string FrameId => IsMainPlayer ? base.FrameId : known.frameId;

    private static Player Player => BattleGameConfiguration.Instance.Player;
}
