using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>What all boards are composed of.</summary>
internal static class BoardLook
{
    /// <summary>Of the lower edge, what the player's own row takes while it stands there.</summary>
    private const float OwnRoom = PlayerRows.Height + 2 * Margin;
    private const float Margin = 22;
    private const float Gap = 10;

    /// <summary>Where the winners dance.</summary>
    public const float Floor = 284;
    private const float ListTop = 306;

    /// <summary>Gives a controller all that it shows: winners, rows, and what stands in their place.</summary>
    /// <param name="foot">What else lies along the lower edge of the screen.</param>
    /// <param name="head">What else lies between the winners and the rows.</param>
    public static void Furnish(
        GameObject canvas,
        BoardController board,
        float foot = 0,
        float head = 0
    )
    {
        var screen = canvas.SafeArea();
        var winners = new GameObject("winners", screen);
        winners.Add<Rectangle>().Fill();
        board.winners = winners.Add(new Winners { floor = Floor });
        board.list = screen.AddRankedList(ListTop + head, foot);
        board.busy = BusyRing.Add(screen, 90);
        board.busy.At(Anchor.Middle, 0, -60);
        board.nobody = screen.AddEmptyNote(Emoji.Confused, "Nobody here yet");
        var silence = screen.AddEmptyNote(
            Emoji.Crying,
            "Could not load the leaderboard, please try again later!"
        );
        silence
            .AddButton("Try again", Popups.Answer, Skin.Violet)
            .At(Anchor.Middle, 0, -160)
            .Clicked.Bind(board.FetchLeaderboard);
        board.somethingWentWrong = silence.Add<SomethingWentWrong>();
        board.playerNamePopup = PlayerNamePopup.Build(canvas);
    }

    /// <summary>Rows from some height down, and the player's own one at their foot.</summary>
    /// <inheritdoc cref="Furnish"/>
    public static RankedList AddRankedList(this GameObject screen, float top, float foot = 0)
    {
        var templates = screen.AddTemplates();
        var scroller = new GameObject("list", screen).Add(
            new ScrollList { spacing = Gap, padding = new(Space.Edge, OwnRoom, Space.Edge, 12) }
        );
        scroller.Rectangle.Fill(new(0, foot, 0, top));
        Eaves.Add(scroller);
        var ground = screen.AddFoot(foot);
        var noRank = ground
            .AddText("", TextStyle.Caption with { Size = 24 }, Space.Width, 0.5f)
            .At(Anchor.Bottom, 0, foot + OwnRoom / 2 - 14);
        var own = AddRow(ground, out var end);
        own.Across(Anchor.Bottom, Space.Edge, Space.Edge, foot + Margin - 2);
        var arrow = end.AddIconButton(Icon.Down, Skin.Amber, 48);
        var list = new RankedList
        {
            scroller = scroller,
            template = AddRow(templates, out _),
            myPlayerItem = own,
            foot = ground,
            noRank = noRank,
            arrow = arrow.GameObject,
        };
        list.template.Get<Button>()!.Clicked.Bind(list.template.OnClick);
        arrow.Clicked.Bind(list.OnScrollToMyPlayerIndex);
        own.Get<Button>()!.Clicked.Bind(list.OnScrollToMyPlayerIndex);
        scroller.Scrolled.Bind(list.OnScrolled);
        return scroller.GameObject.Add(list);
    }

    /// <summary>Ground over the lower end of a list, for what is about the player himself.</summary>
    public static GameObject AddFoot(this GameObject screen, float foot = 0)
    {
        var ground = new GameObject("foot", screen);
        ground.Add<Rectangle>().Fill();
        ground
            .AddPiece("ground", new(0, foot + OwnRoom), new Hill(), holdsPresses: true)
            .Across(Anchor.Bottom, 0, 0);
        return ground;
    }

    private static LeaderboardItemController AddRow(GameObject parent, out GameObject end)
    {
        var row = parent.AddPlayerRow(out var place, out var face);
        end = row.End;
        var score = end.AddCups("", TextStyle.Figure.Size);
        return row.Row.GameObject.Add(
            new LeaderboardItemController
            {
                txtPlayerName = row.Name,
                txtOrder = place,
                textPlayerScore = score.InChildren<Label>(includeInactive: true)!,
                cup = score.Find("cup")!,
                avatar = face,
            }
        );
    }
}
