using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Battles;

/// <summary>Remembers which songs were played in battles.</summary>
public static class PlayedBattleSongs
{
    private const string Key = "PLAYED_SONGS";

    /// <summary>The first one may be empty.</summary>
    public static List<string> GetPlayedSongIds() =>
        [.. World.Current.Preferences.GetText(Key).Split(',')];

    public static void MarkPlayed(string songId)
    {
        var played = GetPlayedSongIds();
        if (!played.Contains(songId))
            World.Current.Preferences.SetText(Key, string.Join(',', played.Append(songId)));
    }
}
