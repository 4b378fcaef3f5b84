/*
 * Fills the debug console with commands and holds the handlers that carry them out. Init registers
 * each handler under a short name; DebugConsole later reads the handler's parameters by
 * reflection, splits the typed line to fit them and converts each piece. The parameter names and
 * types here are therefore part of what a developer sees and types. Handlers keep no state of
 * their own: they act on the running game, the stored progress or the preferences.
 * DeveloperSettings asks for the instance before its command field can run a line.
 */
using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>The commands that change the state of the game while it runs.</summary>
public sealed class DebugList : Singleton<DebugList>
{
    private const string TimeFormat = "dd/MM/yyyy HH:mm:ss";

    private static Engine.Storage.Preferences Preferences => Current.Preferences;
    /// <summary>
    /// Looked up at each use, so a handler works on the world that is current when its command
    /// runs, not when it was registered.
    /// </summary>
    private static Engine.Scenes.World Current => Engine.Scenes.World.Current;

    protected override void Init()
    {
        base.Init();
        DebugConsole.Register("kc", "Nobody dies; a number below 0 ends that", NotDie);
        DebugConsole.Register("un", "Unlock Note Up Mode", UnlockNoteUpModeWeek);
        DebugConsole.Register("sc", "Swap Character", SwapCharacter);
        DebugConsole.Register("sg", "Switch Game Play", SwitchGamePlay);
        DebugConsole.Register("us", "Unlock Week in story mode", UnlockStoryMode);
        DebugConsole.Register("ct", "Cheat Trophy", CheatTrophy);
        DebugConsole.Register("cc", "Cheat Coin", CheatCoin);
        DebugConsole.Register("uac", "Unlock all Challenge", UnlockAllChallenge);
        DebugConsole.Register("dct", "Debug Change Time", DebugChangeTime);
        DebugConsole.Register("drt", "Debug Reset Time", GameTimeUtils.ResetDebugTimeOffset);
        DebugConsole.Register("dsc", "Debug Set Player Coin", LocalProgressStore.SetPlayerCoin);
        DebugConsole.Register("dgpp", "Read a stored preference", DebugGetPrefInfo);
        DebugConsole.Register("duac", "Debug Unlock All Character", DebugUnlocks.Unlock);
        DebugConsole.Register("uas", "Unlock all songs of free play, in the menu", UnlockAllSongs);
        DebugConsole.Register("dgvi", "Debug Log Volume Info", DebugLogVolumeInfo);
        DebugConsole.Register("dsp", "Write a stored preference", DebugSetPrefInfo);
        // The parameter's name counts even in a lambda: "ots" without a value answers "ots takes:
        // name".
        DebugConsole.Register(
            "ots",
            "Open a test scene",
            (string name) => Current.Scenes.Load(name)
        );
        // Does nothing while no song is running. "dst 10" goes through the same Skip as the tool
        // for ten seconds, so playing films of the stage are stopped too.
        DebugConsole.Register(
            "dst",
            "Debug Skip Time",
            static (int seconds) => GameStatic.Game?.Shortcuts.Skip(seconds)
        );
    }

    /// <summary>
    /// Zero switches it on as well: "kc 0" and "kc 1" both set the mark, and "kc -1" takes it away.
    /// </summary>
    private static void NotDie(int value) => GameController.notDie = value >= 0;

    private static void UnlockNoteUpModeWeek(int week)
    {
        // Stores the highest week as one number, while the loop marks the single weeks. "un 3"
        // completes and unlocks the weeks numbered 0 to 3; weeks with a negative number are left
        // out. Without a level controller the loop has nothing to go through and only the number
        // is stored.
        LocalStoreHub.Instance.GetPlayerDataStorage().SetNoteUpWeekUnlock(week);
        foreach (var info in LevelController.ins?.Catalogue.Weeks ?? [])
            if (info.week >= 0 && info.week <= week)
            {
                LocalProgressStore.SetWeekComplete(GameMode.StoryModeNoteUp, info.weekId, 1);
                LocalProgressStore.SetWeekUnlock(GameMode.StoryModeNoteUp, info.weekId, 1);
            }
    }

    private static void SwapCharacter()
    {
        // A running song swaps the stage along with the play. Elsewhere, as in a menu, there is no
        // stage to turn, so only the mark of the present play is flipped, if there is one.
        if (GameStatic.Game is { } game)
            game.Shortcuts.SwapSides();
        else if (PresentPlay.ins is { } play)
            play.Swap(!play.IsSwapped);
    }

    /// <summary>
    /// The setting is a number, not a truth value: 1 becomes 0, and anything else becomes 1.
    /// </summary>
    private static void SwitchGamePlay() =>
        GameConfig.Online.USE_ORIGINAL_GAME_PLAY =
            GameConfig.Online.USE_ORIGINAL_GAME_PLAY == 1 ? 0 : 1;

    private static void UnlockStoryMode(int week) =>
        LocalStoreHub.Instance.GetPlayerDataStorage().SetStoryWeekUnlock(week);

    private static void CheatTrophy(int trophies)
    {
        Log.Info("CHEAT TROPHY: " + trophies);
        // The answer comes through the callback, so the player's trophies change only when the
        // server calls TakeTrophies. Without a server the log line is all that happens.
        ApplicationMonoServer.Instance?.Server?.CheatTrophy(
            Player.DefaultPlayerId,
            trophies,
            TakeTrophies
        );
    }

    private static void CheatCoin(int coins)
    {
        Log.Info("CHEAT COIN: " + coins);
        ApplicationMonoServer.Instance?.Server?.CheatCoin(
            new CheatCoinRequest { playerId = Player.DefaultPlayerId, coin = coins },
            TakeTrophies,
            null
        );
    }

    /// <summary>
    /// Shared by both cheats. It replaces the player's whole trophy record with what it is handed,
    /// null included.
    /// </summary>
    private static void TakeTrophies(PlayerTrophy? trophies) =>
        BattleGameConfiguration.Instance.Player.playerTrophy = trophies;

    /// <summary>
    /// Inactive objects are searched too, so a song list that is hidden at the moment is still
    /// found.
    /// </summary>
    private static void UnlockAllSongs() =>
        Current.FindFirst<ListSongController>(includeInactive: true)?.unlockAllSong();

    private static void UnlockAllChallenge() =>
        LocalStoreHub.Instance.GetChallengeStorage().UnlockAllChallenges();

    private static void DebugChangeTime(string time)
    {
        var style = DateTimeStyles.None;
        var culture = CultureInfo.InvariantCulture;
        // The text must match TimeFormat exactly, or the clock stays as it is without a message.
        // The blank between date and time is no trouble: with one parameter the console cuts the
        // line into two pieces at most, so the rest arrives whole.
        if (DateTime.TryParseExact(time, TimeFormat, culture, style, out var wanted))
            GameTimeUtils.SetDebugTimeOffset(wanted);
    }

    private static void DebugGetPrefInfo(string key)
    {
        // The stored type is not known beforehand, so all three are printed and only the fitting
        // line shows the value. A stored whole number 5 gives 5, 0 and an empty text; a missing
        // key gives 0, 0 and an empty text.
        object? stored = Preferences.Find(key);
        Log.Info($"(int){key}={(stored is int whole ? whole : 0)}");
        Log.Info($"(float){key}={(stored is float part ? part : 0)}");
        Log.Info($"(string){key}={stored as string}");
    }

    private static void DebugLogVolumeInfo() =>
        Log.Info("gameVolume = " + SettingController.CurrentVolume);

    private static void DebugSetPrefInfo(string key, string value)
    {
        var culture = CultureInfo.InvariantCulture;
        // The order decides the stored type: "7" becomes a whole number, "7.5" a float and "on" a
        // text. With float first, "7" would be stored as a float, since it parses as both. Type
        // "7.0" to store a whole value as a float.
        if (int.TryParse(value, culture, out int whole))
            Preferences.SetInt(key, whole);
        else if (float.TryParse(value, culture, out float part))
            Preferences.SetFloat(key, part);
        else
            Preferences.SetText(key, value);
    }
}
