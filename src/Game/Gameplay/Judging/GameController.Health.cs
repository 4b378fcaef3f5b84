using Lanternfall.Engine;

namespace Lanternfall.Game.Gameplay;

/// <summary>What stages and other ways to play ask of health.</summary>
public partial class GameController
{
    /// <summary>For tests of a whole song: health never goes down.</summary>
    public static bool notDie;

    static GameController() => ProcessState.OnReset(() => notDie = false);

    internal SongHealth Health => field ??= new(this);

    public virtual bool IsUnDying() => Health.IsSafe;
}
