using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Shooting;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>
/// What lies above the songs: a title, the search beside all that counts for every song, and the tabs. Most of it is there for
/// each way to play.
/// </summary>
internal sealed class FreePlayHead
{
    private const float SearchTop = 108;
    private const float TabsTop = 184;

    /// <summary>The width of the button that chooses it.</summary>
    private const float Difficulty = 146;

    private readonly GameObject screen;
    private readonly GameObject choices;
    private readonly GameObject tabs;
    private readonly GameObject difficulty;
    private readonly TextField search;

    public FreePlayHead(GameObject screen, GameObject templates, FreePlayController free)
    {
        this.screen = screen;
        var songs = free.listSongController;
        choices = AddHeadLine(screen, "choices", Space.IconButton, SearchTop);
        search = choices.AddSearch("Song or singer", 0);
        search.Rectangle.Grow = 1;
        search.findings = songs.scroller;
        free.help = BoostButton.AddTo(choices, isSquare: true).GameObject;
        choices
            .AddIconButton(Icon.Shuffle, Skin.Paper, isSquare: true)
            .Clicked.Bind(songs.OnClickPlayRandomSong);
        var level = choices.AddDifficultyButton(Difficulty);
        level.onValueChanged = songs.scroller.RefreshVisible;
        difficulty = level.GameObject;

        tabs = AddHeadLine(screen, "tabs", TabStrip.Height, TabsTop);
        free.tabBar = TabStrip.Add(tabs, templates, free);
        free.tabBar.searchInputField = search;
        search.Changed.Bind(free.tabBar.OnSearch);
    }

    /// <summary>From edge to edge. One member takes the room that the others leave.</summary>
    public static GameObject AddHeadLine(GameObject screen, string name, float height, float top)
    {
        var line = new GameObject(name, screen).Add(
            new Row { Spacing = new(Space.Gap, 0), Align = new(0, 0.5f) }
        );
        line.Transform.Rectangle!.SizeOffset = new(0, height);
        return line.GameObject.Across(Anchor.Top, Space.Edge, Space.Edge, top);
    }

    /// <summary>What is seen here while songs are played so.</summary>
    public List<GameObject> Furnish(
        GameMode mode,
        MenuController controller,
        GameObject templates,
        FreePlayController free
    )
    {
        var traits = GameModes.Of(mode);
        var title = screen.AddText(traits.English, TextStyle.Title, Purse.HeadingRoom);
        List<GameObject> seen =
        [
            title.At(Anchor.TopLeft, 102, 28).GameObject,
            traits.Difficulty is { } always
                ? choices.AddDifficultyBadge(always, Difficulty)
                : difficulty,
            mode == GameMode.PracticeFreePlay
                ? PracticeTabs.Add(tabs, templates, free.listSongController, search).GameObject
                : free.tabBar.GameObject,
        ];
        if (mode == GameMode.FreePlayShottingGame)
            seen.Add(WeaponsScreen.AddWayIn(tabs, controller));
        return seen;
    }
}
