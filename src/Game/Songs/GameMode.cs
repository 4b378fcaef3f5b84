using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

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
public sealed record ModeTraits(string English, string Scene)
{
    /// <summary>Plays a challenge of this kind; empty where there are none.</summary>
    public string ChallengeScene { get; init; } = "";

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
/// All ways to play. A new one is a member above, a row here, its scene with a controller that derives from GameController, and
/// a line in MenuWays.
/// </summary>
public static class GameModes
{
    private static readonly Dictionary<GameMode, ModeTraits> All = new()
    {
        [GameMode.FreePlay] = Mode("Free play", SceneController.SCENE_GAME) with
        {
            ChallengeScene = SceneController.SCENE_GAME_CHALLENGE,
            HasSongOptions = true,
            Recommends = true,
        },
        [GameMode.FreePlayNoteUp] = Mode("Notes up", SceneController.SCENE_GAME_NOTE_UP) with
        {
            ChallengeScene = SceneController.SCENE_GAME_CHALLENGE_NOTE_UP,
            HasSongOptions = true,
            Recommends = true,
        },
        [GameMode.FreePlayLandscape] = Mode("Landscape", SceneController.SCENE_GAME_LANDSCAPE) with
        {
            Recommends = true,
        },
        [GameMode.FreePlayNoteUpLandscape] = Mode(
            "Landscape",
            SceneController.SCENE_GAME_NOTE_UP_LANDSCAPE
        ),
        [GameMode.PracticeFreePlay] = Mode("Practice", SceneController.SCENE_GAME),
        [GameMode.StoryMode] = Mode("Story", SceneController.SCENE_GAME) with
        {
            ChallengeScene = SceneController.SCENE_GAME_CHALLENGE,
        },
        [GameMode.StoryModeNoteUp] = Mode("Notes up", SceneController.SCENE_GAME_NOTE_UP),
        [GameMode.EventMode] = Mode("Events", SceneController.SCENE_GAME),
        [GameMode.Cloud] = Mode("Cloud songs", SceneController.SCENE_CLOUD_GAME),

        // Its scene is that of the way in which the challenge is played.
        [GameMode.Challenge] = Mode("Challenge", SceneController.SCENE_GAME_CHALLENGE),
        [GameMode.Online] = Mode("Battle", SceneController.SCENE_BATTLE) with
        {
            HasQuietLanes = false,
        },
        [GameMode.TwoBrawler] = SideGame("Duel", SceneController.SCENE_GAME_TWO_BRAWLER),
        [GameMode.Food] = SideGame("Food", SceneController.SCENE_GAME + GameMode.Food),
        [GameMode.CharacterTest] = SideGame(
            "Character test",
            SceneController.SCENE_GAME_CHARACTER_TEST
        ),
        [GameMode.CharacterTestV2] = SideGame(
            "Character test",
            SceneController.SCENE_GAME_CHARACTER_TEST_V2
        ),
        [GameMode.FreePlayShottingGame] = SideGame(
            "Shooting",
            SceneController.SCENE_GAME_SHOTTING_GAME
        ) with
        {
            ChallengeScene = SceneController.SCENE_GAME_CHALLENGE_SHOOTING_GAME,
            HasGhostTaps = false,
            Recommends = true,
        },
        [GameMode.TilesHopFreePlay] = SideGame(
            "Hop runner",
            SceneController.SCENE_GAME_TILES_HOP
        ) with
        {
            ChallengeScene = SceneController.SCENE_GAME_CHALLENGE_TILES_HOP,
            HasGhostTaps = false,
            HasLuckyStars = false,
        },
    };

    public static ModeTraits Of(GameMode mode) => All[mode];

    /// <summary>In the player's language.</summary>
    public static string NameOf(GameMode mode) => Of(mode).English.Translated();

    private static ModeTraits Mode(string english, string scene) => new(english, scene);

    /// <summary>Not played on the usual lanes.</summary>
    private static ModeTraits SideGame(string english, string scene) =>
        Mode(english, scene) with
        {
            HasQuietLanes = false,
            HasOwnHealth = true,
        };
}
