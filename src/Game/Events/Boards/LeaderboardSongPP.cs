using System.Globalization;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>
/// A song among those that brought a player the most performance points. Its id is the key under which it was posted, as in
/// "song_difficulty_most_speed", with "+" for each "_" of the song's own id.
/// </summary>
public sealed class LeaderboardSongPP : GamePlayer
{
    public float score;
    public int index;

    /// <summary>The song's id.</summary>
    public override string PlayerId => Part(0).Replace('+', '_');

    public int GameDifficult => NumberAt(1);

    /// <summary>The most points that the song can bring.</summary>
    public int MaxScore => NumberAt(2);

    /// <summary>Some devices write a comma.</summary>
    public string Speed => Part(3) is { Length: > 0 } speed ? speed.Replace(',', '.') : "1";

    private string Part(int place) => playerId.Split('_').ElementAtOrDefault(place) ?? "";

    private int NumberAt(int place) =>
        int.TryParse(Part(place), CultureInfo.InvariantCulture, out int number) ? number : 0;
}
