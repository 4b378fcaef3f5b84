using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>What an advertised song leads to.</summary>
internal static class SongLinks
{
    /// <summary>Opens the song's own link, else that of another one of its week, else the store.</summary>
    public static void Open(Song song)
    {
        var sameWeek =
            LevelController.ins?.Catalogue.Adverts?.listSong.Where(other =>
                other.weekId == song.weekId
            ) ?? [];
        string[] links =
        [
            song.songAdsUrl,
            .. sameWeek.Select(other => other.songAdsUrl),
            GameConfig.DEFAULT_SONG_ADS_TARGET_URL,
        ];
        // The device opens nothing but pages of the web.
        if (!links.Any(World.Current.Device.OpenLink))
            DebugLog.LogError("url của bài hát quảng cáo rỗng!");
    }
}
