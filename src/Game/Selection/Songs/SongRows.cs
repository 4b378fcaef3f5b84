/*
 * Builds the entries of the song lists, one method for each kind of list. Each song entry starts
 * with AddRow, which makes the sheet, cover and words that all of them share and puts the given
 * SongUI on it. The method then adds what its kind needs to the row's end, in the order in which
 * it is to stand there. These helpers only create parts, bind their presses to the entry and store
 * them in its fields; what is shown for a certain song is decided later through those fields.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>What the entries of songs look like.</summary>
internal static class SongRows
{
    public const float Height = 110;

    private const float Cover = 86;
    private const float Title = 27;
    /// <summary>
    /// Shared by the heart and the buttons for listening, the leaderboard and downloading, so that
    /// they match; the play button keeps its usual, larger size.
    /// </summary>
    private const float Small = 40;
    private const float Sides = 56;

    /// <summary>Plays at once; the sheet around the button opens the song's options.</summary>
    public static SongUI AddSongRow(this GameObject templates)
    {
        var row = templates.AddRow(new SongUI(), out var song);
        AddOpen(row, song);
        AddLocked(row, song);
        return song;
    }

    /// <summary>For practice, where nothing is kept and the song has no options: whom to sing is chosen on the entry.</summary>
    public static SongUI AddPracticeRow(this GameObject templates)
    {
        var row = templates.AddRow(new PracticeSongUI(), out var song);
        AddHeart(row, song);
        // The choice of side comes before AddPlay, so it stands between the heart and the buttons
        // for playing.
        song.swapCharacterSelect = AddSides(row.End);
        AddPlay(row, song);
        AddLocked(row, song);
        return song;
    }

    /// <summary>For songs that are sung on their side, with notes that fall or rise.</summary>
    public static SongUI AddLandscapeRow(this GameObject templates)
    {
        var entry = new GameLandscapeSongUI();
        var row = templates.AddRow(entry, out var song);
        AddHeart(row, song);
        song.ratingImage = row.End.AddPicture(new(56));
        // This field belongs to the landscape entry alone, which is why the entry is created here
        // and not handed in.
        entry.noteDirectionSelect = SelectGameNoteDirection.Add(row.End, Small);
        AddPlay(row, song);
        AddLocked(row, song);
        return song;
    }

    /// <param name="hasSides">Whom to sing is chosen on the entry.</param>
    public static SongUI AddSideGameRow(
        this GameObject templates,
        SideGameSongUI entry,
        bool hasSides = false
    )
    {
        var row = templates.AddRow(entry, out var song);
        AddHeart(row, song);
        if (hasSides)
            song.swapCharacterSelect = AddSides(row.End);
        AddPlay(row, song);
        AddLocked(row, song);
        return song;
    }

    /// <summary>For songs that keep no best score. Whom to sing is chosen on the entry.</summary>
    public static SongUI AddTrainingRow(this GameObject templates, SongUI entry)
    {
        var row = templates.AddRow(entry, out var song);
        // AddRow gives every entry a best score. Here it is hidden and also let go, so that the
        // entry has none to fill.
        song.highScore!.GameObject.SetActive(false);
        song.highScore = null;
        song.swapCharacterSelect = AddSides(row.End);
        AddPlay(row, song);
        AddLocked(row, song);
        return song;
    }

    /// <summary>With no more than the way to play the song.</summary>
    public static SongUI AddShortRow(this GameObject templates, SongUI entry)
    {
        var row = templates.AddRow(entry, out var song);
        AddPlay(row, song);
        AddLocked(row, song);
        return song;
    }

    /// <summary>Leads to a page of the web.</summary>
    public static SongUI AddAdvertisedRow(this GameObject templates)
    {
        var row = templates.AddRow(new SongUI(), out var song);
        // Takes the place of AddPlay and AddLocked, so the fields for the leaderboard, the
        // download and the unlocking stay empty on these entries.
        row.End.AddIconButton(Icon.Link, Skin.Amber).Clicked.Bind(song.Play);
        return song;
    }

    public static ListCell AddNoticeRow(this GameObject templates)
    {
        // A plain cell without a SongUI, as there is no song behind it. It has the width and
        // height of the song entries, to stand among them in the list.
        var notice = new GameObject("notice", templates).Add<ListCell>();
        notice.Rectangle.SizeOffset = new(Space.Width, Height);
        notice
            .GameObject.AddBadge("Sing the story to open more songs", Skin.Violet, Icon.Star)
            .GameObject.Parent!.At(Anchor.Middle);
        return notice;
    }

    /// <summary>
    /// The common part of all song entries. The caller gets back the row, to add to its end, and
    /// the entry in its own type, so that fields of a special kind remain within reach.
    /// </summary>
    private static ListRow AddRow<T>(this GameObject templates, T entry, out T song)
        where T : SongUI
    {
        var row = templates.AddListRow(new(Space.Width, Height), Cover);
        // The sheet answers with both: the first handler is the same as on the play button, while
        // the second opens the options where the button would start the song.
        row.Row.Clicked.Bind(entry.OnBtnPlayClick);
        row.Row.Clicked.Bind(entry.OnClickCustomSongOptionPopup);
        row.Name.FontSize = Title;
        entry.songNameTxt = row.Name;
        entry.singerTxt = row.Remark;
        entry.cover = row.Picture;
        entry.indexTxt = AddNumber(row.Picture.GameObject);
        // Searched among inactive objects too, since templates may be switched off. RatingStage
        // hangs the row's other children on this object, so that they shake with it.
        entry.mainBackground = row.Row.GameObject.InChildren<ButtonFace>(includeInactive: true);
        entry.weekText = AddWeek(row);
        entry.btnPreviewMusic = AddListen(row.Picture, entry);
        var details = new GameObject("details", row.Words).Add(new Row { Spacing = new(8, 0) });
        details.Transform.Rectangle!.SizeOffset = new(0, 22);
        entry.difficultyText = AddDetail(details.GameObject, Icon.Flame, Palette.Ember);
        var best = AddDetail(details.GameObject, Icon.Cup, Palette.Quiet);
        // The longest ones become smaller.
        best.GameObject.Parent!.Transform.Rectangle!.GivesWay = true;
        // The score goes on the box around the icon and the label, which is the label's parent, so
        // hiding the score hides its cup as well.
        entry.highScore = best.GameObject.Parent!.Add(new HighScore { hasPrefix = false });
        // Added once the fields above are filled. The buttons at the row's end are not there yet
        // at this point; the callers add them afterwards.
        song = row.Row.GameObject.Add(entry);
        return row;
    }

    /// <summary>The song's place in the list, on a corner of its cover.</summary>
    private static Label AddNumber(GameObject cover)
    {
        // The width starts at 0 and follows the number, with 9 to spare on either side, so that 7
        // and 128 both fit. The negative offsets below let the tag stick out over the corner by 6.
        var tag = cover.AddPiece("number", new(0, 26), new Strip(Skin.Night, 100));
        tag.Rectangle.FitWidth = true;
        tag.GameObject.Add(new Row { Padding = new(9, 0), Align = new(0.5f) });
        tag.At(Anchor.TopLeft, -6, -6);
        return tag.GameObject.AddLabel("", new(17, Skin.Night.Ink));
    }

    /// <summary>On another corner of the cover: what a song sounds like belongs to what it looks like.</summary>
    private static GameObject AddListen(Image cover, SongUI entry)
    {
        var listen = cover.GameObject.AddIconButton(Icon.Headphones, Skin.Paper, Small);
        listen.At(Anchor.BottomRight, -10, -8).Clicked.Bind(entry.OnClickPreviewSong);
        return listen.GameObject;
    }

    /// <summary>Of the story, before the singer whom it is about.</summary>
    private static Label AddWeek(ListRow row)
    {
        // The row's remark, which holds the singer, is moved from its own place into a new line
        // shared with the week.
        var line = new GameObject("who", row.Words).Add(
            new Row { Spacing = new(8, 0), Align = new(0, 0.5f) }
        );
        line.Transform.Rectangle!.SizeOffset = new(0, 22);
        var week = line.GameObject.AddLabel("", TextStyle.Remark with { Color = Palette.Violet });
        // Moved only after the week's label was added, as the order of the children is the order
        // on the line.
        row.Remark.GameObject.SetParent(line.GameObject);
        // Its own width is dropped and it grows instead, so the singer takes whatever the week's
        // label leaves, and the whole line if that is empty.
        row.Remark.Rectangle.SizeOffset = row.Remark.Rectangle.SizeOffset with { X = 0 };
        row.Remark.Rectangle.Grow = 1;
        return week;
    }

    private static void AddOpen(ListRow row, SongUI song)
    {
        // The badge's label is what comes back, so its parent is kept: the entry has to show or
        // hide the whole badge.
        song.gNewIcon = row.End.AddBadge("New one", Skin.Leaf).GameObject.Parent;
        AddHeart(row, song);
        song.ratingImage = row.End.AddPicture(new(56));
        AddPlay(row, song);
    }

    /// <summary>
    /// Adds the leaderboard, download and play buttons, in this order from left to right. Entries
    /// of every kind but the advertised one and the notice get them.
    /// </summary>
    private static void AddPlay(ListRow row, SongUI song)
    {
        var board = row.End.AddIconButton(Icon.Cup, Skin.Paper, Small);
        board.Clicked.Bind(song.OnClickLeaderboard);
        song.songLeaderboardButton = board.GameObject;
        // Hidden until the entry finds that the song has a board.
        board.GameObject.SetActive(false);
        var download = row.End.AddIconButton(Icon.Download, Skin.Paper, Small);
        download.Clicked.Bind(song.DownloadSong);
        song.downloadButton = download.GameObject;
        // The ring lies on the download button and is therefore seen only while that button is.
        song.iconLoading = BusyRing.Add(download.GameObject, Small);
        var play = row.End.AddIconButton(Icon.Play, Skin.Amber);
        // Two handlers again: the one that the sheet shares, and the one that starts the song.
        play.Clicked.Bind(song.OnBtnPlayClick);
        play.Clicked.Bind(song.Play);
        song.unlockGroup = play.GameObject;
    }

    /// <summary>
    /// The lock on the cover and the two ways to open a song, by adverts or by coins. All of them
    /// are built switched on; the entry picks what applies through the fields set here.
    /// </summary>
    private static void AddLocked(ListRow row, SongUI song)
    {
        song.iconLock = row
            .Picture.GameObject.AddPiece("lock", new(36), new RoundSign(Icon.Lock, Skin.Unlit))
            .At(Anchor.TopRight, -6, -6)
            .GameObject;
        (var ads, song.numAdsRemainText) = AddAdsButton(row.End);
        ads.Clicked.Bind(song.viewAdsToUnlock);
        song.unlockButton = ads.GameObject;
        // Any wider, and the next song's heart would be nearer for the arrow keys than its way to play.
        var coins = row.End.AddPriceButton(
            new(116, Space.Button),
            CurrencyType.Coin,
            out var price
        );
        coins.Clicked.Bind(song.OnClickUnlockByCoin);
        (song.unlockByCoinObject, song.numCoinNeedText) = (coins.GameObject, price);
    }

    /// <summary>Beside the sign for adverts it says how many are left.</summary>
    private static (Button, Label) AddAdsButton(GameObject parent)
    {
        var size = new Vector2(104, Space.Button);
        var button = parent.AddPressable("ads", size, Skin.Paper);
        var content = button.AddContent(size);
        // Icon and text are sized by the button's height, so they follow if Space.Button changes.
        content.AddIcon(Icon.Ad, size.Y * 0.58f, Skin.Paper.Ink).MovesWithButton();
        var style = new TextStyle(size.Y * Buttons.TextShare, Skin.Paper.Ink);
        return (button, content.AddLabel("", style).MovesWithButton());
    }

    /// <summary>
    /// Returns the label alone. Whoever needs the box with its icon, as AddRow does, takes the
    /// label's parent.
    /// </summary>
    private static Label AddDetail(GameObject details, Icon icon, SkiaSharp.SKColor color)
    {
        var detail = new GameObject("detail", details).Add(
            new Row { Spacing = new(3, 0), Align = new(0, 0.5f) }
        );
        detail.Transform.Rectangle!.FitWidth = true;
        detail.Transform.Rectangle.SizeOffset = new(0, 22);
        detail.GameObject.AddIcon(icon, 18, color);
        return detail.GameObject.AddLabel("", TextStyle.Remark);
    }

    private static void AddHeart(ListRow row, SongUI song)
    {
        var toggle = new GameObject("favourite", row.End).Add<Toggle>().Sounding();
        toggle.Rectangle.SizeOffset = new(Small);
        // Faint until chosen; the StateLook below turns it rose while the toggle is on, so no
        // other code has to colour it.
        var heart = toggle.GameObject.AddIcon(Icon.Heart, 30, Palette.PaperShadow.Opacity(0.4f));
        heart.At(Anchor.Middle);
        heart.GameObject.Add(new StateLook { selected = new() { color = Palette.Rose } });
        toggle.Changed.Bind(song.OnFavouriteChanged);
        song.favoriteStar = toggle;
    }

    /// <summary>One button with the face of whoever is sung. A press changes it.</summary>
    private static SwapCharacterSelect AddSides(GameObject parent)
    {
        // Both faces are laid on the same spot of one button, and the component shows the one who
        // is sung. At 56 for the button, each face is 56 - 4 = 52 wide.
        var button = parent.AddPressable("sides", new(Sides), Skin.Paper);
        var sides = new SwapCharacterSelect();
        (sides.char1Image, sides.gSelect1) = AddSide(button);
        (sides.char2Image, sides.gSelect2) = AddSide(button);
        // An advert opens the other side.
        sides.gLockChar2 = button.GameObject.AddCornerSign(Icon.Ad, Skin.Night, 24).GameObject;
        button.Clicked.Bind(sides.SwapCharacter);
        // Added last, when both faces and the lock sign are already in its fields.
        return button.GameObject.Add(sides);
    }

    private static (Image, GameObject) AddSide(Button button)
    {
        var face = button.GameObject.AddPicture(new(Sides - 4)).At(Anchor.Middle, 0, 5);
        // The picture and its object are given apart: one to change the face, the other to switch
        // it on or off.
        return (face.MovesWithButton(fades: true), face.GameObject);
    }
}
