/*
 * Shows the weeks and decides which of them are open. ShowWeeks is the way in: it brings the table
 * and the highest open week up to date, ties the dropdown to OnWeekChanged and draws the current
 * week. OnWeekChanged then switches the buttons and fills picture, songs, covers and the cups
 * asked for. Battle.Player has to be set before, as its trophies are read, and purchases,
 * penalties and late victories come back through ShowWeeks.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>The weeks that can be fought for. Trophies open them, as does the story.</summary>
internal sealed partial class BattleController
{
    public LobbyStage lobbyStage = null!;
    public GameObject prevWeek = null!;
    public GameObject nextWeek = null!;
    public Label mapName = null!;
    public Label mapText = null!;

    /// <summary>Brings the stage to life.</summary>
    public GameObject previewWeekBtn = null!;

    /// <summary>The covers of the week's songs.</summary>
    public List<Image> covers = [];

    /// <summary>Seen on a week that is locked yet.</summary>
    public GameObject gLockWeek = null!;
    public Label txtLockWeek = null!;
    public GameObject gUnlockByCoin = null!;
    public Label txtUnlockPrice = null!;

    /// <summary>What the following week asks for.</summary>
    public Label txtNextWeek = null!;
    public GameObject customBattleBtn = null!;

    /// <summary>What each week asks for.</summary>
    private static UnlockWeek[] Table => Battle.UnlockWeeks.unlockWeeks;

    /// <summary>The first one of the week that the player looks at.</summary>
    public Song? ChosenSong => Level.Songs.OfWeek(weekDropdown.GetCurrentWeek()).FirstOrDefault();

    public void PrevWeek() => weekDropdown.PreviousWeek();

    public void NextWeek() => weekDropdown.NextWeek();

    public void OnPreviewMapBtnClicked()
    {
        // Hidden once it is pressed; OnWeekChanged brings it back for an open week.
        previewWeekBtn.SetActive(false);
        lobbyStage.Preview(Level.Catalogue.PickSong(weekDropdown.GetCurrentWeek()));
    }

    /// <summary>As trophies and coins have opened them by now.</summary>
    /// <param name="week">The one to begin with.</param>
    private void ShowWeeks(int week)
    {
        // Comes first, because the descriptions and IsOpen read the table and the highest week
        // that are set here.
        RefreshUnlockedWeeks();
        weekDropdown.describe = DescribeWeek;
        weekDropdown.Show(week);
        // ShowWeeks runs again after a purchase or a change of cups. Without this the handler
        // would be tied once more each time.
        weekDropdown.OnValueChangedEvent -= OnWeekChanged;
        weekDropdown.OnValueChangedEvent += OnWeekChanged;
        // Called by hand, so that the week is drawn even if the dropdown raised no event.
        OnWeekChanged(weekDropdown.GetCurrentWeek());
    }

    private static void RefreshUnlockedWeeks()
    {
        var table = Level.Songs.Complete(Table);
        Battle.UnlockWeeks = new UnlockWeekCollection { unlockWeeks = [.. table] };
        if (Battle.Player.playerTrophy is not { } trophies)
            return;
        // The highest week whose cups are reached. If weeks 1, 2 and 3 ask for 0, 100 and 250, a
        // player with 120 gets 2. If no row is reached, DefaultIfEmpty makes it 0 instead of
        // letting Max throw.
        int reached = table
            .Where(row => row.trophy <= trophies.totalTrophy)
            .Select(row => row.number)
            .DefaultIfEmpty()
            .Max();
        // Only ever raised, so that a week which was bought stays open though the cups do not
        // reach it.
        trophies.maxWeek = Math.Max(trophies.MaxWeek, reached);
    }

    private void OnWeekChanged(int chosen)
    {
        // Kept between 1 and the last week: with 7 weeks, 0 becomes 1 and 9 becomes 7.
        int week = Math.Max(1, Math.Min(chosen, Level.Songs.LastWeek));
        bool isOpen = IsOpen(week);
        gLockWeek.SetActive(!isOpen);
        gUnlockByCoin.SetActive(!isOpen);
        previewWeekBtn.SetActive(isOpen);
        customBattleBtn.SetActive(isOpen);
        // OnFirstFrame hid it until the player was known. From here on it is seen on locked weeks
        // too.
        findBattleBtn.SetActive(true);
        ShowWeekInfo(week, isOpen);
        UpdateWeekCollection();
    }

    /// <summary>By the story, by trophies or because it was bought.</summary>
    private static bool IsOpen(int week) =>
        Battle.Player.IsUnlockedWeek(week) || Battle.Player.playerTrophy?.maxWeek >= week;

    private void ShowWeekInfo(int week, bool isOpen)
    {
        var songs = Level.Songs.OfWeek(week);
        mapName.Text = Level.Songs.GetSinger(week);
        mapText.Text = string.Join('\n', songs.Select(song => "*" + song.songName));
        // Goes by the covers and not by the songs: covers left over are hidden, and songs beyond
        // them get none.
        for (int i = 0; i < covers.Count; i++)
            ShowCover(covers[i], songs.ElementAtOrDefault(i));
        prevWeek.SetActive(week > 1);
        nextWeek.SetActive(Level.Songs.LastWeek >= week + 1);
        lobbyStage.ShowPicture(songs.FirstOrDefault()?.weekId ?? "", isOpen);
    }

    private static void ShowCover(Image cover, Song? song)
    {
        // The sprite is cleared as well, so that a hidden cover does not hold on to the picture of
        // another week.
        cover.GameObject.SetActive(song != null);
        cover.Sprite = song == null ? null : SongPictures.CoverOf(song);
    }

    /// <summary>Tells what the chosen and the next week ask for.</summary>
    private void UpdateWeekCollection()
    {
        var table = Table;
        int week = weekDropdown.GetCurrentWeek();
        // A week without a row falls back to the first one, and the dropdown is moved along, so
        // that the texts below and the chosen week agree. The table must have at least one row.
        if (Array.Find(table, one => one.number == week) is not { } row)
        {
            row = table[0];
            week = row.number;
            weekDropdown.SetWeek(week);
        }
        txtLockWeek.Say(() => string.Format("{0} cups".Translated(), row.trophy));
        txtUnlockPrice.Text = row.coin.ToString();
        var next = Array.Find(table, one => one.number == week + 1);
        // Weeks are told one higher than their number in the table: while week 2 is chosen, the
        // row with number 3 is announced as WEEK 4. After the last week the line stays empty.
        txtNextWeek.Say(() =>
            next == null
                ? ""
                : string.Format("WEEK {0} : {1} cups".Translated(), next.number + 1, next.trophy)
        );
    }

    /// <summary>
    /// A locked week is described by the cups it asks for; an open one, or one without a row, by
    /// its usual text.
    /// </summary>
    private static string DescribeWeek(int week) =>
        Array.Find(Table, one => one.number == week) is not { } row || IsOpen(week)
            ? WeekInfo.Tell(week)
            : string.Format("Week {0}  ·  {1} cups".Translated(), week + 1, row.trophy);
}
