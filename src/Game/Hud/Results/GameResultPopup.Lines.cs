using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>Writes the result, line by line. The buttons do not wait for it.</summary>
public partial class GameResultPopup
{
    private const float LineTime = 0.535f;
    private const int ScoreDigits = 10;
    private const int WorstTopPercent = 90;

    /// <summary>Nobody asks for more of a song of which less was hit.</summary>
    private const int WeakPercent = 50;

    private const string Performance =
        "TOTAL NOTES  {7}\n"
        + "<color=#53A562>SUPER!            {0}</color> \n"
        + "<color=#5DBAE7>GOOD!            {1}</color> \n"
        + "<color=#E3BD54>BAD               {2}</color> \n"
        + "<color=#CA4B44>POOR              {3}</color> \n"
        + "<color=#8B4BBB>MISSED          {4}</color> \n"
        + "ACCURACY:    {5}% \n"
        + "RATING:         {6}";
    private const string TopPlayers = "\n<color=#4BCEFF>Top {0}% player</color>";

    public Label? txtResult;

    /// <summary>Of the whole run: in the story, of all its songs so far.</summary>
    public Label? txtScore;

    /// <summary>Of the song alone, where that is less than the run.</summary>
    public Label? txtSongScore;
    public Label? txtSongBest;
    public GameObject? gNewSongBest;
    public Label? txtSongName;

    /// <summary>Victory or defeat.</summary>
    public Label? gameResultText;
    public GameObject? gNewHighScore;
    public CoinRewardInfo? coinRewardInfo;
    public CurrencyAnimationController? currencyAnimationController;

    private int writtenLines;

    /// <summary>All is written; it is not written again.</summary>
    internal bool isResultShown;

    protected override void OnEnabled()
    {
        if (isResultShown)
            return;
        currencyAnimationController?.WithholdCoins(Last.coinBonus + (Last.clearedWeek?.Coins ?? 0));
        StartRoutine(ShowResultLines());
    }

    protected virtual IEnumerator ShowResultLines()
    {
        yield return Wait.FixedStep;
        ShowHeading();
        ShowCoins();
        if (txtResult == null)
            yield break;
        int lines = WriteLines().Count();
        for (writtenLines = 0; writtenLines <= lines; writtenLines++)
        {
            txtResult.Say(() => string.Concat(WriteLines().Take(writtenLines)));
            yield return Wait.Seconds(LineTime);
        }
        yield return RecommendSongs();
        yield return Wait.Seconds(LineTime);
        isResultShown = true;
    }

    private void ShowHeading()
    {
        bool isWin = Last.IsWin();
        int score = Level.Score.Total;
        bool isWeak = isWin && Last.ClearPercent() < WeakPercent;
        gameResultText?.Say(() =>
            isWin
                ? $"<color=#FBEF73>{(isWeak ? "Made it!" : "VICTORY").Translated()}</color>"
                : $"<color=#FF1300>{"LOSE".Translated()}</color>"
        );
        // Practice brings no points. Zeros would look as if those of the song were lost.
        txtScore?.Say(() =>
            Level.Play.IsPractice
                ? GameModes.NameOf(GameMode.PracticeFreePlay)
                : Pad(score, isLoud: txtSongScore == null)
        );
        if (Level.Play.Song is not { } song)
            return;
        txtSongName?.Text =
            song.singer.Length > 0 ? $"{song.singer} - {Level.Play.Title}" : Level.Play.Title;
        gNewHighScore?.SetActive(
            score > 0 && score >= Level.Score.GetBest(score, song.id) && !Last.hasCustomSong
        );
        ShowOwnScore();
    }

    /// <summary>What the song list knows it by.</summary>
    private void ShowOwnScore()
    {
        bool isCounted = !Level.Play.IsPractice && !Level.Play.Start.PlaysItself;
        int best = isCounted ? Level.Score.BestOfSong : 0;
        txtSongScore?.Text = Pad(Last.songScore, isLoud: true);
        txtSongBest?.GameObject.SetActive(best > 0);
        txtSongBest?.Say(() => $"{NameBest()} {TextFormatUtil.FormatThousands(best)}");
        gNewSongBest?.SetActive(best > 0 && Last.songScore >= best && !Last.hasCustomSong);
    }

    /// <summary>An event knows only the scores that were sung for it.</summary>
    private static string NameBest() =>
        Level.eventService.FindEvent(Level.Play.EventId) is { } live
            ? $"{live.eventName.Translated()} - {"Best".Translated()}"
            : "Best".Translated();

    /// <summary>The zeros before a loud number are small.</summary>
    private static string Pad(int score, bool isLoud)
    {
        var digits = score.ToString(CultureInfo.InvariantCulture);
        var zeros = new string('0', Math.Max(0, ScoreDigits - digits.Length));
        return $"<size={(isLoud ? 45 : 100)}%><color=#E3CDB8>{zeros}</color></size>{digits}";
    }

    /// <summary>The coins fly as soon as the panel is there.</summary>
    private void ShowCoins()
    {
        coinRewardInfo?.Pay(Last.coinBonus, currencyAnimationController);
        coinRewardInfo?.SetItemRewardInfo(Last.listGachaItemRewards);
    }

    private IEnumerable<string> WriteLines()
    {
        bool isPractice = Level.Play.IsPractice;
        if (isPractice)
            yield return "PRACTICE MODE".Translated() + "\n";
        else if (Level.Play.Start.PlaysItself)
            yield return "BOT PLAY".Translated() + "\n";
        var lines = WritePerformance().Split('\n');
        for (int i = 0; i < lines.Length; i++)
            yield return i < lines.Length - 1 ? lines[i] + "\n" : lines[i];
        if (PPRankingService.IsEnabled)
            yield return $"\n<color=#2E9E6B>PP: {Last.playerPP}</color>";
        // Nobody is among the best for a part of a song.
        bool isCompared = !isPractice && !Level.Play.Start.PlaysItself && !Last.hasCustomSong;
        if (isCompared && Last.topPercent <= WorstTopPercent)
            yield return string.Format(TopPlayers.Translated(), Last.topPercent);
    }

    private static string WritePerformance() =>
        string.Format(
            CultureInfo.CurrentCulture,
            Performance.Translated(),
            Last.Tally.Perfect,
            Last.Tally.Good,
            Last.Tally.Cool,
            Last.Tally.Bad,
            Last.Tally.Miss,
            Last.gameAccuracy,
            Last.ratingFC,
            Last.TotalNote()
        );
}
