using System.Collections.Immutable;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Songs;

/// <summary>Where lists find the pictures of songs.</summary>
internal static class SongPictures
{
    private static readonly ImmutableArray<string> Ratings =
    [
        "",
        "bad",
        "good",
        "great",
        "excellent",
        "perfect",
        "perfect-gold",
    ];

    /// <summary>
    /// A song without a cover shows whom one sings against. One that a player shared has that of the song whose stage it is
    /// played on.
    /// </summary>
    public static Sprite? CoverOf(Song song) =>
        FindCover(song.id)
        ?? song.opCharacterIcon
        ?? FindCover(
            LevelController.ins is { Play.Mode: GameMode.Cloud } level ? level.SharedSong.Stage : ""
        );

    private static Sprite? FindCover(string songId) =>
        songId == "" ? null : World.Current.Resources.Load<Sprite>("pictures/covers#" + songId);

    /// <param name="rating">The number of a <see cref="Rating"/>; none for no rating.</param>
    public static Sprite? RatingOf(int rating) =>
        rating > 0 && rating < Ratings.Length
            ? World.Current.Resources.Load<Sprite>("pictures/badges#" + Ratings[rating])
            : null;
}
