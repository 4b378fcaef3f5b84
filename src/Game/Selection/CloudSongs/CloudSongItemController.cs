/*
 * Fills one row of a shared-song list from a CloudSong and answers the presses on its star and its
 * thumbs. CloudSongRow builds the row and binds the buttons; the list then calls Show, which keeps
 * the song and paints every widget from it. Presses change the flags on that same song object. The
 * star is stored at once on the device, while a vote goes to the server, whose answer brings the
 * new count and raises the event through which the list stores the vote.
 */
using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>A shared song in a list: what it is, what others think of it, and the way into it.</summary>
public sealed partial class CloudSongItemController : Component
{
    public Label? txtSongName;
    public Label? txtOwner;
    public Label? txtLike;
    public Label? txtDislike;
    public CloudDifficultyController? cloudDifficultyController;
    public Graphic? favoriteIcon;
    public ImageLoader? characterAvatarLoader;
    public ImageLoader? stageAvatarLoader;
    public ImageLoader? girlfriendAvatarLoader;
    public ImageLoader? opponentAvatarLoader;
    public Button? btnLike;
    public Graphic? likeImage;
    public Button? btnDislike;
    public Graphic? dislikeImage;
    public Label? txtTotalPlayed;

    /// <summary>Only there for songs that rise.</summary>
    public GameObject? totalPlayed;

    /// <summary>
    /// Empty until Show puts the list's own object here. The handlers write their changes into that
    /// object, so whoever else holds it sees them too.
    /// </summary>
    private CloudSong song = new();

    /// <summary>The server has taken the player's vote.</summary>
    public event Action<CloudSong>? LikeCloudSongAdsEvent;

    /// <inheritdoc cref="LikeCloudSongAdsEvent"/>
    public event Action<CloudSong>? DislikeCloudSongAdsEvent;

    private static IApplicationServer? Server => ApplicationMonoServer.Instance?.Server;

    public void Show(CloudSong shown)
    {
        // Comes first, because ShowVotes and all later presses read the field and not the
        // argument.
        song = shown;
        txtSongName?.Text = song.songName;
        txtOwner?.Text = song.OwnerDisplayName;
        cloudDifficultyController?.Show();
        totalPlayed?.SetActive(song is TrendingCloudSong);
        // Groups the digits as the player's culture does: 12345 becomes 12,345 in American
        // English.
        if (song is TrendingCloudSong { totalPlayed: var times })
            txtTotalPlayed?.Text = times.ToString("#,##0", CultureInfo.CurrentCulture);
        ShowVotes();
        ShowPicture(stageAvatarLoader, song.stage);
        ShowPicture(characterAvatarLoader, song.character);
        ShowPicture(opponentAvatarLoader, song.opponent);
        ShowPicture(girlfriendAvatarLoader, song.girlFriend);
        UpdateFavoriteIcon(song.isFavorite);
    }

    /// <summary>The star is the player's own: the server does not learn of it.</summary>
    public void OnFavoriteButtonClicked()
    {
        var storage = LocalStoreHub.Instance.GetPlayerDataStorage();
        if (song.isFavorite)
            storage.RemoveFavoriteSong(song.identifier);
        else
            storage.AddFavoriteSong(song.identifier);
        song.isFavorite = !song.isFavorite;
        UpdateFavoriteIcon(song.isFavorite);
        // Comes after the flip, so that the query receives the song with its new state.
        CloudSongQuery.Instance.UpdateFavorite(song);
    }

    /// <summary>A second press while the first vote is on its way counts for nothing.</summary>
    public void OnLikeButtonClicked()
    {
        if (song.isLiked)
            return;
        // Set before the request leaves, since the check above must already hold when a second
        // press comes before the answer.
        song.isLiked = true;
        Server?.LikeSong(
            new LikeSongRequest { playerId = song.playerId, songId = song.songId },
            answer =>
            {
                song.like = answer.like;
                // The row may be gone when the answer comes, for instance after a change of list.
                // ShowVotes then paints nothing, but the event below is still raised, so the vote
                // is stored all the same.
                ShowVotes();
                LikeCloudSongAdsEvent?.Invoke(song);
            },
            onFailed: null
        );
    }

    /// <inheritdoc cref="OnLikeButtonClicked"/>
    public void OnDislikeButtonClicked()
    {
        if (song.isDisliked)
            return;
        // Marks the song before the request leaves, as for a like; the count waits for the answer.
        song.isDisliked = true;
        Server?.DislikeSong(
            new DislikeSongRequest { playerId = song.playerId, songId = song.songId },
            answer =>
            {
                song.dislike = answer.dislike;
                ShowVotes();
                DislikeCloudSongAdsEvent?.Invoke(song);
            },
            onFailed: null
        );
    }

    public void UpdateLikeIcon(bool isLiked) => ShowVote(btnLike, likeImage, isLiked);

    public void UpdateDislikeIcon(bool isDisliked) =>
        ShowVote(btnDislike, dislikeImage, isDisliked);

    public void UpdateFavoriteIcon(bool isFavorite) =>
        favoriteIcon?.color = isFavorite ? Palette.Amber : Palette.Idle.Opacity(0.4f);

    private void ShowVotes()
    {
        if (!this.Exists())
            return;
        txtLike?.Text = song.like.ToString(CultureInfo.CurrentCulture);
        txtDislike?.Text = song.dislike.ToString(CultureInfo.CurrentCulture);
        UpdateLikeIcon(song.isLiked);
        UpdateDislikeIcon(song.isDisliked);
    }

    private static void ShowVote(Button? button, Graphic? thumb, bool isGiven)
    {
        // A vote that is given switches its button off, so the row offers no way to take it back.
        button?.IsEnabled = !isGiven;
        thumb?.color = isGiven ? CloudSongRow.Given : Palette.Idle;
    }

    /// <summary>What comes with the game has its picture already.</summary>
    private static void ShowPicture(ImageLoader? picture, BaseSongResource resource)
    {
        // Loads when there is an address, or when the image has no sprite yet. A singer of the
        // game, with an empty address and a sprite set by CloudSongRow, fails both tests and keeps
        // that sprite.
        if (resource.avatarUrl.Length > 0 || picture?.image?.Sprite == null)
            picture?.LoadFromUrl(resource.avatarUrl, resource.GetAvatarPath(), cacheHours: 0);
    }
}
