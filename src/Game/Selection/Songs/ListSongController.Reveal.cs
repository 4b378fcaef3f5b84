using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Stamps the new best rating of the last song on its entry, in front of everybody.</summary>
public sealed partial class ListSongController
{
    private const float FadeSeconds = 0.5f;

    public SongUI? ratingSongUI;

    /// <summary>Darkens the list meanwhile.</summary>
    public Image? ratingBgImg;

    /// <summary>Watches, and has an opinion.</summary>
    public Animator? freeplayBoyfriendAnim;

    protected override void OnEnabled() => StartRoutine(RevealNewRating());

    private IEnumerator RevealNewRating()
    {
        yield return Wait.EndOfFrame;
        var last = DataTransaction.Instance;
        var rating = last.ratingLevelFreePlay;
        last.ratingLevelFreePlay = Rating.None;
        var song = Level.Songs.Find(last.songIdNewRatingFreePlay ?? "");
        if (ratingSongUI == null || ratingBgImg == null || song == null || !IsKept(song, rating))
        {
            ratingBgImg?.GameObject.SetActive(false);
            yield break;
        }
        ratingBgImg.GameObject.SetActive(true);
        var watcher = ratingBgImg.GameObject.Get<OwnChoice>()?.Present;
        freeplayBoyfriendAnim = watcher?.singer.Get<Animator>();
        Fill(ratingSongUI, song, "");
        ratingSongUI.SetRating((int)last.ratingLevelFreeplayBefore);
        ratingSongUI.ReadRatingSounds(rating);
        yield return Wait.Seconds(1);
        freeplayBoyfriendAnim?.Play("Prepare");
        bool isDone = false;
        ratingSongUI.DisplayRatingAnimation(() => isDone = true, rating);
        yield return Wait.Until(() => isDone);
        freeplayBoyfriendAnim?.Play(rating == Rating.Bad ? "Ehh" : "Yay");
        yield return Wait.Seconds(FadeSeconds);
        // The player sees his list again, and may click the next song.
        ratingBgImg.GameObject.Add(new AlphaGroup { holdsPresses = false });
        ratingSongUI.Transform.ScaleTo(0, FadeSeconds).Ease(Easing.OutSine);
        watcher?.Transform.ScaleTo(0, FadeSeconds).Ease(Easing.OutSine);
        yield return ratingBgImg.FadeTo(0, FadeSeconds).Ease(Easing.OutSine);
        ratingBgImg.GameObject.SetActive(false);
    }

    /// <summary>Ratings of other modes are not seen on the entries of this one.</summary>
    private bool IsKept(Song song, Rating rating) =>
        rating != Rating.None
        && (int)rating
            == LocalProgressStore.GetRating(
                song.id,
                DataTransaction.Instance.difficultModeFreePlay,
                gameMode
            );
}
