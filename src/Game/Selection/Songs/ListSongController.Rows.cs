using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Fills the rows of the list.</summary>
public sealed partial class ListSongController : IListSource
{
    private const int NoNotice = 9999;
    private const float NoticeSize = 120;

    /// <summary>Stands for the row that tells how the next songs open.</summary>
    private static readonly Song Notice = new() { id = "text_notice" };

    public SongUI songPrefab = null!;

    /// <summary>For songs with options, where the configuration wants those on the entry; else the ordinary one.</summary>
    public SongUI? songPrefabNew;

    /// <summary>With a button that plays at once. Used unless the configuration says otherwise.</summary>
    public SongUI? songWithButtonPlayFullPrefab;
    public SongUI? songAdsPrefab;
    public ListCell? textNoticeSongPrefab;

    /// <summary>The height of a row.</summary>
    public float elementSize = 300;

    /// <summary>The player chose a song.</summary>
    public Action<SongUI>? onSongSelected;

    private int noticeIndex = NoNotice;

    /// <summary>The one that the player touched last.</summary>
    public Song? chosen { get; private set; }

    private int AdsToOpen => GameConfig.NUMBER_ADS_TO_UNLOCK_SONG;

    /// <inheritdoc cref="ScrollList.MakeAhead"/>
    public IEnumerator MakeAhead() => scroller.MakeAhead(UsualTemplate, elementSize);

    public int GetNumberOfCells(ScrollList list) => listSongs.Count;

    public float GetCellViewSize(ScrollList list, int row) =>
        listSongs[row] == Notice ? NoticeSize : elementSize;

    public ListCell GetCellView(ScrollList list, int row, int cell)
    {
        var song = listSongs[row];
        if (song == Notice)
            return list.TakeCell(textNoticeSongPrefab!);
        var entry = list.TakeCell(TemplateFor(song));
        entry.onClickSong = Choose;
        Fill(entry, song, (row < noticeIndex ? row + 1 : row).ToString());
        return entry;
    }

    /// <summary>For whoever comes to the list with the keys.</summary>
    /// <param name="song">Where he was the last time; none for the first one.</param>
    public void LeadKeysTo(Song? song)
    {
        var entry = scroller
            .Cells.OfType<SongUI>()
            .FirstOrDefault(one => song == null || one.song == song);
        if (entry != null)
            World.Presses.Cursor.LeadTo(entry.Get<Button>()!);
    }

    /// <summary>Lights the entry that the player touched last.</summary>
    private void Choose(SongUI entry)
    {
        chosen = entry.song;
        foreach (var cell in scroller.Cells)
            (cell as SongUI)?.ShowChosen(chosen);
        onSongSelected?.Invoke(entry);
    }

    private void Fill(SongUI entry, Song song, string index)
    {
        int total = song.IsOnline ? song.costAds : AdsToOpen;
        int left = song.unlock
            ? 0
            : total - LocalProgressStore.GetAdsWatchedForSong(gameMode, song.id);
        entry.gameMode = gameMode;
        entry.SetInfo(index, song, left, IsFavourite(song), IsOpen(song), total);
        entry.ShowChosen(chosen);
    }

    private SongUI TemplateFor(Song song) =>
        song.songType == SongType.ADS ? songAdsPrefab ?? songPrefab : UsualTemplate;

    private SongUI UsualTemplate =>
        GameConfig.CUSTOM_SONG_OPTION_ENABLE > 0 ? songPrefabNew ?? songPrefab
        : GameConfig.SONG_UI_CUSTOM == 1 ? songWithButtonPlayFullPrefab ?? songPrefab
        : songPrefab;

    private bool IsOpen(Song song) =>
        song.songType == SongType.ADS
        || (song.IsOnline && song.costAds == 0)
        || LocalProgressStore.IsSongUnlocked(gameMode, song);

    private bool IsFavourite(Song song) => LocalProgressStore.IsFavoriteSong(gameMode, song.id);

    /// <summary>
    /// Where songs open with the stars that the story brings, one row tells so before the first song that waits for them.
    /// </summary>
    private List<Song> GetAllWithNotice()
    {
        if (GameConfig.CAN_UNLOCK_SONG_WHEN_PLAY_STORY_MODE > 0)
            noticeIndex = FindPlaceOfNotice();
        if (noticeIndex == NoNotice)
            return [.. listAllSongs];
        return [.. listAllSongs[..noticeIndex], Notice, .. listAllSongs[noticeIndex..]];
    }

    private int FindPlaceOfNotice()
    {
        for (int i = 1; i < listAllSongs.Count; i++)
            if (LacksStars(listAllSongs[i - 1]) && WaitsForStars(listAllSongs[i]))
                return i;
        return NoNotice;
    }

    private bool WaitsForStars(Song song) =>
        !LocalProgressStore.IsSongUnlocked(gameMode, song)
        && LocalProgressStore.GetAdsWatchedForSong(gameMode, song.id) < AdsToOpen
        && LacksStars(song);

    private static bool LacksStars(Song song) =>
        GameStatic.getHighScoreStar(song.id) < GameConfig.NUMBER_STAR_TO_UNLOCK_SONG;
}
