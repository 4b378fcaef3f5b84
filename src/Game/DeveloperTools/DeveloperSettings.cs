/*
 * Builds the card of developer tools on the settings screen, from top to bottom in the order of
 * the calls. The console field comes first, then the tools for a running song if there is one,
 * then the switches and addresses for remote data, and last restart and deletion. The controls
 * hand their events to SettingController, except for the command field, which goes to
 * DebugConsole.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>Seen only in debug mode.</summary>
internal static class DeveloperSettings
{
    private const float Room = SettingsScreen.Room;

    public static void Add(GameObject cards, SettingController settings)
    {
        var card = cards.AddLinesCard();
        AddConsole(card);
        if (GameStatic.Game is { } game)
            new InGameDebugController(settings, game).Add(card);
        AddCheck("Remote values", settings.ToogleEnableRemoteConfig);
        AddCheck("Remote songs", settings.ToggleEnableRemoteConfig_ENABLE_TO_LOAD_SONG_DATA);
        AddCheck("Remote characters", settings.ToggleEnableRemoteConfig_CHARACTER_CLOUD_URL);
        var songs = card.AddField("Address of the songs", Room);
        // Filled before the handler is bound and without raising a change, so showing the stored
        // address does not count as an edit.
        songs.SetSilently(LocalProgressStore.GetDebugSongDataUrl());
        songs.Changed.Bind(settings.OnSongDataUrlChanged);
        var characters = card.AddField("Address of the characters", Room);
        characters.SetSilently(LocalProgressStore.GetDebugCharacterCloudUrl());
        characters.Changed.Bind(settings.OnCharacterCloudUrlChanged);
        card.AddButton("Restart", new(Room, Space.Button), Skin.Paper, Icon.Replay)
            .Clicked.Bind(settings.OnRestartApp);
        card.AddButton("Delete all data", new(Room, Space.Button), Skin.Berry, Icon.Bin)
            .Clicked.Bind(settings.OnClearData);

        void AddCheck(string english, Action toggle) =>
            card.AddSettingLine(Icon.Cloud, english, Room)
                .AddCheckBox(isOn: true)
                .At(Anchor.Right)
                .Changed.Bind(_ => toggle());
    }

    private static void AddConsole(GameObject card)
    {
        // The value is dropped on purpose: asking for the instance brings the list into being, and
        // its Init registers the commands that the field below runs.
        _ = DebugList.Instance;
        var command = card.AddField("Command", Room);
        command.Ended.Bind(line =>
        {
            if (line != "")
                DebugConsole.Run(line);
            // Emptied after each line, so the next command starts in a clean field.
            command.SetSilently("");
        });
    }
}
