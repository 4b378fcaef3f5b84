using Lanternfall.Game.DeveloperTools;

namespace Lanternfall.Game.Gameplay;

/// <summary>What developers ask of a song.</summary>
public partial class GameController
{
    internal SongShortcuts Shortcuts => new(this);

    /// <inheritdoc cref="SongShortcuts.GoToSong"/>
    public virtual void DebugNextGame(int songIndex) => Shortcuts.GoToSong(songIndex);

    public virtual void DebugGameOver() => Shortcuts.Lose();
}
