/*
 * Builds the word puzzle as a template that a stage can name by its path. Build creates the
 * controller with the rules and the WordHouse with the show, then fills the fields of both while
 * it puts the objects together. The panel holds what is played with, the clock and the tiles; the
 * house holds the night, the front with its windows, and the task. They are separate since the
 * panel vanishes the moment a puzzle ends, while the house stays to show the result and fades.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.WordGame;

/// <summary>
/// A house in the night over the lanes: somebody waits behind each of its windows, and opens it when his letter is called.
/// Stages name it in their files and bring the words.
/// </summary>
internal static class WordGameLook
{
    public const string Path = "maps/WordGame";
    /// <summary>
    /// Both tiles and windows are made in this number, and Play cuts a longer word to it: of eight
    /// letters the last is dropped.
    /// </summary>
    public const int MostLetters = 7;

    /// <summary>Over all that is in the lanes.</summary>
    private const int Order = 200;
    private const float HouseTop = 58;
    /// <summary>
    /// Seven windows of 74 with six gaps take 548 of the 612 that the house is wide.
    /// </summary>
    private const float WindowGap = 5;

    private static readonly Vector2 HouseSize = new(612, 400);
    private static readonly TextStyle OnTile = TextStyle.Headline with { Size = 66 };
    private static readonly TextStyle OnClock = TextStyle.Headline with { Size = 56 };

    public static void Define(World world) => Templates.Define(world, Path, Build);

    private static void Build(GameObject root)
    {
        root.Add(new Canvas { sortingOrder = Order });
        var game = new TextGameController { missingAlphaBet = LetterWindows.Paint() };
        var look = new WordHouse { game = game };
        // The panel has to be added before the house: the controller takes the first child of the
        // root for its panel, and opens and closes that.
        look.panel = AddPanel(root, game, look);
        look.house = AddHouse(root, game, look);
        root.Add(game);
        root.Add(look);
        root.Add(new SelfSpelling { game = game });
        root.Add(new TypedSpelling { game = game });
    }

    private static Rectangle AddPanel(GameObject root, TextGameController game, WordHouse look)
    {
        var panel = new GameObject("panel", root).Add<Rectangle>().Fill();
        // The controller counts as open while the panel is active, so it has to start hidden; Play
        // shows it.
        panel.GameObject.SetActive(false);
        look.clock = panel.GameObject.AddPiece("clock", new(118), new HouseClock(1));
        // The same spot as the unlit clock on the front, which lies 62 below HouseTop, so this one
        // covers it while time runs. WordHouse shifts panel and yard by the same amount to keep
        // them together.
        look.clock.At(Anchor.Top, 0, HouseTop + 62);
        var seconds = look.clock.GameObject.AddLabel("", OnClock, 90, 0.5f).At(Anchor.Middle, 0, 1);
        game.timeCountDown = seconds.GameObject.Add(new TimeCountDown { updateInterval = 0.1f });
        game.textList =
        [
            .. Enumerable.Range(0, MostLetters).Select(_ => AddTile(panel.GameObject)),
        ];
        return panel;
    }

    /// <summary>
    /// The label has to stay below the tile: TileOf looks for the OnTapSprite among its parents,
    /// and a tap reads the letter from the tile's children. No place is given, since WordHouse sets
    /// the tiles out for each word.
    /// </summary>
    private static Label AddTile(GameObject panel)
    {
        var face = new Pressable(Skin.Paper, 36, OnPaper: false, ControlState.Normal);
        var tile = panel.AddPiece("tile", WordHouse.Tile, face).GameObject;
        // It hangs by its upper edge.
        tile.Add(new BoxCollider { size = WordHouse.Tile, offset = new(0, -WordHouse.Tile.Y / 2) });
        tile.Add<OnTapSprite>();
        return tile.AddLabel("", OnTile, 100, 0.5f).At(Anchor.Middle);
    }

    private static Rectangle AddHouse(GameObject root, TextGameController game, WordHouse look)
    {
        var house = new GameObject("house", root).Add<Rectangle>().Fill();
        // One below the canvas of the root, so that the clock and tiles of the panel stay in front
        // of the house.
        house.GameObject.Add(new Canvas { sortingOrder = Order - 1 });
        look.fade = house.GameObject.Add(new AlphaGroup { alpha = 0 });
        house.GameObject.AddPiece("night", default, new StarryNight()).Rectangle.Fill(new(-20));
        // Gets its size from WordHouse.CoverLanes, and keeps touches from the lanes while the
        // puzzle is open.
        look.lanes = house.GameObject.Add<BoxCollider>();
        // Apart from the night, so that WordHouse can move the house down while the sky goes on
        // covering the lanes.
        look.yard = new GameObject("yard", house.GameObject).Add<Rectangle>().Fill();
        var yard = look.yard.GameObject;
        look.beams = yard.AddPiece("beams", new(980), new Sunbeams(Palette.AmberLight));
        // Centres the beams on the house: 200 is half its height and 490 half of theirs, so they
        // begin at -232.
        look.beams.At(Anchor.Top, 0, HouseTop + 200 - 490);
        var front = yard.AddPiece("front", HouseSize, new HouseFront());
        (look.task, look.reward) = AddTask(yard);
        look.front = front.At(Anchor.Top, 0, HouseTop).GameObject;
        // With nothing left it has no ring. It is seen once the panel is gone, and carries the
        // star for a word that was found.
        var face = look.front.AddPiece("clock", new(118), new HouseClock(0)).At(Anchor.Top, 0, 62);
        look.star = face.GameObject.AddIcon(Icon.Star, 62, Skin.Amber.Bottom).At(Anchor.Middle);
        look.star.GameObject.Name = "star";
        var windows = new GameObject("windows", look.front).Add(
            new Row { Spacing = new(WindowGap, 0), Align = new(0.5f) }
        );
        windows.Transform.Rectangle!.Place(
            Anchor.Bottom,
            new(0, 44),
            new(HouseSize.X, LetterWindows.Size.Y)
        );
        game.missingTextList =
        [
            .. Enumerable.Range(0, MostLetters).Select(_ => AddWindow(windows.GameObject)),
        ];
        // Beside the yard and not in it, so the confetti fills the whole house area and does not
        // shift with the front.
        look.party = new GameObject("party", house.GameObject).Add<Rectangle>().Fill().GameObject;
        Confetti.Add(look.party, 1);
        return house;
    }

    /// <summary>What there is to do, between the house and the letters.</summary>
    private static (Label Task, Label Reward) AddTask(GameObject yard)
    {
        var task = new GameObject("task", yard).Add(
            new Row { Spacing = new(12, 0), Align = new(0.5f) }
        );
        // Starts at 462, 4 below the house, and ends at 498, which leaves 10 above the first row
        // of tiles at 508.
        task.Transform.Rectangle!.Place(
            Anchor.Top,
            new(0, -HouseTop - HouseSize.Y - 4),
            new(HouseSize.X, 36)
        );
        var words = task.GameObject.AddLabel("", new(28, Palette.Paper));
        return (words, task.GameObject.AddBadge("", Skin.Berry, Icon.Heart));
    }

    /// <summary>
    /// The shutters have to be the window's first child: the controller hides that child to reveal
    /// a letter, and WordHouse does so for all when the word is lost. Their AlphaGroup lets
    /// WordHouse thin them to 0.42 when the letters may be read through them.
    /// </summary>
    private static ImageAnimate AddWindow(GameObject row)
    {
        var window = row.AddPicture(LetterWindows.Size);
        window.keepsShape = false;
        var shutters = new HouseWindow(WindowLight.Hidden);
        var cover = window.GameObject.AddPiece("shutters", default, shutters);
        cover.Rectangle.Fill();
        cover.GameObject.Add<AlphaGroup>();
        return window.GameObject.Add<ImageAnimate>();
    }
}
