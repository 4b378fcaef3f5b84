using System.Globalization;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>A row of a board. This device's player looks as he does now, whatever the board remembers.</summary>
public class LeaderboardPlayer : GamePlayer
{
    public float score;

    public override string AvatarId =>
        IsMainPlayer ? LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerAvatarId() : avatarId;

    public override string FrameId =>
        IsMainPlayer ? LocalProgressStore.GetCurrentLocalFrameId() : frameId;
}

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

/// <summary>A player among those with the most performance points.</summary>
public sealed class LeaderboardPlayerPP : SongLeaderboardPlayer
{
    /// <summary>His rank; the best one has 1.</summary>
    public int index;
}

/// <summary>
/// A song among those that brought a player the most performance points. Its id is the key under which it was posted, as in
/// "song_difficulty_most_speed", with "+" for each "_" of the song's own id.
/// </summary>
public sealed class LeaderboardSongPP : GamePlayer
{
    public float score;
    public int index;

    /// <summary>The song's id.</summary>
    public override string PlayerId => Part(0).Replace('+', '_');

    public int GameDifficult => NumberAt(1);

    /// <summary>The most points that the song can bring.</summary>
    public int MaxScore => NumberAt(2);

    /// <summary>Some devices write a comma.</summary>
    public string Speed => Part(3) is { Length: > 0 } speed ? speed.Replace(',', '.') : "1";

    private string Part(int place) => playerId.Split('_').ElementAtOrDefault(place) ?? "";

    private int NumberAt(int place) =>
        int.TryParse(Part(place), CultureInfo.InvariantCulture, out int number) ? number : 0;
}
