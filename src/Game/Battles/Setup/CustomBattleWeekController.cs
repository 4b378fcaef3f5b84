using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>The week of a battle, by its place among the weeks of the song list.</summary>
public sealed class CustomBattleWeekController : CustomBattleSelector
{
    public Label? txtSelectedWeek;
    public required CustomBattleSongController customBattleSongController;

    private int weekIndex = 1;

    /// <summary>As far as the player has come.</summary>
    private static int MaxSelectableWeek =>
        Math.Max(BattleGameConfiguration.Instance.Player.playerTrophy?.MaxWeek ?? 1, 1);

    private static LevelController Level => LevelController.ins!;

    /// <param name="week">Its number; 0 stands for 1.</param>
    /// <param name="hideNumber">It is left to chance.</param>
    public void ChangeWeek(int week, bool hideNumber)
    {
        int wanted = week == 0 ? 1 : week;
        int index = Level.Songs.GetWeekPlace(wanted);
        if (index < 0 || index >= Level.Songs.WeekNumbers.Count)
        {
            DebugLog.LogWarning(
                $"Invalid week index {index} for week {wanted}. Using week index 0."
            );
            index = 0;
        }
        Choose(index, hideNumber);
    }

    public void ChangeWeekByWeekIndex(int index) => Choose(index, hideNumber: false);

    public int GetCurrentWeek() => Level.Songs.GetWeekAtPlace(weekIndex);

    /// <summary>Any but the first and the last.</summary>
    public void RandomWeek() =>
        ChangeWeek(World.Random.Next(1, Math.Max(2, Level.Songs.LastWeek)), hideNumber: false);

    public void OnNextWeekButtonClicked() =>
        ChangeWeekByWeekIndex(weekIndex + 1 > MaxSelectableWeek ? 1 : weekIndex + 1);

    public void OnPreviousWeekButtonClicked() =>
        ChangeWeekByWeekIndex(weekIndex - 1 < 1 ? MaxSelectableWeek : weekIndex - 1);

    public void AllowManualChange(bool isAllowed) => ShowArrows(isAllowed);

    private void Choose(int index, bool hideNumber)
    {
        weekIndex = index;
        txtSelectedWeek?.Say(() => hideNumber ? "?" : WeekInfo.Tell(index));
        customBattleSongController.ChangeSongListByWeek(index);
    }
}
