using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>A row of a board. This device's player looks as he does now, whatever the board remembers.</summary>
public class LeaderboardPlayer : GamePlayer
{
    public float score;

    public override string AvatarId =>
        IsMainPlayer ? LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerAvatarId() : avatarId;

    public override string FrameId =>
        IsMainPlayer ? LocalProgressStore.GetCurrentLocalFrameId() : frameId;
}
