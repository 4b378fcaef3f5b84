/*
 * Handles the player's buttons and slider, and decides what follows when a song ends. Next,
 * Previous and the shuffle choose a song and pass it to Play, which loads it and starts it through
 * Begin once it has come. IsPlaying is true only while music runs, and isHeldBack remembers a
 * pause made during loading. Music and voice are two sources, so they are started, paused and
 * moved together. Shuffle and repeat are kept in LocalProgressStore and read afresh each time.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>What the player does with the music, and what follows a song.</summary>
public sealed partial class MusicPlayerScreen
{
    private const int PLAY_REPEAT_NONE = 0;
    private const int PLAY_REPEAT_ONE = 1;
    private const int PLAY_REPEAT_ALL = 2;
    /// <summary>
    /// A transfer with this status or a higher one is not read as sound.
    /// </summary>
    private const int FirstErrorStatus = 400;

    /// <summary>In seconds before its end: where a song counts as over, and the last place that can be chosen.</summary>
    private const double EndOfSong = 0.2;
    /// <summary>
    /// Greater than EndOfSong, so that dragging to the far end still leaves 0.2 seconds to play
    /// before the song counts as over.
    /// </summary>
    private const double LastPlace = 0.4;

    public GameObject? btnPlay;
    public GameObject? btnPause;
    public ButtonFace? btnRandomImage;
    public ButtonFace? btnRepaeatImage;
    public Label? repeatTypeTxt;

    /// <summary>The songs of the list that can be listened to.</summary>
    private static List<Song> Candidates => LevelController.ins!.Songs.Listed.FindAll(CanPlay);

    public void OnClickButtonPlay()
    {
        if (IsPlaying)
            return;
        if (currentSong == null)
            PlayAny();
        else if (IsOnItsWay || audioSource.clip != null)
        {
            // A song still loading only needs the hold lifted, as Stream begins it on arrival. One
            // that is loaded begins at once, and one whose loading failed is asked for again
            // below.
            isHeldBack = false;
            ShowButtons(isPlaying: true);
            if (!IsOnItsWay)
                Begin();
        }
        else
            Play(currentSong);
    }

    public void OnClickButtonPause()
    {
        PauseMusic();
        IsPlaying = false;
        // Stream checks this when a song arrives, and without it a song paused during loading
        // would start by itself.
        isHeldBack = true;
        ShowButtons(isPlaying: false);
    }

    /// <param name="showAd">Not when the song ended by itself.</param>
    public void OnClickButtonNext(bool showAd)
    {
        Step(1);
        if (showAd)
            AdsManager.ins?.ShowAdsAndLoading(isMain: true, null, null);
    }

    public void OnClickButtonPrevious()
    {
        Step(-1);
        AdsManager.ins?.ShowAdsAndLoading(isMain: true, null, null);
    }

    public void OnClickButtonRandomMusic()
    {
        LocalProgressStore.SetPlayRandomMusic(LocalProgressStore.IsPlayRandomMusic() ? 0 : 1);
        ShowRandom();
    }

    public void OnClickButtonRepeatMusic()
    {
        // Goes round from none to one to all and back to none: 0, 1, 2, 0.
        int next = (LocalProgressStore.GetPlayRepeatMusicType() + 1) % (PLAY_REPEAT_ALL + 1);
        LocalProgressStore.SetPlayRepeatMusicType(next);
        ShowRepeat();
    }

    /// <summary>The slider follows the music; only a finger moves it further than that.</summary>
    public void OnSongProgressChanged(float seconds)
    {
        // Playback writes its own time into the slider, so a difference of up to a second is not
        // taken for a finger. In a clip of 180 seconds the last place is 179.6. The inner Max
        // keeps the upper limit from going below 0 for very short clips, which Clamp would refuse
        // with an exception.
        if (audioSource.clip is { } clip && Math.Abs(seconds - audioSource.Time) > 1)
            GoTo(Math.Clamp(seconds, 0, Math.Max(0, clip.Length - LastPlace)));
    }

    private void Step(int way)
    {
        // In random order the direction makes no difference, and Previous does not return to the
        // song before.
        if (LocalProgressStore.IsPlayRandomMusic())
        {
            PlayAny();
            return;
        }
        var songs = Candidates;
        if (songs.Count == 0)
            return;
        int place = songs.IndexOf(currentSong!);
        // A song that isn't in the list has place -1. Going forward from there gives the first
        // song; going back has to start from 0 to reach the last.
        if (place < 0 && way < 0)
            place = 0;
        // Adding the count keeps the sum from going negative: with five songs, back from 0 gives
        // 4, and forward from 4 gives 0.
        Play(songs[(place + way + songs.Count) % songs.Count]);
    }

    private void PlayAny()
    {
        // Leaves out the current song, so with no other to choose nothing happens.
        var others = Candidates.FindAll(song => song != currentSong);
        if (others.Count > 0)
            Play(others[World.Random.Next(others.Count)]);
    }

    private void OnSongEnded()
    {
        int repeat = LocalProgressStore.GetPlayRepeatMusicType();
        // A different song starts to load and is then on its way. If the choice falls on the
        // current one, Play returns at once because its clip is there, and Restart has to begin it
        // again.
        if (repeat == PLAY_REPEAT_ALL)
        {
            IsPlaying = false;
            OnClickButtonNext(showAd: false);
            // The only one there is begins again.
            if (!IsOnItsWay)
                Restart();
        }
        else if (repeat == PLAY_REPEAT_ONE)
            Restart();
        else
        {
            // Goes back to the start so that the Play button begins the song anew. The time is
            // shown by hand, because OnFixedStep no longer updates it once IsPlaying is false.
            GoTo(0);
            ShowTime(0);
            OnClickButtonPause();
        }
    }

    private bool IsOnItsWay => streaming is { IsDone: false };

    private void Restart()
    {
        GoTo(0);
        Begin();
    }

    private void Begin()
    {
        using (World.Sound.Together())
        {
            audioSource.Play();
            voiceSource.Play();
        }
        // From here on OnFixedStep moves the slider and watches for the end.
        IsPlaying = true;
    }

    private void GoTo(double seconds)
    {
        using (World.Sound.Together())
            audioSource.Time = voiceSource.Time = seconds;
    }

    private void PauseMusic()
    {
        using (World.Sound.Together())
        {
            audioSource.Pause();
            voiceSource.Pause();
        }
    }

    /// <summary>
    /// Shows what the player asked for, not what is heard: Pause is already there while a song
    /// loads.
    /// </summary>
    private void ShowButtons(bool isPlaying)
    {
        btnPause?.SetActive(isPlaying);
        btnPlay?.SetActive(!isPlaying);
    }

    private void ShowRandom() =>
        btnRandomImage?.Skin = LocalProgressStore.IsPlayRandomMusic() ? Skin.Paper : Skin.Unlit;

    private void ShowRepeat()
    {
        int repeat = LocalProgressStore.GetPlayRepeatMusicType();
        btnRepaeatImage?.Skin = repeat == PLAY_REPEAT_NONE ? Skin.Unlit : Skin.Paper;
        repeatTypeTxt?.Text = repeat switch
        {
            PLAY_REPEAT_ALL => "ALL".Translated(),
            PLAY_REPEAT_ONE => "ONE".Translated(),
            _ => "",
        };
    }
}
