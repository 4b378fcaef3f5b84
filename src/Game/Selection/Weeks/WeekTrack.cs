/*
 * Fills one row of a week's song list from the song and the player's stored results, whenever
 * WeekSelectItem shows its songs.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>A song of a week, with how well it was sung.</summary>
public sealed class WeekTrack : Component
{
    /// <summary>Has all that is written and drawn.</summary>
    public Rectangle line = null!;

    public Label? songName;
    public Label? score;
    public Image? cover;
    public Image? rating;
    public GameObject? newBadge;

    public void Show(Song song, LevelController level)
    {
        songName?.Text = song.songName;
        cover?.Sprite = SongPictures.CoverOf(song);
        int best = LocalProgressStore.GetHighScore(level.Score.SongMode, song.id);
        // A best of 0 or less counts as unsung, here and for the badge below.
        score?.Say(() =>
            best > 0 ? TextFormatUtil.FormatThousands(best) : "Not sung yet".Translated()
        );
        // Unlike the score, the rating is looked up by difficulty directly.
        int stored = LocalProgressStore.GetRating(song.id, level.Play.Difficulty, level.Play.Mode);
        rating?.Sprite = SongPictures.RatingOf(stored);
        // Set both ways, because a row is filled again for other songs.
        rating?.GameObject.SetActive(rating.Sprite != null);
        newBadge?.SetActive(best <= 0 && song.IsNew);
    }
}
