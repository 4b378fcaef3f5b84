using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Songs;

/// <summary>What the current mode means for a song.</summary>
public partial class LevelController
{
    public bool IsStoryMode() => Traits.StoryOf != null;

    public bool IsEventMode() => gameMode == GameMode.EventMode;

    public bool IsPracticeMode() => gameMode == GameMode.PracticeFreePlay;

    /// <summary>The stage lies beside the lanes in every window. In a wide one it does so for other ways to play too.</summary>
    public bool IsPCMode() => Traits.IsLandscape;

    /// <summary>In a chord, no shadows sing.</summary>
    public bool IsIgnnoreSubCharacterInMap => gameMode == GameMode.Food;

    /// <summary>Outside live events, or in those that share the ordinary scores.</summary>
    [Promised]
    public bool IsDefaultEventID => eventId is "" or GameStatic.PREFIX_NOTE_UP;

    /// <summary>The player may put another song's music and chart on the stage.</summary>
    public bool CanCustomMusicSong() => !IsStoryMode() && gameMode != GameMode.Challenge;

    /// <summary>The songs of the story open for free play as they are played.</summary>
    public bool CanUnlockSong() =>
        !IsTryWeek && IsStoryMode() && GameConfig.CAN_UNLOCK_SONG_WHEN_PLAY_STORY_MODE > 0;

    public bool CanShowListSongRecommend() => Traits.Recommends;

    public bool CanShowRecommendAdjustLatencyAudioDialog() =>
        !IsPCMode() && gameMode != GameMode.Food;

    /// <summary>Free play on an upright screen. Songs that are sung on their side have the same options.</summary>
    [Promised]
    public static bool GameModeHasSongOption(GameMode mode) =>
        GameModes.Of(mode) is { HasSongOptions: true, IsLandscape: false };

    public bool HasGhostTappingItem() => GameModes.Of(PlayedMode).HasGhostTaps;

    public bool HasLuckyStarBoostItem() =>
        Traits.HasLuckyStars && RemoteConfig.IsOn(RemoteFeatureKey.LUCKY_STAR_BOOST_ITEM);

    /// <summary>The mode counts health in a way of its own.</summary>
    public bool IsIgnoreHealthChangeFromTool() => GameModes.Of(PlayedMode).HasOwnHealth;

    /// <inheritdoc cref="ModeTraits.HasQuietLanes"/>
    public bool HasQuietLanes => GameModes.Of(PlayedMode).HasQuietLanes;

    private ModeTraits Traits => GameModes.Of(gameMode);

    /// <summary>What a challenge is played like.</summary>
    private GameMode PlayedMode => gameMode == GameMode.Challenge ? gameModeChallenge : gameMode;
}
