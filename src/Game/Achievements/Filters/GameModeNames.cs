/*
 * Gives the translated name of a game mode for use in achievement texts. Related modes share one
 * label, and a mode without an arm of its own falls through to "Free play". A newly added mode
 * therefore shows as "Free play" until it gets an arm here.
 */
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>
/// Labels are not unique, so a name cannot be turned back into its mode: both landscape modes give
/// "Landscape".
/// </summary>
internal static class GameModeNames
{
    /// <summary>In the player's language, as the menu calls it.</summary>
    public static string NameOf(GameMode mode) =>
        mode switch
        {
            GameMode.StoryMode => "Story".Translated(),
            GameMode.EventMode => "Events".Translated(),
            GameMode.Challenge => "Challenge".Translated(),
            GameMode.TilesHopFreePlay => "Hop runner".Translated(),
            GameMode.FreePlayShottingGame => "Shooting".Translated(),
            GameMode.CharacterTest or GameMode.CharacterTestV2 => "Character test".Translated(),
            GameMode.FreePlayNoteUp or GameMode.StoryModeNoteUp => "Notes up".Translated(),
            GameMode.TwoBrawler => "Duel".Translated(),
            GameMode.Food => "Food".Translated(),
            GameMode.FreePlayLandscape => "Landscape".Translated(),
            GameMode.FreePlayNoteUpLandscape => "Landscape".Translated(),
            GameMode.PracticeFreePlay => "Practice".Translated(),
            GameMode.Cloud => "Cloud songs".Translated(),
            GameMode.Online => "Battle".Translated(),
            _ => "Free play".Translated(),
        };
}
