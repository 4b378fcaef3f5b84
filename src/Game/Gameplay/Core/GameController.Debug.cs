using Lanternfall.Game.DeveloperTools;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What developers ask of a song.</summary>
public partial class GameController
{
    private SongShortcuts Shortcuts => new(this);

    /// <inheritdoc cref="SongShortcuts.GoToSong"/>
    public virtual void DebugNextGame(int songIndex) => Shortcuts.GoToSong(songIndex);

    /// <inheritdoc cref="SongShortcuts.ChangeSingers"/>
    public void DebugChangeCharacter() => Shortcuts.ChangeSingers();

    public void DebugSwapCharacter() => Shortcuts.SwapSides();

    public virtual void DebugGameOver() => Shortcuts.Lose();

    public void DebugFreePlayGame() => Shortcuts.PlayAs(GameMode.FreePlay);

    public void DebugNoteUpGame() => Shortcuts.PlayAs(GameMode.FreePlayNoteUp);

    public void DebugLandscapeGame() => Shortcuts.PlayAs(GameMode.FreePlayLandscape);

    public void DebugShootingGame() => Shortcuts.PlayAs(GameMode.FreePlayShottingGame);

    public void DebugTwoBrawlerGame() => Shortcuts.PlayAs(GameMode.TwoBrawler);

    public static void DebugSkipTimeStatic(int seconds) => THIS?.DebugSkipTime(seconds);

    /// <inheritdoc cref="SongShortcuts.Skip"/>
    public void DebugSkipTime(float seconds) => Shortcuts.Skip(seconds);

    /// <inheritdoc cref="SongShortcuts.SkipToNextEvent"/>
    public void DebugSkipToNextEvent() => Shortcuts.SkipToNextEvent();
}
