using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>
/// The entry of a song in a list: shows the song, and how it can be had, and starts it. What a kind of entry lacks is none.
/// </summary>
public partial class SongUI : ListCell
{
    private const float SqueezeSeconds = 0.2f;

    /// <summary>The song's number in the list.</summary>
    public Label? indexTxt;

    /// <summary>The week of the story that it is sung in.</summary>
    public Label? weekText;
    public Label? songNameTxt;
    public Label? singerTxt;
    public Image? cover;

    /// <summary>The song's demands, from its performance points.</summary>
    public Label? difficultyText;
    public GameObject? gNewIcon;
    public HighScore? highScore;

    /// <summary>The sheet that all lies on.</summary>
    public ButtonFace? mainBackground;
    public Toggle? favoriteStar;

    /// <summary>Who sings the player's part; without it, the player's own character does.</summary>
    public SwapCharacterSelect? swapCharacterSelect;
    public SelectMode? selectMode;

    /// <summary>Leads to who sang the song best, where somebody lets it.</summary>
    public GameObject? songLeaderboardButton;

    /// <summary>Set by the list before it fills the entry.</summary>
    public GameMode gameMode;

    /// <summary>The player touched the entry, or one of the buttons that open its song.</summary>
    public Action<SongUI>? onClickSong;

    private Action<Song>? showBoard;
    private int adsRemaining;
    private int totalNumAdsToUnlock;

    public Song? song { get; private set; }
    public bool isUnlocked { get; private set; }

    public string songID => song?.id ?? "";

    /// <param name="index">The song's number in the list.</param>
    /// <param name="remaining">Adverts that are left to watch until the song opens.</param>
    /// <param name="total">Adverts that open it in all.</param>
    public virtual void SetInfo(
        string index,
        Song shown,
        int remaining,
        bool isFavourite,
        bool isOpen,
        int total
    )
    {
        song = shown;
        (isUnlocked, adsRemaining, totalNumAdsToUnlock) = (isOpen, remaining, total);
        indexTxt?.Text = index;
        indexTxt?.GameObject.Parent!.SetActive(index != "");
        songNameTxt?.Text = LocalProgressStore.isDebugMode
            ? $"{index}.{shown.songName}"
            : Mark + shown.songName;
        singerTxt?.Text = shown.singer;
        cover?.Sprite = SongPictures.CoverOf(shown);
        favoriteStar?.SetSilently(isFavourite);
        var week = LevelController.ins?.Catalogue.FindStoryWeek(shown);
        weekText?.GameObject.SetActive(week != null);
        weekText?.Text = WeekInfo.Tell(week ?? 0);
        ShowNumber(difficultyText, shown.maxPP / 10, shown.maxPP > 0);
        updateSongStatus(isOpen, remaining);
        gNewIcon?.SetActive(shown.IsNew && !IsSung(shown));
        highScore?.RefreshInfo(gameMode, shown.id);
        swapCharacterSelect?.Init(shown);
        ShowDownloadButton();
        ShowPreviewButton();
    }

    public override void RefreshCellView()
    {
        if (song != null)
            SetInfo(
                indexTxt?.Text ?? "",
                song,
                adsRemaining,
                LocalProgressStore.IsFavoriteSong(gameMode, songID),
                isUnlocked,
                totalNumAdsToUnlock
            );
    }

    /// <summary>The player touched the entry or its play button: chooses it without starting it.</summary>
    public void OnBtnPlayClick()
    {
        onClickSong?.Invoke(this);
        if (songNameTxt == null)
            return;
        var name = songNameTxt.Transform;
        World.Tweens.Kill(name, complete: true);
        World
            .Tweens.Sequence()
            .Append(name.ScaleTo(new Vector2(1.5f, 0.2f), SqueezeSeconds).Ease(Easing.InOutBounce))
            .Append(name.ScaleTo(1, SqueezeSeconds).Ease(Easing.InOutBounce));
    }

    /// <param name="show">Opens the board of the song; none hides the way there.</param>
    public void AllowSongLeaderboard(Action<Song>? show)
    {
        showBoard = show;
        songLeaderboardButton?.SetActive(
            show != null && SongLeaderboardController.HasBoard(song, gameMode)
        );
    }

    public void OnClickLeaderboard() => showBoard?.Invoke(song!);

    public void ShowChosen(Song? chosen) => Get<Button>()!.IsSelected = chosen == song;

    /// <summary>
    /// Shows the options of an open song, and plays it where there are none, as below a result. A locked one leads the keys
    /// to its price.
    /// </summary>
    public void OnClickCustomSongOptionPopup()
    {
        if (song == null)
            return;
        if (!isUnlocked)
            LeadToPrice();
        else if (
            SongOptionPopup.ins is { } options
            && GameModes.Of(gameMode).HasSongOptions
            && song.songType != SongType.ADS
        )
            options.Show(song, gameMode, IsRising);
        else
            Play();
    }

    /// <summary>The player touched the heart.</summary>
    public void OnFavouriteChanged(bool isFavourite) => toggleLikeSong();

    public void toggleLikeSong() => ToggleFavorite(gameMode);

    public virtual void ToggleFavorite(GameMode mode)
    {
        bool isFavourite = !LocalProgressStore.IsFavoriteSong(mode, songID);
        favoriteStar?.SetSilently(isFavourite);
        LocalProgressStore.SetFavoriteSong(mode, songID, isFavourite ? 1 : 0);
    }

    private string Mark => song?.songType == SongType.ADS ? "<color=#00FF00>[ADS]</color>" : "";

    /// <summary>Songs of the story are kept among those of free play.</summary>
    private bool IsSung(Song song) =>
        LocalProgressStore.GetHighScore(gameMode, song.id) > 0
        || LocalProgressStore.GetHighScore(GameMode.FreePlay, song.id) > 0;

    private static void ShowNumber(Label? label, int number, bool isKnown)
    {
        if (label == null)
            return;
        label.Text = TextFormatUtil.FormatThousands(number);
        label.GameObject.Parent!.SetActive(isKnown);
    }
}
