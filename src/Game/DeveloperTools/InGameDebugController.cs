/*
 * Adds a grid of tool buttons and a song number field to the developer card, for the game it was
 * built with. Each press first closes the settings and sets the game's clock to normal speed, then
 * runs its action. Most actions go to the game's SongShortcuts; the few that need a wait, a redraw
 * or the number field are methods here.
 */
using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>What developers can do to the song that waits behind the settings. The names are not translated.</summary>
internal sealed class InGameDebugController(SettingController settings, GameController game)
{
    /// <summary>
    /// Half the room after the gap of 12 between two columns: a room of 612 would give 300 each.
    /// The grid's Columns and Spacing must change together with this.
    /// </summary>
    private static readonly Vector2 Tool = new((SettingsScreen.Room - 12) / 2, 46);

    /// <summary>
    /// Null until Add has made it. The button that reads it is bound earlier, which works because
    /// the field is looked up at the press.
    /// </summary>
    private TextField inputFieldNextGameIndex = null!;

    public void Add(GameObject card)
    {
        var tools = new GameObject("tools", card);
        tools.Add(
            new Grid
            {
                Columns = 2,
                CellSize = Tool,
                Spacing = new(12),
            }
        );
        tools.Transform.Rectangle!.FitHeight = true;
        AddTool("Next event", game.Shortcuts.SkipToNextEvent);
        AddTool("10 s on", () => game.Shortcuts.Skip(10));
        // Run as a routine because it has to wait: the press comes while the song may still be
        // paused.
        AddTool("End of song", () => game.StartRoutine(DebugEndGame()));
        AddTool("Game over", game.DebugGameOver);
        AddTool("Swap singers", DebugSwapCharacter);
        AddTool("Other singers", game.Shortcuts.ChangeSingers);
        AddTool("Free play", () => game.Shortcuts.PlayAs(GameMode.FreePlay));
        AddTool("Notes up", () => game.Shortcuts.PlayAs(GameMode.FreePlayNoteUp));
        AddTool("Landscape", () => game.Shortcuts.PlayAs(GameMode.FreePlayLandscape));
        AddTool("Shooting", () => game.Shortcuts.PlayAs(GameMode.FreePlayShottingGame));
        AddTool("Duel", () => game.Shortcuts.PlayAs(GameMode.TwoBrawler));
        AddTool("Song by number", DebugNextGame);
        inputFieldNextGameIndex = card.AddField("Number of the song", SettingsScreen.Room);
        inputFieldNextGameIndex.kind = TextKind.WholeNumber;

        void AddTool(string name, Action run)
        {
            var button = tools.AddPressable(name, Tool, Skin.Paper);
            button.GameObject.AddLabel(name, new(20, Palette.Ink), Tool.X - 30, 0.5f);
            button.Clicked.Bind(() =>
            {
                settings.Close();
                // Ways into other songs take game time, which stands still while this one is paused.
                game.Clock.TimeScale = 1;
                run();
            });
        }
    }

    /// <summary>A paused song ends as soon as it goes on.</summary>
    private IEnumerator DebugEndGame()
    {
        yield return Wait.Until(game.isPlaying);
        game.EndSong();
    }

    /// <summary>Their pictures on the health bar change places too.</summary>
    private void DebugSwapCharacter()
    {
        // The sides must have changed before the bar is updated, or it would be drawn from the old
        // ones.
        game.Shortcuts.SwapSides();
        game.healthBar?.UpdateBar(true);
    }

    private void DebugNextGame()
    {
        var number = inputFieldNextGameIndex.Value;
        // A blank text, or a number too large for an int such as 3000000000, does nothing.
        if (int.TryParse(number, CultureInfo.InvariantCulture, out int index))
            game.DebugNextGame(index);
    }
}
