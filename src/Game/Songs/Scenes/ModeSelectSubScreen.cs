namespace Lanternfall.Game.Songs;

/// <summary>The screens of the mode selection. Their names are stored.</summary>
public enum ModeSelectSubScreen
{
    StoryMode,
    FreePlay,
    FreePlayLandscape,
    FreePlayShotting,
    TwoBrawler,
    CharacterTest,
    StoryModeNoteUp,
    Challenge,
    PracticeFreePlay,
    character,
    TilesHopFreePlay,
    EventRegular,
    EventFarming,
    EventPPRanking,
}
