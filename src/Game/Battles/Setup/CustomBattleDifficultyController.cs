/*
 * Keeps the difficulty chosen for a battle and shows it as a label and a picture, with the first
 * frame and both step buttons going through ChangeDifficulty so that these stay in agreement.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>How hard a battle is.</summary>
public sealed class CustomBattleDifficultyController : CustomBattleSelector
{
    private const int Difficulties = 4;

    public Label? txtDifficulty;

    /// <summary>Stands in its place while it is left to chance.</summary>
    public GameObject? unknown;
    public bool hideLabel;

    private GameDifficulty selectedDifficulty;

    /// <summary>
    /// A hidden difficulty is still stored, so GetSelectedDifficulty returns it while the label is
    /// empty and the picture is off.
    /// </summary>
    public void ChangeDifficulty(GameDifficulty difficulty, bool hide)
    {
        DebugLog.Log($"ChangeDifficulty: {(int)difficulty} {hide}");
        (selectedDifficulty, hideLabel) = (difficulty, hide);
        unknown?.SetActive(hide);
        var name = difficulty.ToString().ToUpperInvariant();
        txtDifficulty?.Say(() => hide ? "" : name.Translated());
        var badge = $"pictures/badges#difficulty-{(int)difficulty}";
        ShowPicture(hide ? null : World.Resources.Load<Sprite>(badge));
    }

    public void OnNextDiifficultyButtonClicked() => StepBy(1);

    public void OnPreviousDifficultyButtonClicked() => StepBy(-1);

    public GameDifficulty GetSelectedDifficulty() => selectedDifficulty;

    /// <summary>
    /// Takes the difficulty from the settings, replacing one set earlier, but keeps the hiding as
    /// it was.
    /// </summary>
    protected override void OnFirstFrame() =>
        ChangeDifficulty(BattleGameConfiguration.Instance.Settings.difficulty, hideLabel);

    /// <summary>
    /// Adding the count before the remainder keeps a step back from 0 in range: (0 - 1 + 4) % 4 =
    /// 3. A step also reveals a hidden difficulty.
    /// </summary>
    private void StepBy(int step) =>
        ChangeDifficulty(
            (GameDifficulty)(((int)selectedDifficulty + step + Difficulties) % Difficulties),
            hide: false
        );
}
