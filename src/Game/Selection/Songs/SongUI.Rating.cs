using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>How well the song was sung.</summary>
public partial class SongUI
{
    private const float StampSeconds = 0.5f;
    private const float StampSize = 10;

    public Image? ratingImage;

    /// <summary>The same large, for the moment in which a new rating is stamped on the entry.</summary>
    public Image? animRatingImage;

    public void SetRating(int rating)
    {
        if (ratingImage == null)
            return;
        ratingImage.Sprite = SongPictures.RatingOf(rating);
        ratingImage.GameObject.SetActive(ratingImage.Sprite != null);
    }

    /// <summary>Reads what the stamp sounds like, before it comes.</summary>
    public void ReadRatingSounds(Rating rating) =>
        World.Resources.Preload<AudioClip>(
            AudioSettingKeys.SFX_FOLDER + SoundOf("in", rating),
            AudioSettingKeys.SFX_FOLDER + SoundOf("out", rating)
        );

    /// <param name="done">Called when the rating has settled.</param>
    public void DisplayRatingAnimation(Action done, Rating rating)
    {
        if (ratingImage == null || animRatingImage == null)
        {
            done();
            return;
        }
        animRatingImage.Sprite = SongPictures.RatingOf((int)rating);
        animRatingImage.Transform.LocalScale = new(StampSize);
        animRatingImage.GameObject.SetActive(true);
        animRatingImage
            .Transform.ScaleTo(1, StampSeconds)
            .Ease(Easing.InSine)
            .OnComplete(() => Shake(done, rating));
    }

    private void Shake(Action done, Rating rating)
    {
        PlaySound("in", rating);
        mainBackground!
            .Transform.PunchPosition(new(50), StampSeconds, vibrato: 20, elasticity: 1)
            .Ease(Easing.OutBounce)
            .OnComplete(() =>
            {
                done();
                SetRating((int)rating);
                PlaySound("out", rating);
            });
    }

    private void ShowRating()
    {
        if (PresentPlay.ins is { } play)
            SetRating(LocalProgressStore.GetRating(songID, play.Difficulty, gameMode));
    }

    /// <summary>The stamp comes in with one sound and settles with another.</summary>
    private static void PlaySound(string way, Rating rating) =>
        AudioManager2.Instance.PlaySFX(SoundOf(way, rating));

    private static string SoundOf(string way, Rating rating) => $"rating/{way}{(int)rating}";
}
