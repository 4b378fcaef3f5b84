namespace Lanternfall.Game.Gameplay;

/// <summary>The player's side of a battle.</summary>
internal sealed class PlayerBattleScore(GameController game) : BattleScore
{
    /// <summary>The song goes on in another scene.</summary>
    public void GoOnIn(GameController other) => game = other;

    public override int Score => game.Score.Points;

    public override float Accuracy => TotalPlayedNotes == 0 ? 100 : Hit * 100f / TotalPlayedNotes;

    /// <summary>The combo of the song, which has counted the hit already. Here it only ends.</summary>
    protected override int PerfectStreak
    {
        get => game.Score.Combo;
        set
        {
            if (value == 0)
                game.Score.EndCombo();
        }
    }
}
