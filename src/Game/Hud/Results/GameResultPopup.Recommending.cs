/*
 * Fills the result popup's container with songs recommended from the one just played.
 * RecommendSongs is a coroutine that passes its guard once per popup, then hands each song to
 * Recommend, which copies songPrefab and sets the copy up for the mode just played.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>Songs that the player may like next.</summary>
public partial class GameResultPopup
{
    /// <summary>Takes the songs.</summary>
    public GameObject? container;
    public SongUI? songPrefab;

    private bool isRecommendFilled;

    /// <summary>One a frame, so that nothing halts.</summary>
    private IEnumerator RecommendSongs()
    {
        if (
            isRecommendFilled
            || GameConfig.ENABLE_RECOMMEND_SONG_IN_RESULT < 1
            || !Level.Play.Traits.Recommends
            || Level.Play.Song is not { } current
        )
            yield break;
        // Set before the first yield, so a second run started while the list is still filling
        // stops at the guard instead of adding the songs twice.
        isRecommendFilled = true;
        foreach (var song in Level.Songs.Recommend(current))
        {
            Recommend(song);
            yield return null;
        }
    }

    private void Recommend(Song song)
    {
        if (songPrefab?.GameObject.Copy(container).Get<SongUI>() is not { } entry)
            return;
        entry.GameObject.SetActive(true);
        entry.gameMode = Level.Play.Mode;
        // An online song with costAds 0 is open without a look at the store; one with costAds 2 is
        // open only if the store has it unlocked for this mode.
        bool isOpen =
            song is { IsOnline: true, costAds: 0 }
            || LocalProgressStore.IsSongUnlocked(Level.Play.Mode, song);
        bool isFavourite = LocalProgressStore.IsFavoriteSong(Level.Play.Mode, song.id);
        entry.SetInfo("", song, CountAdsLeft(song), isFavourite, isOpen, PriceInAds(song));
        entry.btnPreviewMusic?.SetActive(false);
        entry.AllowSongLeaderboard(static one => SongLeaderboardController.Instance.Show(one));
    }
}
