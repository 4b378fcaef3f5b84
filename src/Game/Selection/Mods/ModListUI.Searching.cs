/*
 * Filters the mod list by typed text, swapping listModInfo between one entry per pack and one per
 * matching week. OnSearchValueChanged rebuilds it only when the text differs from lastKey.
 * OnDisabled calls ForgetSearch, whose needReloadData makes the next OnEnabled rebuild the packs.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Finds the weeks of songs, and lets players ask for those that nobody has.</summary>
public sealed partial class ModListUI
{
    public TextField? searchInputField;

    /// <summary>Seen when nothing was found.</summary>
    public GameObject? requestSongButton;

    /// <summary>
    /// Lower-cased text that listModInfo was last built for; empty stands for the pack list.
    /// </summary>
    private string lastKey = "";

    public void OnSearchValueChanged()
    {
        var key = searchInputField!.Value.ToLowerInvariant();
        if (key == lastKey)
            return;
        lastKey = key;
        // Three matching songs of one week give one row, filled from the first listed. With
        // canExpand false, a click on it chooses the week without unfolding anything.
        if (key == "")
            BuildMainList();
        else
            listModInfo =
            [
                .. Level
                    .Songs.Listed.Where(song => IsMeant(song, key))
                    .DistinctBy(song => song.weekId)
                    .OrderBy(song => song.week)
                    .Select(song => new WeekInfo
                    {
                        week = song.week,
                        weekId = song.weekId,
                        weekName = song.singer,
                        modId = song.modId,
                        modName = song.modName,
                        iconOP = song.opCharacterIcon,
                        isMainWeek = true,
                        canExpand = false,
                    }),
            ];
        requestSongButton?.SetActive(listModInfo.Count == 0);
        scroller?.Reload();
    }

    public void OnClickRequestSongButton() => UiUtil.NoticeAndOpenStore();

    /// <summary>
    /// Expects key in lower case, since only the song's texts are lowered here.
    /// </summary>
    private static bool IsMeant(Song song, string key) =>
        Array.Exists(
            [song.songName, song.singer, song.id, song.modName, song.modId],
            text => text.ToLowerInvariant().Contains(key, StringComparison.Ordinal)
        );

    /// <summary>The next visit finds all packs again.</summary>
    private void ForgetSearch()
    {
        if (lastKey == "")
            return;
        // Cleared before the field, so a change handler run by that assignment would see an equal
        // key and return.
        lastKey = "";
        searchInputField?.Value = "";
        needReloadData = true;
        requestSongButton?.SetActive(false);
    }
}
