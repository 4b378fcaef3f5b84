using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Food;

/// <summary>Tells how much was eaten in a run, and how well its songs were sung.</summary>
public sealed class FoodGameResultPopup : GameResultPopup
{
    /// <summary>What the most dishes of a run are kept under, and the best score.</summary>
    public const string DiskKey = "disk";
    private const string ScoreKey = "mode-story";

    public override void ShowButtons()
    {
        btnReplay?.SetActive(true);
        btnHome?.SetActive(true);
    }

    protected override IEnumerator ShowResultLines()
    {
        int eaten = DataTransaction.Instance.totalDisk;
        int most = Math.Max(eaten, LocalProgressStore.GetHighScore(GameMode.Food, DiskKey));
        LocalProgressStore.SetHighScoreIfHigher(GameMode.Food, DiskKey, most);
        int score = LevelController.ins!.Score.Total;
        int best = Math.Max(score, LocalProgressStore.GetHighScore(GameMode.Food, ScoreKey));
        Func<string>[] lines =
        [
            () => WriteBill("\nDisk:{0} - <color=#FBEF73>Best : {1}</color>", Plain(eaten), most),
            () =>
                WriteBill(
                    "\nScore:{0} - <color=#FBEF73>High score: {1}</color>",
                    TextFormatUtil.FormatThousands(score),
                    best
                ),
        ];
        txtResult!.Text = "";
        yield return Wait.Seconds(1);
        for (int told = 1; told <= lines.Length; told++)
        {
            AudioManager2.Instance.PlaySFX("confirmMenu");
            int count = told;
            txtResult.Say(() => string.Concat(lines.Take(count).Select(line => line())));
            yield return Wait.Seconds(1);
        }
        isResultShown = true;
    }

    private static string Plain(int number) => number.ToString(CultureInfo.InvariantCulture);

    private static string WriteBill(string english, string number, int best) =>
        string.Format(english.Translated(), number, TextFormatUtil.FormatThousands(best));
}
