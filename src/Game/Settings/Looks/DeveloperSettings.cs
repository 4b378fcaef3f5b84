/*
 * Builds a card of tools for testing: a command line, jumps within a running song, switches and
 * addresses for remote data, a restart and the deletion of data. Add puts the parts on the card
 * from top to bottom and binds them to the SettingController or to the running game. It does so
 * once, so the song tools are there only if a game exists at that moment.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Frame.Debugging;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Settings.Looks;

/// <summary>Seen only in debug mode.</summary>
internal static class DeveloperSettings
{
    private const float Room = SettingsScreen.Room;

    /// <summary>
    /// Two of them and the gap of 12 between them fill the width of the card exactly. The grid
    /// below must keep the same gap and number of columns.
    /// </summary>
    private static readonly Vector2 Tool = new((Room - 12) / 2, 46);

    public static void Add(GameObject cards, SettingController settings)
    {
        var card = cards.AddLinesCard();
        AddConsole(card);
        // The tools hold on to this very game through their handlers.
        if (GameStatic.ins?.gameController.OrNone() is { } game)
            AddSongTools(card, settings, game);
        AddCheck("Remote values", settings.ToogleEnableRemoteConfig);
        AddCheck("Remote songs", settings.ToggleEnableRemoteConfig_ENABLE_TO_LOAD_SONG_DATA);
        AddCheck("Remote characters", settings.ToggleEnableRemoteConfig_CHARACTER_CLOUD_URL);
        var songs = card.AddField("Address of the songs", Room);
        // The stored address is filled in before the handler is bound, so that showing it is not
        // taken for an edit. The field for the characters does the same.
        songs.SetSilently(LocalProgressStore.GetDebugSongDataUrl());
        songs.Changed.Bind(settings.OnSongDataUrlChanged);
        var characters = card.AddField("Address of the characters", Room);
        characters.SetSilently(LocalProgressStore.GetDebugCharacterCloudUrl());
        characters.Changed.Bind(settings.OnCharacterCloudUrlChanged);
        card.AddButton("Restart", new(Room, Space.Button), Skin.Paper, Icon.Replay)
            .Clicked.Bind(settings.OnRestartApp);
        card.AddButton("Delete all data", new(Room, Space.Button), Skin.Berry, Icon.Bin)
            .Clicked.Bind(settings.OnClearData);

        // Each box starts ticked, and the action runs on every change without being told the new
        // state.
        void AddCheck(string english, Action toggle) =>
            card.AddSettingLine(Icon.Cloud, english, Room)
                .AddCheckBox(isOn: true)
                .At(Anchor.Right)
                .Changed.Bind(_ => toggle());
    }

    private static void AddConsole(GameObject card)
    {
        // The value is dropped: reading the property is all that is wanted here, before a command
        // can be entered.
        _ = DebugList.Instance;
        var command = card.AddField("Command", Room);
        command.Ended.Bind(line =>
        {
            // An empty line runs nothing. The field is emptied in either case, ready for the next
            // command.
            if (line != "")
                DebugConsole.Run(line);
            command.SetSilently("");
        });
    }

    /// <summary>For the song that waits behind the settings. Their names are not translated.</summary>
    private static void AddSongTools(
        GameObject card,
        SettingController settings,
        GameController game
    )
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
        // The height comes from the rows of the grid, so tools can be added below without changing
        // a size.
        tools.Transform.Rectangle!.FitHeight = true;
        AddTool("Next event", game.DebugSkipToNextEvent);
        AddTool("10 s on", () => game.DebugSkipTime(10));
        AddTool("End of song", game.EndSong);
        AddTool("Game over", game.DebugGameOver);
        AddTool("Swap singers", game.DebugSwapCharacter);
        AddTool("Other singers", game.DebugChangeCharacter);
        AddTool("Free play", game.DebugFreePlayGame);
        AddTool("Notes up", game.DebugNoteUpGame);
        AddTool("Landscape", game.DebugLandscapeGame);
        AddTool("Shooting", game.DebugShootingGame);
        AddTool("Duel", game.DebugTwoBrawlerGame);

        // The name serves both as the name of the object and as the text on the button.
        void AddTool(string name, Action run)
        {
            var button = tools.AddPressable(name, Tool, Skin.Paper);
            button.GameObject.AddLabel(name, new(20, Palette.Ink), Tool.X - 30, 0.5f);
            button.Clicked.Bind(() =>
            {
                // The settings are closed first, so that the tool acts on the song after they have
                // been told to go.
                settings.Close();
                run();
            });
        }
    }
}
