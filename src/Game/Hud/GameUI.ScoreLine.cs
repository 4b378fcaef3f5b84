/*
 * Builds the small text line from the running song's tally and the level's total. UpdateScoreInfo
 * picks one of three formats by how the song is played, and WriteScore fills it from one fixed
 * list of values, of which each format uses what it needs.
 */
using System.Globalization;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Hud;

/// <summary>Tells song, score and how well it goes, in small. The large score is a <see cref="NumberSign"/>.</summary>
public partial class GameUI
{
    /// <summary>
    /// Leaves out 0 to 2 and 7, so score, misses, accuracy and rating stay untold. The numbers
    /// follow the argument order in WriteScore.
    /// </summary>
    private const string BotPlay = "BOT PLAY\n{3} | {4} | Speed:x{5:0.#}";
    private const string Practice = "PRACTICE MODE\n{3} | {4} | Speed:x{5:0.#}";
    private const string Usual =
        "{3} | {4} | Speed:x{5:0.#}{6}Score:{0} | Misses:{1} | Accuracy:{2}% | Rating:{7}";

    internal static bool TellsAllInOneLine => PresentPlay.ins?.Mode == GameMode.FreePlayLandscape;

    private static string PlaysItself => $"<color=#7BE3A6>{"AUTO PLAY".Translated()}</color>\n";

    /// <summary>Shows score, misses and accuracy as they are now.</summary>
    public virtual void UpdateScoreInfo()
    {
        if (textInfo == null || Game is not { } game || LevelController.ins is not { } level)
            return;
        fcRatingIconController?.UpdateFCRatingIcon(game.Score.Tally.Rating);
        bool isUsual = !level.Play.Start.PlaysItself && !level.Play.IsPractice;
        bool playsItself = isUsual && AutoPlaySkill.TRIGGERED_AUTO_PLAY;
        // The prefix is decided before this, while the format and the numbers are worked out
        // whenever Say calls the function.
        textInfo.Say(() =>
            (playsItself ? PlaysItself : "")
            + WriteScore(ChooseFormat(level).Translated(), game, level)
        );
    }

    /// <summary>
    /// A song that plays itself is told as such even in practice.
    /// </summary>
    private static string ChooseFormat(LevelController level) =>
        level.Play.Start.PlaysItself ? BotPlay
        : level.Play.IsPractice ? Practice
        : Usual;

    private protected static string WriteScore(
        string format,
        GameController game,
        LevelController level
    )
    {
        var song = level.Play.Song;
        // A missing song leaves the singer's place blank.
        return string.Format(
            CultureInfo.CurrentCulture,
            format,
            TextFormatUtil.FormatThousands(level.Score.Total + game.Score.Points),
            game.Score.Tally.Miss,
            game.Score.Tally.Accuracy,
            song?.singer,
            level.Play.Title,
            game.GetSpeedRate(),
            TellsAllInOneLine ? " | " : "\n",
            game.Score.Tally.FullComboRating
        );
    }
}
