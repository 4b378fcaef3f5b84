using Lanternfall.Engine.Sound;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Songs;

/// <summary>
/// All that says how a song is played. Whoever lets one be played passes this to
/// <see cref="PresentPlay.Begin(SongStart)"/>; what he does not say is as usual.
/// </summary>
/// <param name="SongId">Empty in the story for the first song of the week.</param>
public sealed record SongStart(GameMode Mode, string SongId = "")
{
    /// <summary>None for what the player has chosen for all songs.</summary>
    public GameDifficulty? Difficulty { get; init; }

    /// <summary>The player sings the opponent's part. In the story and in live events everybody sings his own.</summary>
    public bool IsSwapped { get; init; }

    /// <summary>The song plays itself; nothing is stored.</summary>
    public bool PlaysItself { get; init; }

    /// <summary>The part of the song that is played, in whole seconds; 0 for what the song itself says.</summary>
    public int From { get; init; }

    /// <inheritdoc cref="From"/>
    public int To { get; init; }

    /// <summary>The player chose something for this song alone.</summary>
    public bool IsCustomised { get; init; }

    /// <summary>The player's own music, to play in place of the song's.</summary>
    public AudioClip? OwnMusic { get; init; }

    /// <summary>The same in two tracks. Nothing follows such a song.</summary>
    public (AudioClip Music, AudioClip Voice)? OwnTracks { get; init; }

    /// <summary>The way in which a challenge is played.</summary>
    public GameMode Challenge { get; init; }

    /// <summary>With two players on one screen: the lower one has the player's part.</summary>
    public bool IsFirstLower { get; init; } = true;

    /// <summary>Who is tried out, by his place among them.</summary>
    public int Singer { get; init; }

    /// <summary>The song is one that a player shared, and in no list.</summary>
    public CloudSong? Shared { get; init; }

    /// <summary>A week outside the player's progress: it ends with its last song and opens nothing.</summary>
    public bool IsTryWeek { get; init; }

    /// <summary>The run goes on, with its score.</summary>
    public bool GoesOn { get; init; }

    /// <summary>Those that the run has used up before.</summary>
    public int Revivals { get; init; }

    /// <summary>The screen of the menu to which the player comes back; empty for the one that he left.</summary>
    public string BackTo { get; init; } = "";
}
