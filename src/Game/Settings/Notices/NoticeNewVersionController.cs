using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Settings;

/// <summary>Offers a newer game to who goes on to a song that has changed in it.</summary>
public sealed class NoticeNewVersionController : Component
{
    private static NoticeNewVersionController? instance;

    static NoticeNewVersionController() => ProcessState.OnReset(() => instance = null);

    /// <summary>None in scenes that ask nothing.</summary>
    public static NoticeNewVersionController? ins => instance.OrNone();

    public static bool HasNewVersionOfSong(Song song) => HasNewVersionOfWeek(song.weekId);

    public static bool HasNewVersionOfWeek(string weekId) =>
        weekId != "" && GameConfig.WEEK_ID_HAS_NEW_VERSION.Split(',').Contains(weekId);

    /// <param name="goOn">What the player wanted. He can always have it from the game that he has.</param>
    public void CheckAndShowNewGameVersionPopup(Song? song, string newGameUrl, Action goOn)
    {
        if (song == null || !HasNewVersionOfSong(song))
        {
            goOn();
            return;
        }
        var message = GameConfig
            .NEW_VERSION_GAME_DIALOG_MESSAGE.Replace("{song_name}", Mark(song.songName))
            .Replace("{week_name}", Mark(song.singer));
        CommonPopup.ins.Show(
            "New Version",
            message,
            "Yes".Translated(),
            () => World.Device.OpenLink(newGameUrl),
            "No".Translated(),
            () =>
            {
                CommonPopup.ins.Hide();
                goOn();
            },
            close: false
        );
    }

    protected override void OnWake() => instance = this;

    private static string Mark(string name) => $"<color=#FF8000>{name}</color>";
}
