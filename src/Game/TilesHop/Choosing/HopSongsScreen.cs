/*
 * Builds the screen on which a song for the hop runner is picked, with a moving canal behind it.
 * Build makes an inactive canvas, lays the canal first and then ties the parts together: tabs and
 * search field work on the same list, the difficulty button redraws its visible rows, and a song
 * picked in the SongManager popup is written into the search field. Drifting runs the backdrop:
 * when enabled it has the road painted anew, and it fades the night away once that is done.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.TilesHop;

/// <summary>The songs of the hop runner, over the canal that they are played on. Its water goes by slowly.</summary>
internal static class HopSongsScreen
{
    /// <summary>
    /// The three tops build on one another, so a change here moves the tabs and the list along:
    /// 424, then 424 + 72 = 496, then 496 + 78 = 574.
    /// </summary>
    private const float ChoicesTop = 424;
    private const float TabsTop = ChoicesTop + 72;
    private const float ListTop = TabsTop + 78;
    private const float Difficulty = 146;
    private const float Stars = 24;

    public static GameObject Build(MenuController menu)
    {
        var canvas = Screens.AddCanvas("HopSongs");
        canvas.SetActive(false);
        AddCanal(canvas);
        var screen = canvas.SafeArea();
        var templates = screen.AddTemplates();
        var songs = FreePlayScreen.AddList(screen, templates, ListTop);
        screen.AddHeading("Hop runner").Clicked.Bind(menu.CloseSubScreen);
        screen.AddPurse(hasGems: false);
        var search = AddSearch(canvas, screen, templates);
        search.findings = songs.scroller;
        var entry = AddEntry(templates);
        var free = new FreePlayController { listSongController = songs };
        free.freePlaySettings =
        [
            new()
            {
                gameMode = GameMode.TilesHopFreePlay,
                songPrefab = entry,
                songWithButtonPlayFullPrefab = entry,
            },
        ];
        var tabs = FreePlayHead.AddHeadLine(screen, "tabs", TabStrip.Height, TabsTop);
        // The tab bar must exist before the search field is tied to it in both directions: the bar
        // knows the field, and the field's changes go to OnSearch.
        free.tabBar = TabStrip.Add(tabs, templates, free);
        free.tabBar.searchInputField = search;
        search.Changed.Bind(free.tabBar.OnSearch);
        screen
            .AddDifficultyButton(Difficulty)
            .At(
                Anchor.TopRight,
                Space.Edge,
                ChoicesTop + (Space.IconButton - DifficultyButton.Height) / 2
            )
            .onValueChanged = songs.scroller.RefreshVisible;
        screen.Add(free);
        return canvas;
    }

    /// <summary>Beside it, the best songs and help for a song can be found at once.</summary>
    private static TextField AddSearch(GameObject canvas, GameObject screen, GameObject templates)
    {
        // The room to the right of the search field: the difficulty button, two icon buttons and
        // three gaps. Counted from the right, the star lies at 146 + Gap and the boost button at
        // 146 + IconButton + 2 * Gap, which is what others - IconButton - Gap comes to.
        const float others = Difficulty + 2 * Space.IconButton + 3 * Space.Gap;
        var search = screen.AddSearch("Song or singer", Space.Width - others);
        search.Across(Anchor.Top, Space.Edge, Space.Edge + others, ChoicesTop);
        var best = SongManager.Add(canvas, templates);
        best.Chosen += song => search.Value = song;
        screen
            .AddIconButton(Icon.Star, Skin.Paper, isSquare: true)
            .At(Anchor.TopRight, Space.Edge + Difficulty + Space.Gap, ChoicesTop)
            .Clicked.Bind(() => best.GameObject.SetActive(true));
        BoostButton
            .AddTo(screen, isSquare: true)
            .At(Anchor.TopRight, Space.Edge + others - Space.IconButton - Space.Gap, ChoicesTop);
        return search;
    }

    private static void AddCanal(GameObject canvas)
    {
        const float gate = HopScenery.GateRadius * 640;
        var stage = LiveStage.Add(canvas, "market", middle: 3.8f, height: 2.5f);
        // Twice the radius makes the stage a square around the circle of the gate, and taking one
        // radius off its top puts the middle at GateHeight * 640.
        stage.Transform.Rectangle!.SizeOffset = new(2 * gate);
        stage.GameObject.At(Anchor.Top, 0, HopScenery.GateHeight * 640 - gate);
        stage.AddSinger("wick", new(0, 2.66f), 1);
        var road = new HopRoad { sortingOrder = -1000 };
        canvas.Add(road);
        canvas.Add(new Drifting { road = road, night = canvas.AddNight() });
    }

    private static SongUI AddEntry(GameObject templates)
    {
        var entry = new TilesHopSongUI();
        var row = templates.AddSideGameRow(entry, hasSides: true);
        var details = row.highScore!.GameObject.Parent!;
        entry.holder = SongHolder.Add(details, Stars);
        entry.holder.GameObject.SiblingIndex = 0;
        return row;
    }

    /// <summary>Paints the canal anew for every visit, and lets it pass by. Until it is painted, night lies over it.</summary>
    private sealed class Drifting : Component
    {
        private const float Speed = 1.8f;
        private const float DawnSeconds = 0.4f;

        public required HopRoad road;
        public required Image night;

        private bool isPainted;

        protected override void OnEnabled()
        {
            road.Paint();
            isPainted = false;
            // A fade left from an earlier visit would go on lowering the alpha that the next line
            // sets to 1.
            World.Tweens.Kill(night);
            night.color = night.color.WithAlpha(1);
        }

        protected override void OnFrame()
        {
            road.along += Clock.FrameTime * Speed;
            // The road moves on in any case, but the fade waits until the road reports that it is
            // painted. After that isPainted keeps later frames from starting it again.
            if (isPainted || !road.IsPainted)
                return;
            isPainted = true;
            night.FadeTo(0, DawnSeconds);
        }
    }
}
