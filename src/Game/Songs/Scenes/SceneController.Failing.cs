/*
 * Tells the player that a song could not be fetched and leads him home. PrepareAndStartSong calls
 * in here when the song is still not loaded after the download. A full disk gets its own reason
 * and one button; otherwise the text comes from DescribeFailure, with further buttons for support
 * and VPN. Every agreement ends in GoHome.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Songs;

public partial class SceneController
{
    /// <summary>Tells the player that a song cannot be had. There is nothing to play, so the way out leads home.</summary>
    public static void DownloadSongFailPopup(Song song)
    {
        var popup = CommonPopup.ins;
        var agree = "OK".Translated();
        if (FailedDownload.DiskFull is { } reason)
            popup.ShowWithIcon("", reason, popup.iconGame, agree, GoHome, close: false);
        else
            popup.ShowWithIcon(
                "",
                DescribeFailure(song),
                popup.iconGame,
                agree,
                GoHome,
                GameConfig.DISCORD_URL == "" ? "" : "Contact Us".Translated(),
                () => World.Current.Device.OpenLink(GameConfig.DISCORD_URL),
                GameConfig.GUIDE_USE_VPN_URL == "" ? "" : "Use VPN".Translated(),
                () => World.Current.Device.OpenLink(GameConfig.GUIDE_USE_VPN_URL),
                close: false
            );
        AnalyticsEvents.CustomGame.SendDesignEvent("DownloadSongFail:" + song.id, 1);
    }

    private static void GoHome()
    {
        // The popup is asked with close: false, so it is hidden here before the scene changes.
        CommonPopup.ins.Hide();
        // Being static, this cannot use ChangeScene, so it sets the orientation itself before
        // loading.
        SetScreenOrientation(SCENE_HOME);
        World.Current.Scenes.Load(SCENE_HOME);
    }

    /// <summary>With what support will ask for.</summary>
    private static string DescribeFailure(Song song)
    {
        var country = LocalProgressStore.GetCountryCode();
        // An unknown country adds no line at all, rather than an empty "cId: ".
        if (country != "")
            country = "\ncId: " + country;
        var advice =
            "Download song fail, please turn on internet connection or use VPN to download again!\n\nContact us via discord to request song and feature!".Translated();
        // Without a link, only the text before the first blank line stays; a translation must keep
        // that blank line.
        if (GameConfig.DISCORD_URL == "")
            advice = advice.Split("\n\n")[0];
        return $"<color=#f54900>gId: {ApplicationInfo.ProductName}\nsId: {song.id}{country}</color>\n\n{advice}";
    }
}
