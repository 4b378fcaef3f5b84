/*
 * Builds the statistics screen in code. Build lays out the face, name, stage, points and song
 * rows, and hands the labels and images to a PlayerStatisticsUI that fills them later. That panel
 * then goes to a PlayerStatisticsCanvasManager, whose Close is bound to the back button. The
 * helpers each return the piece that their caller still has to fill or build upon.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Profile;

/// <summary>A player and what he sings best, with both favourite singers on a small stage.</summary>
internal static class PlayerStatisticsLook
{
    private const int Order = 970;
    private const int Tempo = 100;
    private const float StageTop = 330;
    private const float StageHeight = 538;
    /// <summary>
    /// Follows from the stage: 330 + 538 = 868, plus one gap. Moving or resizing the stage moves
    /// the rows with it.
    /// </summary>
    private const float RowsTop = StageTop + StageHeight + Space.Gap;
    private const float Row = 104;

    public static void Build(GameObject root)
    {
        root.BecomeCanvas(Order);
        root.AddEvening().holdsPresses = true;
        var screen = root.SafeArea();
        var face = screen.AddPlayerFace(132).At(Anchor.TopLeft, 124, 150);
        var name = screen.AddLabel("", TextStyle.Title with { Size = 58 }, 300);
        var stage = AddStage(screen);
        // The singers need the panel as their beat, and the panel needs the singers, so it is made
        // with both left null. They have to be set before anything opens the panel.
        var panel = new PlayerStatisticsUI
        {
            bpm = Tempo,
            playerNameTxt = name.At(Anchor.TopLeft, 296, 132),
            playerAvatarImg = face.image,
            playerFrameBorderUI = face.frame,
            totalPPTxt = AddPoints(screen),
            maxPPOfSongTxt = AddRow(screen, 0, Icon.Crown, Skin.Gold, "Best song"),
            favoriteSongTxt = AddRow(screen, 1, Icon.Heart, Skin.Berry, "Sung most"),
            favoriteBF = null!,
            favoriteGF = null!,
        };
        panel.favoriteBF = AddSinger(stage, panel, 134, "wick");
        panel.favoriteGF = AddSinger(stage, panel, -130, "nell");
        // Comes after both singers are set, so the panel does not join the screen half made.
        root.Add(panel);
        var manager = new PlayerStatisticsCanvasManager { playerStatisticsUI = panel };
        screen.AddBack().Clicked.Bind(manager.Close);
        root.Add(manager);
    }

    private static GameObject AddStage(GameObject screen)
    {
        var picture = screen.AddFramed(new(Space.Width, StageHeight), "pictures/weeks/theatre");
        // The direct parent of the picture is returned, and the singers are placed in it. The
        // object around that one is what moves to StageTop.
        var window = picture.Covering().GameObject.Parent!;
        window.Parent!.At(Anchor.Top, 0, StageTop);
        return window;
    }

    private static FavoriteSinger AddSinger(
        GameObject stage,
        PlayerStatisticsUI panel,
        float x,
        string usual
    )
    {
        var place = new GameObject(usual, stage);
        place.Add<Rectangle>().SizeOffset = default;
        place.At(Anchor.Bottom, x, 72);
        place.AddPiece("shadow", new(214, 31), new Footing());
        var image = place.AddPicture(new(400, 280));
        // Held by its lower edge, so the picture stands on the place and does not centre on it.
        image.Rectangle.Pivot = Anchor.Bottom;
        // The panel is the beat, so both singers dance to the bpm that Build gave it.
        return place.Add(
            new FavoriteSinger
            {
                image = image,
                usual = Dancer.StandingOf(usual),
                beat = panel,
            }
        );
    }

    private static Label AddPoints(GameObject screen)
    {
        var sign = screen.AddPiece("points", new(210, 54), new Sheet(Skin.Paper, 60));
        var owner = sign.At(Anchor.TopLeft, 296, 212).GameObject;
        owner.AddRosette(Icon.Star, Skin.Violet, 46).At(Anchor.Left, 5);
        owner.AddLabel("PP", new(20, Palette.Quiet), 36).At(Anchor.Right, 12, -3);
        // Holds the number alone, as "PP" has its own label. It must stay a direct child of the
        // sign: PlayerStatisticsUI hides the label's parent to hide the whole sign.
        return owner.AddLabel("", TextStyle.Figure with { Size = 32 }, 96).At(Anchor.Left, 62);
    }

    private static Label AddRow(GameObject screen, int place, Icon icon, Skin skin, string english)
    {
        var card = screen.AddCard(new(Space.Width, Row));
        // Row 0 lies at RowsTop, and row 1 lies 104 and one gap lower.
        card.At(Anchor.Top, 0, RowsTop + place * (Row + Space.Gap));
        card.AddRosette(icon, skin, 72).At(Anchor.Left, Space.Inset);
        card.AddText(english, TextStyle.Remark, 440).At(Anchor.Left, 112, -20);
        return card.AddLabel("", TextStyle.Name with { Size = 28 }, 440).At(Anchor.Left, 112, 15);
    }
}
