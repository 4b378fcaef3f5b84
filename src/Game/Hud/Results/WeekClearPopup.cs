/*
 * Plays out the end of a story week as one timed coroutine. Enabling the popup with a cleared week
 * stored starts ShowResultLines, which begins the feast, waits until it is inactive, reveals the
 * bill, writes song and scores into txtResult, shows the coins and ends on the week map. If a week
 * opened, Announce presents its singer and songs; if not, ShowKeepsake fills that place with a
 * picture.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Hud;

/// <summary>Celebrates the end of a story week: its score, its coins, and the week that it opened.</summary>
public sealed class WeekClearPopup : Component
{
    /// <summary>
    /// In seconds, the beat of the whole sequence: the two waits before the check on the feast take
    /// 0.5 + 1 = 1.5.
    /// </summary>
    private const float Pause = 0.5f;

    /// <summary>With some sky above him.</summary>
    private const float HeightOfHost = 215;

    /// <summary>The same for the player's singer, who has his arms up.</summary>
    private const float HeightOfSinger = 260;
    /// <summary>
    /// Starts with a line break because it is appended below the singer's line. ScoreLine matches
    /// only this shape, with a colon in both halves, " - " before the colour tag and the closing
    /// tag at the line's end, so a translation has to keep it.
    /// </summary>
    private const string Scores = "\nScore:{0} - <color=#FBEF73>High score: {1}</color>";

    public Label? txtResult;

    /// <summary>Tells of the week that opened.</summary>
    public GameObject? gUnlockWeek;
    public Label? txtResult2;

    /// <summary>Where it is sung.</summary>
    public Image? openedPlace;
    public WeekProgressionUI? weekProgressionUI;
    public CoinRewardInfo? coinRewardInfo;

    /// <summary>Comes with the coins.</summary>
    public CurrencyAnimationController? currencyAnimationController;

    /// <summary>Comes before all else.</summary>
    internal WeekFeast? feast;

    /// <summary>Everything that waits for the end of the feast.</summary>
    internal GameObject? bill;

    /// <summary>Has the place of the news where no week has opened.</summary>
    internal GameObject? keepsake;

    /// <summary>
    /// Set only when the sequence has run to its end; enabling the popup after that doesn't play it
    /// again.
    /// </summary>
    private bool isResultShown;

    /// <summary>As long as there is a feast, whoever wants to go on comes to the bill.</summary>
    internal void PassOr(Action goOn)
    {
        // A bill that is still switched off means the feast isn't over, so feast has to be set
        // wherever bill is. Without a bill, goOn runs at once.
        if (bill is { IsSwitchedOn: false })
            feast!.Pass();
        else
            goOn();
    }

    public void OnBtnHomeClick() => GameResultSceneController.ins?.OnBtnHomeClick();

    protected override void OnEnabled()
    {
        if (!isResultShown && DataTransaction.Instance.clearedWeek is { } week)
            StartRoutine(ShowResultLines(week));
    }

    private IEnumerator ShowResultLines(ClearedWeek week)
    {
        weekProgressionUI?.Opening = week.Opened;
        // Started here, ahead of the feast and the waits, because Announce shows this week's place
        // only later.
        if (week.Opened.Count > 0)
            WeekPlaces.Preload(World, LevelController.ins!.Catalogue.GetWeekId(week.Opened[0]));
        feast?.Celebrate(week);
        yield return Wait.Seconds(Pause);
        // Add appends to this label, so it has to be emptied before the first line.
        txtResult!.Text = "";
        yield return Wait.Seconds(2 * Pause);
        // Ends at once if there is no feast or it is inactive; otherwise the bill and all that
        // follows are held back here.
        yield return Wait.While(() => feast is { GameObject.IsActive: true });
        bill?.SetActive(true);
        Add(WriteInfo());
        yield return Wait.Seconds(Pause);
        Add(WriteScores(week));
        yield return Wait.Seconds(Pause);
        ShowCoins(week.Coins);
        if (week.Opened.Count > 0)
            Announce(week);
        else
            ShowKeepsake();
        // Waited for, so that isResultShown is set only after the map's part.
        if (weekProgressionUI is { } map)
            yield return ShowWayOn(map, week);
        isResultShown = true;
    }

    private void Add(string line)
    {
        AudioManager2.Instance.PlaySFX("confirmMenu");
        txtResult!.Text += line;
    }

    private static string WriteInfo()
    {
        var play = PresentPlay.ins!;
        var difficulty = play.Difficulty.ToString().ToUpperInvariant().Translated();
        return $"{play.Song?.singer.ToUpperInvariant()} - {difficulty}";
    }

    private static string WriteScores(ClearedWeek week) =>
        string.Format(
            Scores.Translated(),
            TextFormatUtil.FormatThousands(week.Score),
            TextFormatUtil.FormatThousands(week.Best)
        );

    private void ShowCoins(int coins)
    {
        // With no coins the currency display stays switched off. Otherwise it is switched on
        // before Pay receives it.
        if (coins < 1)
            return;
        currencyAnimationController?.GameObject.SetActive(true);
        coinRewardInfo?.Pay(coins, currencyAnimationController);
    }

    private void Announce(ClearedWeek week)
    {
        AudioManager2.Instance.PlaySFX("confirmMenu");
        // Only the first opened week is announced. It needs at least one song, since songs[0]
        // supplies both the singer and the place.
        var songs = LevelController.ins!.Songs.OfWeek(week.Opened[0]);
        var names = string.Join(" - ", songs.Select(song => song.songName));
        txtResult2?.Text = $"<color=#FBEF73>{songs[0].singer.ToUpperInvariant()}</color>\n{names}";
        Show(songs[0].weekId);
        gUnlockWeek?.SetActive(true);
    }

    /// <summary>A picture of all who sang, where they did.</summary>
    private void ShowKeepsake()
    {
        if (keepsake == null || PresentPlay.ins!.Song is not { } song)
            return;
        // The height sets the singers' scale: a keepsake 520 high gives 520 / 260 = 2.
        var size = keepsake.Transform.Rectangle!.Size;
        var place = keepsake.AddFramed(size, WeekPlaces.PictureOf(song.weekId)).Covering();
        place
            .GameObject.Parent!.AddLastSingers(Anchor.Bottom, 34, size.Y / HeightOfSinger)
            ?.Cheer();
        keepsake.SetActive(true);
    }

    private void Show(string weekId)
    {
        openedPlace?.Sprite = World.Resources.Load<Sprite>(WeekPlaces.PictureOf(weekId));
        openedPlace?.Covering();
        // The place is set above in any case; only the visitor is left out when the week has no
        // host.
        if (gUnlockWeek == null || WeekPlaces.HostOf(weekId) is not { } host)
            return;
        float size = gUnlockWeek.Transform.Rectangle!.Height / HeightOfHost;
        gUnlockWeek.AddVisitor(host, size).At(Anchor.BottomRight, 110, 34);
    }

    private static IEnumerator ShowWayOn(WeekProgressionUI map, ClearedWeek week)
    {
        map.GameObject.SetActive(true);
        yield return Wait.Seconds(2 * Pause);
        map.ScrollToWeek(week.Week, Pause);
        // A try week stops after the scroll, with neither of the animations below.
        if (PresentPlay.ins!.Start.IsTryWeek)
            yield break;
        yield return Wait.Seconds(2 * Pause);
        map.Opening = [];
        // The unlock animation needs an opened week; without one, the map marks the week just
        // played as cleared.
        if (week.Opened.Count > 0)
            map.PlayAnimUnlockNextWeek();
        else
            map.PlayAnimClearWeek(week.Week);
    }
}
