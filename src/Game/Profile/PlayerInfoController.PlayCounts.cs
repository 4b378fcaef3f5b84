using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>How often each song was started.</summary>
public sealed partial class PlayerInfoController
{
    /// <summary>Names the file that holds the counts.</summary>
    public static string NumTimePlaySongTableKey =>
        GameConfig.PLAYER_INFO_TABLE_KEY + "_NumTimePlaySongData";

    public static void CountTimePlaySong(string songId)
    {
        var counts = GetNumTimePlaySongData();
        var song = counts.listPlayerPP.Find(one => one.songId == songId);
        if (song == null)
            counts.listPlayerPP.Add(song = new PlayerPPData { songId = songId });
        song.pp++;
        SetListTimePlaySongData(counts);
    }

    public static ListPlayerPPData GetNumTimePlaySongData() =>
        BinaryDataStorage.Instance.Load<ListPlayerPPData>(NumTimePlaySongTableKey) ?? new();

    public static void SetListTimePlaySongData(ListPlayerPPData list) =>
        BinaryDataStorage.Instance.SaveSoon(list, NumTimePlaySongTableKey);

    /// <summary>The one counted first where several were played as often; none before the first song.</summary>
    public static PlayerPPData? GetSongPlayMost() =>
        GetNumTimePlaySongData().listPlayerPP.MaxBy(one => one.pp);
}
