/*
 * Lays out one card for each shared song and wires its buttons to a new CloudSongItemController.
 * Add makes the cell, and Build places the picture and faces, the texts, the votes and the levels,
 * handing each widget that changes later to the controller. The texts stay blank until the caller
 * calls Show on the controller that Add returns. AddMore builds the button for the next page in
 * the same list.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>
/// How a shared song looks in a list: its small stage with the singers on it, what others think, and how hard it may be.
/// </summary>
internal static class CloudSongRow
{
    /// <summary>Of a thumb that the player has given.</summary>
    public static readonly SKColor Given = Palette.Hex("#C7662B");

    /// <summary>
    /// Right of the picture, from the top: the name at 16, the owner at 48, the votes from 82 to
    /// 122 and the levels from 138 to 180. A change of height moves only what hangs on the lower
    /// edge.
    /// </summary>
    private const float Height = 196;
    private const float Picture = 196;
    /// <summary>
    /// Where the texts begin: 14 before the picture, its 196, and 18 after it, which makes 228.
    /// </summary>
    private const float Left = Picture + 32;
    private const float Room = Space.Width - Left - Space.Inset;

    public static CloudSongItemController Add(GameObject list, CloudSong song) =>
        list.AddCell(Height, cell => Build(cell, song));

    private static CloudSongItemController Build(GameObject cell, CloudSong song)
    {
        var card = cell.AddCardAllOver();
        // Made before the other parts, because they bind their clicks to its methods and fill its
        // fields. The name gets 44 less than the full room, to stay clear of the star.
        var row = new CloudSongItemController
        {
            txtSongName = card.AddLabel("", TextStyle.Name, Room - 44),
            txtOwner = card.AddLabel("", TextStyle.Remark, 150),
        };
        row.txtSongName.At(Anchor.TopLeft, Left, 16);
        row.txtOwner.At(Anchor.TopLeft, Left, 48);
        AddStage(card, row, song);
        AddPlayed(card, row);
        AddStar(card, row);
        (row.btnLike, row.likeImage, row.txtLike) = AddVote(card, isUp: true, Left);
        (row.btnDislike, row.dislikeImage, row.txtDislike) = AddVote(card, isUp: false, Left + 122);
        row.btnLike.Clicked.Bind(row.OnLikeButtonClicked);
        row.btnDislike.Clicked.Bind(row.OnDislikeButtonClicked);
        // ShowSongs leaves out songs without difficulties, so a row from there has at least one
        // level.
        row.cloudDifficultyController = AddLevels(card, [.. song.AvailableDifficulties]);
        card.AddIconButton(Icon.Play, Skin.Amber, 70)
            .At(Anchor.BottomRight, 16, 18)
            .Clicked.Bind(row.OnPlaySongButtonClicked);
        // Joins the card last, when all the fields that Show needs are filled.
        return card.Add(row);
    }

    /// <summary>The way to the next page.</summary>
    public static LoadMoreSong AddMore(GameObject list) =>
        list.AddCell(
            Space.Button,
            cell =>
            {
                // Must exist before the button, whose click is bound to it.
                var more = new LoadMoreSong();
                cell.AddButton("More", Popups.Answer, Skin.Violet)
                    .At(Anchor.Middle)
                    .Clicked.Bind(more.LoadMoreSongCallback);
                return cell.Add(more);
            }
        );

    private static void AddStage(GameObject card, CloudSongItemController row, CloudSong song)
    {
        // Stands 168 high in a row of 196, so 14 stay free above and below when it is centred.
        var stage = card.AddFramed(new(Picture, Height - 28), SongStagePictures.PathOf(song.stage));
        var frame = stage.Covering().GameObject.Parent!.Parent!.At(Anchor.Left, 14);
        // Nothing else on the card lies as high, so the keys come here first.
        frame
            .Add(new Button { LeadsRow = true })
            .Sounding()
            .Clicked.Bind(row.OnPlaySongButtonClicked);
        row.stageAvatarLoader = AddLoader(stage);
        // From left to right: opponent, girlfriend, player. The last number is the place that
        // AddFace turns into a position.
        row.opponentAvatarLoader = AddFace(card, song, song.opponent, 0);
        row.girlfriendAvatarLoader = AddFace(card, song, song.girlFriend, 1);
        row.characterAvatarLoader = AddFace(card, song, song.character, 2);
    }

    private static ImageLoader AddFace(
        GameObject card,
        CloudSong song,
        BaseSongResource singer,
        int place
    )
    {
        // The middle singer stands further back: smaller, 44 instead of 52, and higher, 26 instead
        // of 14.
        bool isBehind = place == 1;
        var who = SongStagePictures.FaceOf(singer, song.stage);
        var face = card.AddFace(isBehind ? 44 : 52, who);
        // Hidden when there is neither a face from the game nor an address to load one from, as
        // for a singer drawn by lot.
        face.GameObject.SetActive(who.Length + singer.avatarUrl.Length > 0);
        // Places are 58 apart, and the smaller face is moved 6 more to stay near the middle. The
        // left edges come out at 5, 69 and 121, so the faces end at 57, 113 and 173 and do not
        // touch.
        face.At(Anchor.BottomLeft, (isBehind ? 11 : 5) + place * 58, isBehind ? 26 : 14);
        return AddLoader(face);
    }

    /// <summary>
    /// Sits on the image's own object and knows the image, which lets ShowPicture see whether a
    /// sprite is already there.
    /// </summary>
    private static ImageLoader AddLoader(Image image) =>
        image.GameObject.Add(new ImageLoader { image = image });

    private static void AddPlayed(GameObject card, CloudSongItemController row)
    {
        var played = card.AddFact(Icon.Play, "");
        // On the owner's line: that label is at most 150 wide, which leaves 10 between them. Show
        // hides it for songs that do not rise.
        row.totalPlayed = played.At(Anchor.TopLeft, Left + 160, 48);
        // Finds the label even if it is inactive at this moment.
        row.txtTotalPlayed = played.InChildren<Label>(includeInactive: true);
    }

    private static void AddStar(GameObject card, CloudSongItemController row)
    {
        var star = card.AddPressable("favourite", new(46), Skin.Paper).At(Anchor.TopRight, 16, 16);
        // The colour is only a start; Show paints the star for the song.
        row.favoriteIcon = star.GameObject.AddIcon(Icon.Star, 32, Palette.Idle);
        star.Clicked.Bind(row.OnFavoriteButtonClicked);
    }

    /// <summary>
    /// Returns the parts for the caller to store in the controller. Inside a width of 112, the
    /// thumb goes from 12 to 40 and the count from 46 to 104. The second vote starts 122 after the
    /// first, which leaves 10 between the buttons.
    /// </summary>
    private static (Button, Graphic, Label) AddVote(GameObject card, bool isUp, float left)
    {
        var name = isUp ? "like" : "dislike";
        var button = card.AddPressable(name, new(112, 40), Skin.Paper);
        var thumb = button.GameObject.AddPiece("thumb", new(28), new Thumb(isUp));
        thumb.At(Anchor.Left, 12).MovesWithButton();
        var count = button.GameObject.AddLabel("", new(18, Palette.Ink), 58);
        count.At(Anchor.Left, 46).MovesWithButton();
        return (button.At(Anchor.TopLeft, left, 82), thumb, count);
    }

    private static CloudDifficultyController AddLevels(GameObject card, GameDifficulty[] levels)
    {
        const float height = 42;
        const float width = 86;
        const float edge = 4;
        // Three levels give 3 * 86 + 2 * 4 = 266. The buttons then start at 4, 90 and 176, and the
        // last ends at 262, one edge before the end.
        var size = new Vector2(levels.Length * width + 2 * edge, height);
        var groove = card.AddPiece("levels", size, new Hole(Ground.Paper)).GameObject;
        groove.At(Anchor.BottomLeft, Left, 16);
        // Gets its items here in the order of the levels, before the row's Show calls it.
        var choice = groove.Add<CloudDifficultyController>();
        foreach (var (i, level) in levels.Index())
            choice.items.Add(
                AddLevel(groove, level, new(width, height - 2 * edge), edge + i * width)
            );
        return choice;
    }

    private static CloudDifficultyItemController AddLevel(
        GameObject groove,
        GameDifficulty level,
        Vector2 size,
        float left
    )
    {
        var button = new GameObject(level.ToString(), groove).Add<Button>().Sounding();
        button.Rectangle.SizeOffset = size;
        button.At(Anchor.Left, left);
        var owner = button.GameObject;
        // Holds the sheet that marks the chosen level and the name written on it, both children of
        // the button.
        var item = new CloudDifficultyItemController
        {
            DifficultMode = level,
            lit = owner.AddPiece("chosen", size, new Sheet(Skin.Paper, 50, 4)).GameObject,
            txtName = owner.AddText(
                level.ToString().ToUpperInvariant(),
                new(18, Palette.Ink),
                size.X - 10,
                0.5f
            ),
        };
        button.Clicked.Bind(item.OnSelectedCallback);
        return owner.Add(item);
    }
}
