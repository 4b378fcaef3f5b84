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
    private const float ChoicesTop = 452;
    private const float ListTop = ChoicesTop + 72;
    private const float Difficulty = 146;
    private const float Stars = 24;

    public static GameObject Build(ModeSelectController menu)
    {
        var canvas = Screens.AddCanvas("HopSongs");
        canvas.SetActive(false);
        AddCanal(canvas);
        var screen = canvas.SafeArea();
        var templates = screen.AddTemplates();
        var songs = AddList(screen, templates);
        screen.AddHeading("Hop runner").Clicked.Bind(menu.CloseSubScreen);
        screen.AddPurse(hasGems: false);
        var search = AddSearch(canvas, screen, templates);
        search.findings = songs.scroller;
        search.Changed.Bind(songs.OnSearchSong);
        screen
            .AddDifficultyButton(Difficulty)
            .At(Anchor.TopRight, Space.Edge, ChoicesTop + 4)
            .onValueChanged = songs.scroller.RefreshVisible;
        return canvas;
    }

    /// <summary>Beside it, the best songs and help for a song can be found at once.</summary>
    private static TextField AddSearch(GameObject canvas, GameObject screen, GameObject templates)
    {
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
        stage.Transform.Rectangle!.SizeOffset = new(2 * gate);
        stage.GameObject.At(Anchor.Top, 0, HopScenery.GateHeight * 640 - gate);
        stage.AddSinger("wick", new(0, 2.66f), 1);
        var road = new HopRoad { sortingOrder = -1000 };
        canvas.Add(road);
        canvas.Add(new Drifting { road = road, night = canvas.AddNight() });
    }

    private static ListSongController AddList(GameObject screen, GameObject templates)
    {
        var songs = FreePlayScreen.AddList(screen, templates, ListTop);
        songs.gameMode = GameMode.TilesHopFreePlay;
        songs.songPrefab = AddEntry(templates);
        songs.GameObject.Add(new Refreshing { songs = songs });
        return songs;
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
            World.Tweens.Kill(night);
            night.color = night.color.WithAlpha(1);
        }

        protected override void OnFrame()
        {
            road.along += Clock.FrameTime * Speed;
            if (isPainted || !road.IsPainted)
                return;
            isPainted = true;
            night.FadeTo(0, DawnSeconds);
        }
    }

    /// <summary>Who comes back from a song finds what it has brought, where he left the list.</summary>
    private sealed class Refreshing : Component
    {
        public required ListSongController songs;

        private static FreePlaySelection Last => FreePlaySelection.Of(GameMode.TilesHopFreePlay);

        protected override void OnEnabled()
        {
            songs.Clear();
            StartRoutine(LoadLater());
        }

        /// <summary>The list is made a frame after its screen: both together would be felt.</summary>
        private IEnumerator LoadLater()
        {
            yield return null;
            yield return songs.MakeAhead();
            songs.loadListSong(songs.currentTab, scrollIndex: Last.scrollIndex);
            songs.LeadKeysTo(Last.song);
        }

        protected override void OnDisabled() => Last.Keep(songs);
    }
}
