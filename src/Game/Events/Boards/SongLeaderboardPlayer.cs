namespace Lanternfall.Game.Events;

/// <summary>
/// Its id is the key under which the score was posted: the device, the name, the avatar and the frame, as in
/// "device_name_avatar|frame".
/// </summary>
public class SongLeaderboardPlayer : LeaderboardPlayer
{
    private const int FirstExtended = 2;

    public string[] PlayerInfo => playerId.Split('_');

    /// <summary>The avatar, and the frame where it is told.</summary>
    public string[] ExtendedInfo =>
        PlayerInfo is { Length: > FirstExtended } parts
            ? string.Join('_', parts[FirstExtended..]).Split('|')
            : [];

    public override string PlayerId => PlayerInfo[0];

    public override string Name
    {
        get => IsMainPlayer ? base.Name : PlayerInfo.ElementAtOrDefault(1) ?? "";
        set => base.Name = value;
    }

    public override string AvatarId =>
        IsMainPlayer ? base.AvatarId : ExtendedInfo.FirstOrDefault() ?? "";

    public override string FrameId =>
        IsMainPlayer ? base.FrameId : ExtendedInfo.ElementAtOrDefault(1) ?? "default";
}
