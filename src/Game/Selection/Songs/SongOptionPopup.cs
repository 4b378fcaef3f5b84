using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>
/// Plays a song in another way: as the opponent, with rising notes, harder, in part, or by itself. Anything but the usual
/// way may have to be opened first, once for each song and mode.
/// </summary>
public sealed partial class SongOptionPopup : Component
{
    /// <summary>The face of who is not sung.</summary>
    private static readonly SKColorF Silent = new(0.75f, 0.7f, 0.85f, 0.55f);
    private static readonly SKColorF Singing = new(1, 1, 1);

    private static SongOptionPopup? instance;

    /// <summary>Shown and hidden.</summary>
    public GameObject? container;
    public Label? songName;

    /// <summary>Whose song it is, and its tempo.</summary>
    public Label? songFacts;
    public Image? character1;
    public Image? character2;

    /// <summary>Whom the player has chosen for his part.</summary>
    public Label? singerName;

    /// <summary>The choice of who is sung; on is the opponent.</summary>
    public Toggle swapCharacter = null!;
    public Toggle noteUp = null!;
    public Toggle botPlay = null!;

    /// <summary>Whether stages may interfere with the notes.</summary>
    public Toggle settingEnableMechanism = null!;
    public SelectMode selectMode = null!;

    /// <summary>In whole seconds; empty for the song's own.</summary>
    public TextField startTime = null!;

    /// <inheritdoc cref="startTime"/>
    public TextField endTime = null!;
    public GameObject? buttonPlay;
    public GameObject? buttonPlayByAds;
    public GameObject? guideText;

    /// <summary>Shows who sang the song best.</summary>
    public GameObject? songLeaderboardButton;

    private Song song = null!;
    private GameMode gameMode;

    static SongOptionPopup() => ProcessState.OnReset(() => instance = null);

    /// <summary>None where songs have no options.</summary>
    public static SongOptionPopup? ins => instance.OrNone();

    private bool IsCustomised =>
        swapCharacter.Value
        || noteUp.Value
        || botPlay.Value
        || (
            selectMode.currentDifficultMode != GameDifficulty.normal
            && selectMode.currentDifficultMode != PresentPlay.ins!.UsualDifficulty
        )
        || startTime.Value != ""
        || endTime.Value != "";

    /// <param name="isRising">What is chosen on the song's entry.</param>
    public void Show(Song shown, GameMode mode, bool isRising = false)
    {
        (song, gameMode) = (shown, mode);
        container?.SetActive(true);
        songName?.Text = shown.songName;
        songFacts?.Text = shown.bpm > 0 ? $"{shown.singer} · {shown.bpm} BPM" : shown.singer;
        ShowSinger();
        character2?.Sprite = shown.opCharacterIcon;
        noteUp.GameObject.Parent?.SetActive(
            shown.CanRise && GameModes.IsOffered(SongUI.WithRisingNotes(mode))
        );
        settingEnableMechanism.SetSilently(Store.IsMechanismEnabled());
        songLeaderboardButton?.SetActive(SongLeaderboardController.HasBoard(shown, mode));
        ShowDownloads();
        ResetOptions();
        noteUp.Value = isRising;
    }

    /// <summary>Leads on to the song, with all that is chosen here, or back to it.</summary>
    public void ChooseSinger()
    {
        var difficulty = selectMode.currentDifficultMode;
        Hide();
        if (ModeSelectController.ins is { } menu)
            WhoSings.Open(
                menu,
                buttonPlay?.IsSwitchedOn == false ? PlayWithAds : Play,
                cameBack: () =>
                {
                    container?.SetActive(true);
                    ChooseDifficulty(difficulty);
                    UpdatePlayButtons();
                    ShowSinger();
                }
            );
    }

    public void OnClickLeaderboard() => SongLeaderboardController.Instance.Show(song);

    public void Hide() => container?.SetActive(false);

    /// <summary>The usual way, at the usual difficulty.</summary>
    public void OnResetAll()
    {
        ChooseDifficulty(GameDifficulty.normal);
        ResetOptions();
    }

    private void ChooseDifficulty(GameDifficulty difficulty)
    {
        selectMode.currentDifficultMode = difficulty;
        selectMode.UpdateTextDifficultMode();
    }

    /// <summary>The difficulty stays as it is: that of all songs, until the player chooses another one for this.</summary>
    private void ResetOptions()
    {
        swapCharacter.SetSilently(false);
        noteUp.SetSilently(false);
        botPlay.SetSilently(false);
        startTime.SetSilently("");
        endTime.SetSilently("");
        UpdatePlayButtons();
    }

    public void OnClickButtonEnableMechanism(bool isOn) => Store.SetMechanismEnabled(isOn ? 1 : 0);

    public void Play()
    {
        var mode = noteUp.Value ? SongUI.WithRisingNotes(gameMode) : gameMode;
        PresentPlay.ins!.Begin(
            new(mode, song.id)
            {
                Difficulty = selectMode.currentDifficultMode,
                IsSwapped = swapCharacter.Value,
                PlaysItself = botPlay.Value,
                From = SecondsOf(startTime),
                To = SecondsOf(endTime),
                IsCustomised = IsCustomised,
            }
        );
        GameEntrance.Enter(this);
        AnalyticsService.Instance.SendDesignEvent("FreePlay:PlaySong:" + song.id);
    }

    public void PlayWithAds() =>
        RewardedAd.Ask(
            () =>
            {
                int watched = LocalProgressStore.GetAdsWatchedForSong(gameMode, song.id);
                World.Preferences.SaveTogether(() =>
                {
                    LocalProgressStore.SetAdsWatchedForSong(gameMode, song.id, watched + 1);
                    LocalProgressStore.SetSongOptionUnlocked(gameMode, song.id, 1);
                });
                Play();
                AnalyticsService.Instance.SendDesignEvent("FreePlay:WatchAds:" + song.id);
            },
            SceneLoading.Instance.EndLoading
        );

    /// <summary>Leads to the week that the song belongs to.</summary>
    public void OpenStoryMode()
    {
        Hide();
        ModeSelectController.ins?.OpenStoryAt(song.week);
    }

    protected override void OnWake()
    {
        instance = this;
        selectMode.onValueChanged = UpdatePlayButtons;
        foreach (var option in new[] { swapCharacter, noteUp, botPlay })
            option.Changed.Add(_ => UpdatePlayButtons());
        startTime.Changed.Add(_ => UpdatePlayButtons());
        endTime.Changed.Add(_ => UpdatePlayButtons());
    }

    private static Profile.IPlayerDataStorage Store =>
        LocalStoreHub.Instance.GetPlayerDataStorage();

    private void ShowSinger()
    {
        var singer = SelectedCharacterResource.Instance.Boyfriend.Resource;
        bool isOwn = Store.HasCustomBoyfriend();
        singerName?.Say(() =>
            isOwn ? singer.Title.Translated() : "As the song has it".Translated()
        );
        SelectedCharacterResource.Instance.ShowFace(character1!, song);
    }

    private void UpdatePlayButtons()
    {
        Light(character1, !swapCharacter.Value);
        Light(character2, swapCharacter.Value);
        bool isOpen = !IsCustomised || LocalProgressStore.IsSongOptionUnlocked(gameMode, song.id);
        buttonPlay?.SetActive(isOpen);
        buttonPlayByAds?.SetActive(!isOpen);
        guideText?.SetActive(!isOpen);
    }

    /// <summary>Whoever sings looks forward to it.</summary>
    private static void Light(Image? face, bool isSinging)
    {
        face?.color = isSinging ? Singing : Silent;
        face?.Get<Swaying>()?.IsEnabled = isSinging;
    }

    private static int SecondsOf(TextField field) =>
        int.TryParse(field.Value, CultureInfo.InvariantCulture, out int seconds) ? seconds : 0;
}
