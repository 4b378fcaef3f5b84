using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Town;

/// <summary>What a screen is about, for the stage beside it.</summary>
/// <param name="Song">Whose stage it is; none for a place that no song has.</param>
internal readonly record struct StageTopic(Song? Song)
{
    public const string Square = "maps/square";

    /// <summary>Where no song says so.</summary>
    public string Place { get; init; } = Square;

    /// <summary>How the song has just ended there, if it has.</summary>
    public Outcome? End { get; init; }

    /// <summary>Whichever part the player has sung there, he stood in his usual place.</summary>
    public bool KeepsPlaces { get; init; }

    /// <summary>A stage that the screen has itself, and that is seen beside it too.</summary>
    public LiveStage? Own { get; init; }

    /// <summary>The place of the song that is over, with those who sang it.</summary>
    public static StageTopic OfLastSong(Outcome? end)
    {
        var level = LevelController.ins;
        var chosen = end == null ? null : DataTransaction.Instance.otherStage;
        return level is { Play.Mode: GameMode.Cloud, SharedSong.Stage: { Length: > 0 } place }
            ? new(null) { Place = "maps/" + place, End = end }
            : new(chosen ?? level?.Play.Song) { End = end };
    }

    /// <inheritdoc cref="OfLastSong(Outcome?)"/>
    public static StageTopic OfLastSong() =>
        OfLastSong(
            DataTransaction.Instance switch
            {
                // It begins anew, or goes on in a window of another shape.
                { matchRecorder: var sung }
                    when GameStatic.Game is { } song && song.PlayRecord != sung => null,
                // Nobody has lost any more: the beaten one cheers too.
                { clearedWeek.IsCelebrated: true } => Outcome.Draw,
                var last when !last.IsWin() => Outcome.Loss,
                _ => HasBeaten ? Outcome.Win : Outcome.Draw,
            }
        );

    private static bool HasBeaten => PresentPlay.ins is not { } play || play.Traits.HasBeaten;
}
