using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>Triggers itself at the start of a song of certain difficulties.</summary>
public sealed class DifficultyTrigger : LogicTrigger
{
    public List<GameDifficulty> difficultyLevels = [];

    protected override void OnFirstFrame()
    {
        if (PresentPlay.ins is { } play && difficultyLevels.Contains(play.Difficulty))
            Trigger();
    }
}
