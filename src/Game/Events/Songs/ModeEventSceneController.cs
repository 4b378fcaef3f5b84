/*
 * Runs the screen of one event with shared songs, from the list to the start of a game. Show fills
 * the screen and ListSongs builds a row for each song. A chosen song passes through PlaySongEvent,
 * which asks the server for it, StartGame, which downloads its files, and EnterGame. A step that
 * fails hands OnFailed a retry: a failed request is asked again, while a failed download or
 * entrance starts over from StartGame with the song already at hand. These steps read the event
 * that Show has stored, so Show comes first.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>The songs of an event, one after the other. Each opens the next, and pays the first time that it is won.</summary>
internal sealed class ModeEventSceneController : Component
{
    private const GameDifficulty Difficulty = GameDifficulty.normal;

    public required GameObject songEventContainer;
    public required Label txtTitle;
    public required Label txtExpireDate;
    public required ImageLoader backgroundImageLoader;

    /// <summary>Where the one who invites stands.</summary>
    public required GameObject host;
    public required GameObject circleLoading;
    public required NetworkErrorController somethingWentWrong;

    /// <summary>Leads to the first song that was not won yet.</summary>
    public required GameObject nextSong;

    /// <summary>In its place when all are.</summary>
    public required GameObject finishedEvent;

    private ModeGameEvent modeGameEvent = null!;

    public void Show(ModeGameEvent shown)
    {
        modeGameEvent = shown;
        GameObject.SetActive(true);
        // A song that was entered, or dropped because the player left, leaves the ring turning, so
        // it is stopped here.
        circleLoading.SetActive(false);
        txtTitle.Text = shown.Title;
        var end = GameUtils.FormatDate(shown.LocalExpiredDate);
        txtExpireDate.Say(() => string.Format("Exp: {0}".Translated(), end));
        backgroundImageLoader.LoadFromUrl(
            shown.BackgroundUrl,
            shown.LocalBackgroundUrl,
            cacheHours: 1
        );
        // GameEventController uses one screen for all its events; without this the hosts of
        // earlier ones would stay.
        host.DestroyChildren();
        EventHost.Add(host, shown.Host, 1.1f);
        ListSongs();
    }

    /// <summary>
    /// ListSongs hides the button when the next song is an EmptySongEvent, so a press finds a song
    /// to ask for.
    /// </summary>
    public void OnNextSongButtonClicked() =>
        PlaySongEvent(modeGameEvent.NextSongEvent.identifier, canGetReward: true);

    public void PlaySongEvent(string identifier, bool canGetReward)
    {
        circleLoading.SetActive(true);
        if (ApplicationMonoServer.Instance?.Server is { } server)
            server.GetFavoriteCloudSongs(
                new GetFavoriteCloudSongsRequest { identifiers = [identifier] },
                answer =>
                {
                    // One identifier was asked for, so only the first song counts; an answer
                    // without songs is a failure like a lost connection.
                    if (answer.songs is [var song, ..])
                        StartGame(song, canGetReward);
                    else
                        OnFailed(Again);
                },
                () => OnFailed(Again)
            );
        else
            OnFailed(Again);

        void Again() => PlaySongEvent(identifier, canGetReward);
    }

    public void StartGame(CloudSong song, bool canGetReward)
    {
        circleLoading.SetActive(true);
        // The reward is taken from the next song without comparing identifiers. That holds because
        // a row that still pays can be played only if it is the next one.
        if (canGetReward)
            song.SongEvent = modeGameEvent.NextSongEvent;
        song.DownloadFiles(
            Difficulty,
            chart => EnterGame(song, chart, Again),
            () => OnFailed(Again)
        );

        void Again() => StartGame(song, canGetReward);
    }

    private void ListSongs()
    {
        songEventContainer.DestroyChildren();
        var next = modeGameEvent.NextSongEvent;
        foreach (var song in modeGameEvent.SongEvents)
            GameObject.Build(
                "song",
                songEventContainer,
                row =>
                {
                    var item = row.Add<SongEventItem>();
                    // If only the first of three songs is won and the second is next, the first
                    // two can be played and the third stays locked.
                    item.Show(song, canPlay: song.Finished || song.identifier == next.identifier);
                    item.OnPlaySongEvent += PlaySongEvent;
                }
            );
        nextSong.SetActive(next is not EmptySongEvent);
        finishedEvent.SetActive(next is EmptySongEvent);
    }

    /// <summary>Whoever has left the screen meanwhile does not want to sing any more.</summary>
    private void EnterGame(CloudSong song, string chart, Action retry)
    {
        if (!this.Exists() || !GameObject.IsActive)
            return;
        if (!CloudSongEntrance.Enter(song, Difficulty, chart, nameof(Destination.Events)))
        {
            OnFailed(retry);
            return;
        }
        // Reported only once the game was entered, so failed tries and their retries are not
        // counted as plays.
        AnalyticsEvents.CustomGame.OnPlaySongEvent(
            modeGameEvent.EventId,
            modeGameEvent.Title,
            song.songId
        );
    }

    private void OnFailed(Action retry)
    {
        // A failure that arrives after the player has left must not bring up an error for a song
        // he gave up.
        if (!this.Exists() || !GameObject.IsActive)
            return;
        circleLoading.SetActive(false);
        somethingWentWrong.Show(retry);
    }
}
