using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Duel;
using Lanternfall.Game.Food;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Shooting;
using Lanternfall.Game.Simulator;
using Lanternfall.Game.TilesHop;

namespace Lanternfall.Game.Songs;

/// <summary>The ways to play. Names and numbers are part of what is stored.</summary>
public enum GameMode
{
    FreePlay = 0,
    StoryMode = 1,
    EventMode = 2,
    Challenge = 3,
    TilesHopFreePlay = 4,
    FreePlayShottingGame = 5,
    CharacterTest = 6,
    FreePlayNoteUp = 7,
    StoryModeNoteUp = 8,
    TwoBrawler = 9,
    Food = 10,
    CharacterTestV2 = 11,
    FreePlayLandscape = 12,
    FreePlayNoteUpLandscape = 13,
    PracticeFreePlay = 14,
    Cloud = 15,
    Online = 16,
}

/// <summary>What a way to play means for a song.</summary>
/// <param name="English">As the menu calls it.</param>
/// <param name="Scene">Plays it.</param>
public sealed record ModeTraits(string English, SceneDefinition Scene)
{
    /// <summary>Plays a challenge of this kind; none where there are none.</summary>
    public SceneDefinition? Challenge { get; init; }

    /// <summary>The screen with its songs, as <see cref="ModeSelectController.OpenSubScreen"/> knows it; empty for none.</summary>
    public string SongScreen { get; init; } = "";

    /// <summary>Takes the way from the menu while it is off; none for what is always there.</summary>
    public RemoteFeatureKey? Switch { get; init; }

    /// <summary>In a rest, the player sees nothing but quiet lanes, so that stages can give him something else to do.</summary>
    public bool HasQuietLanes { get; init; } = true;

    /// <summary>What stages do to the player's health is left out.</summary>
    public bool HasOwnHealth { get; init; }
    public bool HasGhostTaps { get; init; } = true;
    public bool HasLuckyStars { get; init; } = true;

    /// <summary>Its songs have options before they start.</summary>
    public bool HasSongOptions { get; init; }

    /// <summary>Its result recommends other songs.</summary>
    public bool Recommends { get; init; }
}

/// <summary>
/// All ways to play. A new one is a member above, a row here, its scene with a controller that derives from
/// <see cref="GameController"/>, and a line in MenuWays.
/// </summary>
public static class GameModes
{
    private static readonly Dictionary<GameMode, ModeTraits> All = new()
    {
        [GameMode.FreePlay] = Mode("Free play", GameScene.Falling) with
        {
            Challenge = GameScene.Challenge,
            SongScreen = nameof(ModeSelectSubScreen.FreePlay),
            HasSongOptions = true,
            Recommends = true,
        },
        [GameMode.FreePlayNoteUp] = Mode("Notes up", GameScene.Rising) with
        {
            Switch = RemoteFeatureKey.NOTE_UP_MODE,
            Challenge = GameScene.RisingChallenge,
            HasSongOptions = true,
            Recommends = true,
        },
        [GameMode.FreePlayLandscape] = Mode("Landscape", GameScene.Wide) with
        {
            Switch = RemoteFeatureKey.FREE_PLAY_LANDSCAPE_MODE,
            SongScreen = nameof(ModeSelectSubScreen.FreePlayLandscape),
            Recommends = true,
        },
        [GameMode.FreePlayNoteUpLandscape] = Mode("Landscape", GameScene.WideRising),
        [GameMode.PracticeFreePlay] = Mode("Practice", GameScene.Falling) with
        {
            Switch = RemoteFeatureKey.PRACTICE_MODE_ENABLE,
            SongScreen = nameof(ModeSelectSubScreen.PracticeFreePlay),
        },
        [GameMode.StoryMode] = Mode("Story", GameScene.Falling) with
        {
            Challenge = GameScene.Challenge,
        },
        [GameMode.StoryModeNoteUp] = Mode("Notes up", GameScene.Rising) with
        {
            Switch = RemoteFeatureKey.NOTE_UP_MODE,
        },
        [GameMode.EventMode] = Mode("Events", GameScene.Falling),
        [GameMode.Cloud] = Mode("Cloud songs", GameScene.Cloud),

        // Played in the scene of the way that the challenge names.
        [GameMode.Challenge] = Mode("Challenge", GameScene.Challenge) with
        {
            Switch = RemoteFeatureKey.CHALLENGE_MODE,
        },
        [GameMode.Online] = Mode("Battle", LobbyScene.Definition) with { HasQuietLanes = false },
        [GameMode.TwoBrawler] = SideGame("Duel", DuelScene.Definition) with
        {
            Switch = RemoteFeatureKey.TWO_BRAWLER_MODE,
            SongScreen = nameof(ModeSelectSubScreen.TwoBrawler),
        },
        [GameMode.Food] = SideGame("Food", FoodScene.Definition) with
        {
            Switch = RemoteFeatureKey.FOOD_MODE,
        },
        [GameMode.CharacterTest] = SideGame("Character test", SimulatorScene.Definition) with
        {
            Switch = RemoteFeatureKey.CHARACTER_TEST_MODE,
        },
        [GameMode.CharacterTestV2] = SideGame("A cappella", SimulatorSceneV2.Definition) with
        {
            Switch = RemoteFeatureKey.CHARACTER_TEST_MODE2,
            SongScreen = nameof(ModeSelectSubScreen.CharacterTest),
        },
        [GameMode.FreePlayShottingGame] = SideGame("Shooting", ShootingScene.Definition) with
        {
            Switch = RemoteFeatureKey.SHOOTING_GAME_MODE,
            Challenge = ShootingScene.Challenge,
            SongScreen = nameof(ModeSelectSubScreen.FreePlayShotting),
            HasGhostTaps = false,
            Recommends = true,
        },
        [GameMode.TilesHopFreePlay] = SideGame("Hop runner", HopScene.Definition) with
        {
            Switch = RemoteFeatureKey.TILES_HOP_MODE,
            Challenge = HopScene.Challenge,
            HasGhostTaps = false,
            HasLuckyStars = false,
        },
    };

    public static IEnumerable<SceneDefinition> Scenes =>
        All
            .Values.SelectMany(mode => new[] { mode.Scene, mode.Challenge })
            .OfType<SceneDefinition>()
            .Distinct();

    /// <summary>Those with a screen of songs, each with its name.</summary>
    public static IEnumerable<(string Screen, GameMode Mode)> SongScreens =>
        from row in All
        where row.Value.SongScreen.Length > 0
        select (row.Value.SongScreen, row.Key);

    public static ModeTraits Of(GameMode mode) => All[mode];

    public static bool IsOffered(GameMode mode) =>
        Of(mode).Switch is not { } feature || RemoteConfig.IsOn(feature);

    /// <summary>In the player's language.</summary>
    public static string NameOf(GameMode mode) => Of(mode).English.Translated();

    private static ModeTraits Mode(string english, SceneDefinition scene) => new(english, scene);

    /// <summary>Not played on the usual lanes.</summary>
    private static ModeTraits SideGame(string english, SceneDefinition scene) =>
        Mode(english, scene) with
        {
            HasQuietLanes = false,
            HasOwnHealth = true,
        };
}
