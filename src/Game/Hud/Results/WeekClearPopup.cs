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
    private const float Pause = 0.5f;

    /// <summary>With some sky above him.</summary>
    private const float HeightOfHost = 215;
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

    private bool isResultShown;

    public void OnBtnHomeClick() => GameResultSceneController.ins?.OnBtnHomeClick();

    protected override void OnEnabled()
    {
        if (!isResultShown && DataTransaction.Instance.clearedWeek is { } week)
            StartRoutine(ShowResultLines(week));
    }

    private IEnumerator ShowResultLines(ClearedWeek week)
    {
        weekProgressionUI?.Opening = week.Opened;
        if (week.Opened.Count > 0)
            WeekArt.Preload(World, LevelController.ins!.GetWeekIdByWeek(week.Opened[0]));
        yield return Wait.Seconds(Pause);
        txtResult!.Text = "";
        yield return Wait.Seconds(2 * Pause);
        Add(WriteInfo());
        yield return Wait.Seconds(Pause);
        Add(WriteScores(week));
        yield return Wait.Seconds(Pause);
        ShowCoins(week.Coins);
        if (week.Opened.Count > 0)
            Announce(week);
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
        var level = LevelController.ins!;
        var difficulty = level.gameDifficultMode.ToString().ToUpperInvariant().Translated();
        return $"{level.GetCurrentSong()?.singer.ToUpperInvariant()} - {difficulty}";
    }

    private static string WriteScores(ClearedWeek week) =>
        string.Format(
            Scores.Translated(),
            TextFormatUtil.FormatThousands(week.Score),
            TextFormatUtil.FormatThousands(week.Best)
        );

    private void ShowCoins(int coins)
    {
        if (coins < 1)
            return;
        currencyAnimationController?.GameObject.SetActive(true);
        coinRewardInfo?.Pay(coins, currencyAnimationController);
    }

    private void Announce(ClearedWeek week)
    {
        AudioManager2.Instance.PlaySFX("confirmMenu");
        var songs = LevelController.ins!.GetWeekSong(week.Opened[0]);
        var names = string.Join(" - ", songs.Select(song => song.songName));
        txtResult2?.Text = $"<color=#FBEF73>{songs[0].singer.ToUpperInvariant()}</color>\n{names}";
        Show(songs[0].weekId);
        gUnlockWeek?.SetActive(true);
    }

    private void Show(string weekId)
    {
        openedPlace?.Sprite = World.Resources.Load<Sprite>(WeekArt.PictureOf(weekId));
        openedPlace?.Covering();
        if (gUnlockWeek == null || WeekArt.HostOf(weekId) is not { } host)
            return;
        float size = gUnlockWeek.Transform.Rectangle!.Height / HeightOfHost;
        gUnlockWeek.AddVisitor(host, size).At(Anchor.BottomRight, 110, 34);
    }

    private static IEnumerator ShowWayOn(WeekProgressionUI map, ClearedWeek week)
    {
        map.GameObject.SetActive(true);
        yield return Wait.Seconds(2 * Pause);
        map.ScrollToWeek(week.Week, Pause);
        if (LevelController.ins!.IsTryWeek)
            yield break;
        yield return Wait.Seconds(2 * Pause);
        map.Opening = [];
        if (week.Opened.Count > 0)
            map.PlayAnimUnlockNextWeek();
        else
            map.PlayAnimClearWeek(week.Week);
    }
}
