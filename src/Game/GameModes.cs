/*
 * Holds one row of traits for each game mode and answers the rest of the game's questions from
 * that table, so that no caller needs a switch over modes. Rows begin with Free, Led or SideGame,
 * which set what a family of modes has in common, and a with expression then changes single
 * traits. Scenes and HasBannerReward go through all rows by way of ScenesOf, while FindByScreen
 * uses Where, and IsOffered and NameOf look up one row with Of. The table is filled once and not
 * changed afterwards, so its rows keep the order in which they are written.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Duel;
using Lanternfall.Game.Food;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Shooting;
using Lanternfall.Game.Simulator;
using Lanternfall.Game.Songs;
using Lanternfall.Game.TilesHop;

namespace Lanternfall.Game;

/// <summary>
/// All ways to play. A new one is a <see cref="GameMode"/> and a row here, and its scene, if it needs one: with a controller
/// that derives from <see cref="GameController"/>.
/// </summary>
public static class GameModes
{
    /// <summary>The menu shows them in this order: the first four on its tiles.</summary>
    private static readonly Dictionary<GameMode, ModeTraits> All = new()
    {
        [GameMode.FreePlay] = Free("Free play", GameScene.Falling) with
        {
            Screen = nameof(ModeSelectSubScreen.FreePlay),
            Rising = GameMode.FreePlayNoteUp,
            Challenge = GameScene.Challenge,
            HasSongOptions = true,
            IsRanked = true,
            LeadsToPractice = true,
            Recommends = true,
        },
        [GameMode.FreePlayNoteUp] = Free("Notes up", GameScene.Rising) with
        {
            Switch = RemoteFeatureKey.NOTE_UP_MODE,
            Takes = song => song.CanRise,
            Challenge = GameScene.RisingChallenge,
            HasSongOptions = true,
            Recommends = true,
        },
        [GameMode.StoryMode] = Led("Story", GameScene.Falling) with
        {
            Screen = nameof(ModeSelectSubScreen.StoryMode),
            Takes = song => !song.isFreePlayOnly,
            StoryOf = GameMode.FreePlay,
            Challenge = GameScene.Challenge,
            IsRanked = true,
            LeadsToPractice = true,
        },

        // Played in the scene of the way that the challenge names.
        [GameMode.Challenge] = Led("Challenge", GameScene.Challenge) with
        {
            Sign = (Icon.Cup, Skin.Gold),
            Switch = RemoteFeatureKey.CHALLENGE_MODE,
            Locker = () => new ChallengeModeLocker(),
            Screen = nameof(ModeSelectSubScreen.Challenge),
            BuildScreen = ChallengesScreen.Build,
        },
        [GameMode.StoryModeNoteUp] = Led("Notes up", GameScene.Rising) with
        {
            Sign = (Icon.Rise, Skin.Sky),
            Switch = RemoteFeatureKey.NOTE_UP_MODE,
            Locker = () => new NodeUpModeLocker(),
            Go = menu => menu.OnClickStoryModeNoteUp(),
            Screen = nameof(ModeSelectSubScreen.StoryModeNoteUp),
            Takes = song => song.CanRise,
            StoryOf = GameMode.FreePlayNoteUp,
        },
        [GameMode.TwoBrawler] = SideGame("Duel", DuelScene.Definition) with
        {
            Sign = (Icon.Friends, Skin.Berry),
            Switch = RemoteFeatureKey.TWO_BRAWLER_MODE,
            Locker = () => new TwoBrawlerModeLocker(),
            Screen = nameof(ModeSelectSubScreen.TwoBrawler),
            Entry = templates => templates.AddSideGameRow(new TwoBrawlerSongUI()),
            HasBannerReward = false,
        },
        [GameMode.PracticeFreePlay] = Free("Practice", GameScene.Falling) with
        {
            Sign = (Icon.Target, Skin.Leaf),
            Switch = RemoteFeatureKey.PRACTICE_MODE_ENABLE,
            Screen = nameof(ModeSelectSubScreen.PracticeFreePlay),
            Entry = templates => templates.AddPracticeRow(),
            WayOn = WayOn.Always,
        },
        [GameMode.FreePlayShottingGame] = SideGame("Shooting", ShootingScene.Definition) with
        {
            Sign = (Icon.Blaster, Skin.Berry),
            Switch = RemoteFeatureKey.SHOOTING_GAME_MODE,
            Locker = () => new ShottingGameModeLocker(),
            Screen = nameof(ModeSelectSubScreen.FreePlayShotting),
            ReportedAs = "Shotting",
            Entry = templates => templates.AddSideGameRow(new ShottingGameSongUI(), hasSides: true),
            Challenge = ShootingScene.Challenge,
            HasBeaten = false,
            HasGhostTaps = false,
            Recommends = true,
        },
        [GameMode.Food] = SideGame("Food", FoodScene.Definition) with
        {
            Sign = (Icon.Cake, Skin.Berry),
            Switch = RemoteFeatureKey.FOOD_MODE,
            Go = menu => menu.OnClickFoodMode(),
            SellsSongs = false,
            HasBannerReward = false,
        },
        [GameMode.TilesHopFreePlay] = SideGame("Hop runner", HopScene.Definition) with
        {
            Sign = (Icon.Drum, Skin.Gold),
            Switch = RemoteFeatureKey.TILES_HOP_MODE,
            Locker = () => new TilesHopModeLocker(),
            Screen = nameof(ModeSelectSubScreen.TilesHopFreePlay),
            BuildScreen = HopSongsScreen.Build,
            Challenge = HopScene.Challenge,
            HasGhostTaps = false,
            HasLuckyStars = false,
        },
        [GameMode.FreePlayLandscape] = Free("Landscape", GameScene.Wide) with
        {
            Sign = (Icon.Display, Skin.Sky),
            Switch = RemoteFeatureKey.FREE_PLAY_LANDSCAPE_MODE,
            Screen = nameof(ModeSelectSubScreen.FreePlayLandscape),
            Entry = templates => templates.AddLandscapeRow(),
            Rising = GameMode.FreePlayNoteUpLandscape,
            HasSongOptions = true,
            Recommends = true,
        },
        [GameMode.FreePlayNoteUpLandscape] = Free("Landscape", GameScene.WideRising) with
        {
            HasSongOptions = true,
        },
        [GameMode.CharacterTest] = SideGame("Character test", SimulatorScene.Definition) with
        {
            Sign = (Icon.Character, Skin.Violet),
            Switch = RemoteFeatureKey.CHARACTER_TEST_MODE,
            Locker = () => new CharacterTestModeLocker(),
            Go = menu => menu.OnClickCharacterTest(),
            SellsSongs = false,
            // Melodies for one voice are written once, for everybody.
            Difficulty = GameDifficulty.normal,
            HasHelp = false,
            WayOn = WayOn.Never,
        },
        [GameMode.CharacterTestV2] = SideGame("A cappella", SimulatorSceneV2.Definition) with
        {
            Sign = (Icon.Mic, Skin.Leaf),
            Switch = RemoteFeatureKey.CHARACTER_TEST_MODE2,
            Locker = () => new ACappellaModeLocker(),
            Screen = nameof(ModeSelectSubScreen.CharacterTest),
            ReportedAs = "Character test V2",
            Entry = templates => templates.AddSideGameRow(new CharacterTestSongUIV2()),
            Difficulty = GameDifficulty.hard,
            HasHelp = false,
            WayOn = WayOn.Never,
        },
        [GameMode.EventMode] = Led("Events", GameScene.Falling),
        [GameMode.Cloud] = Led("Cloud songs", GameScene.Cloud) with
        {
            HasBannerReward = false,
            WayOn = WayOn.Never,
        },
        [GameMode.Online] = Led("Battle", LobbyScene.Definition) with
        {
            HasQuietLanes = false,
            HasBannerReward = false,
        },
    };

    /// <summary>
    /// Every scene that a row names, as its own or for its challenge, without repeats. Several rows
    /// share one: free play, story, practice and events all name GameScene.Falling, and
    /// GameScene.Challenge is both the scene of the challenge mode and the challenge of free play
    /// and story. Distinct keeps GameStart.Begin from defining such a scene once per row. The table
    /// is walked anew with each enumeration.
    /// </summary>
    public static IEnumerable<SceneDefinition> Scenes => All.Values.SelectMany(ScenesOf).Distinct();

    /// <summary>
    /// Modes whose traits pass the test, in the order of the table. The test sees only the traits
    /// and not the mode itself, and switched-off modes are included unless the caller also asks
    /// IsOffered. Asking for rows whose Switch is NOTE_UP_MODE gives FreePlayNoteUp first and
    /// StoryModeNoteUp second. Nothing is tested until the result is enumerated, so a caller that
    /// stops early leaves the later rows untested.
    /// </summary>
    public static IEnumerable<GameMode> Where(Predicate<ModeTraits> isWanted) =>
        from row in All
        where isWanted(row.Value)
        select row.Key;

    /// <summary>
    /// The row of a mode. A mode without one throws a KeyNotFoundException, and IsOffered and
    /// NameOf throw with it because they read the row here. A new GameMode value therefore needs
    /// its row before anything asks about it; there are no default traits to fall back on.
    /// </summary>
    public static ModeTraits Of(GameMode mode) => All[mode];

    /// <summary>None for screens without songs.</summary>
    public static GameMode? FindByScreen(string screen)
    {
        // The first match in the order of the table wins. An empty screen name matches nothing,
        // whatever the rows hold. The loop is there to tell "none" apart from a mode:
        // FirstOrDefault on a plain enum would answer with the enum's zero value. Go by the row
        // and not by similar names: the screen CharacterTest leads to CharacterTestV2, since the
        // row of CharacterTest names no screen.
        foreach (var mode in Where(mode => mode.Screen == screen && screen.Length > 0))
            return mode;
        // Reached when no row names the screen or the name is empty. Callers have to treat this as
        // an ordinary answer and not pass it on to Of, which needs a mode.
        return null;
    }

    /// <summary>Whether a scene plays songs during which a tapped banner rewards the player.</summary>
    public static bool HasBannerReward(string scene) =>
        All.Values.Any(mode =>
            mode.HasBannerReward && ScenesOf(mode).Any(one => one.Name == scene)
        );

    /// <summary>
    /// A row without a Switch, such as free play or story, is offered without asking the remote
    /// configuration. Otherwise the feature's remote value decides, so two rows with the same
    /// Switch come and go together. Locker is not looked at here: a mode can be offered and still
    /// have a locker of its own.
    /// </summary>
    public static bool IsOffered(GameMode mode) =>
        Of(mode).Switch is not { } feature || RemoteConfig.IsOn(feature);

    /// <summary>In the player's language.</summary>
    public static string NameOf(GameMode mode) => Of(mode).English.Translated();

    /// <summary>
    /// The scene of a mode, followed by the one for its challenge where the row names it: Food
    /// gives one scene, FreePlayShottingGame gives two. Scenes and HasBannerReward both rely on
    /// this, so a challenge scene gets defined and counts for banner rewards just like the main
    /// one, with no further entry elsewhere.
    /// </summary>
    private static IEnumerable<SceneDefinition> ScenesOf(ModeTraits mode) =>
        mode.Challenge == null ? [mode.Scene] : [mode.Scene, mode.Challenge];

    /// <summary>The player chooses from all songs.</summary>
    private static ModeTraits Free(string english, SceneDefinition scene) => new(english, scene);

    /// <summary>What is played follows from where the player is.</summary>
    private static ModeTraits Led(string english, SceneDefinition scene) =>
        new(english, scene) { SellsSongs = false, WayOn = WayOn.OnlyWayAfterWin };

    /// <summary>Not played on the usual lanes.</summary>
    private static ModeTraits SideGame(string english, SceneDefinition scene) =>
        new(english, scene) { HasQuietLanes = false, HasOwnHealth = true };
}
