/*
 * Match settings that start at normal difficulty; the constructor changes nothing else.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Online;

/// <summary>Nothing was chosen yet.</summary>
public sealed class DefaultMatchSettings : MatchSettings
{
    public DefaultMatchSettings() => difficulty = GameDifficulty.normal;
}
