/*
 * Builds the canvas of the main menu and gives the controller what it works with later: the texts
 * for week and song count, and in waysIn the button that stands for each game mode. Build hangs
 * garland, back key, player tag, purse and navigation bar on the safe area, then fills the room
 * between with a column of story poster, two smaller posters and tiles. The controller must exist
 * before, since the parts bind their clicks to it and write into it.
 */
using System.Collections.Immutable;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Events;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Selection;

/// <summary>
/// The choice of what to do. The further down, the more often it is pressed: lanterns on the garland for what is done now and
/// then, posters for playing, small tiles for other ways to play, the bar for the rest.
/// </summary>
internal static class MenuScreen
{
    private const float PostersTop = 286;
    private const float Half = (Space.Width - Space.Gap) / 2;

    /// <summary>
    /// The order matters: the first sings and the second drums on the story poster, the third
    /// dances on the one for free play. ModeSelectScene reads them all in before the menu is built.
    /// </summary>
    public static readonly ImmutableArray<string> Singers = ["wick", "nell", "baron"];

    /// <summary>
    /// Returns the whole canvas, not the safe area in it that most of the menu hangs on.
    /// </summary>
    public static GameObject Build(ModeSelectController controller, BPMTick beat)
    {
        var canvas = Screens.AddCanvas("Menu");
        canvas.AddEvening();
        var screen = canvas.SafeArea();
        MenuLantern.AddGarland(screen, controller);
        AddBackKey(screen, controller);
        var name = PlayerNamePopup.Build(canvas);
        screen.AddPlayerTag(240, name).At(Anchor.TopLeft, Space.Edge, 31);
        screen.AddPurse();
        // The bar is added before the posters because its height decides where their column ends;
        // 22 more keep the tiles clear of it.
        float foot = screen.AddMainNavigation(controller, Destination.Play) + 22;
        var posters = new GameObject("posters", screen);
        posters.Add(new Column { FillAcross = true, Spacing = new(0, Space.Gap) });
        posters.Transform.Rectangle!.Fill(new(Space.Edge, foot, Space.Edge, PostersTop));
        AddStory(posters, controller, beat);
        var pair = new GameObject("pair", posters);
        pair.Add(new Row { FillAcross = true, Spacing = new(Space.Gap, 0) });
        // Shares the height that the tiles leave over with the story, which has 1.7: of 540 units,
        // the pair gets 200 and the story 340.
        pair.Transform.Rectangle!.Grow = 1;
        AddSongs(pair, controller, beat);
        NewsPoster.Add(pair, Half, beat);
        MenuTiles.Add(posters, canvas, controller);
        posters.LetSettle();
        return canvas;
    }

    /// <summary>Escape leads to the title screen; to the finger, "More" does. A key needs a free place to press on: the last corner.</summary>
    private static void AddBackKey(GameObject screen, ModeSelectController controller)
    {
        var back = new GameObject("back", screen).Add<Button>().TakesBackKey();
        back.Get<ButtonKey>()!.needsOwnPress = true;
        back.Rectangle.SizeOffset = new(4);
        back.At(Anchor.TopLeft).Clicked.Bind(controller.OnClickHome);
    }

    private static void AddStory(GameObject posters, ModeSelectController controller, BPMTick beat)
    {
        var size = new Vector2(Space.Width, 0);
        var story = posters.AddPoster(size, "pictures/menu/story", "Story", 64, isShaded: false);
        story.Rectangle.Grow = 1.7f;
        story.Clicked.Bind(controller.OnClickStoryMode);
        story.IsForFingers = true;
        var poster = story.GameObject;
        // Looked up before the label for the week is added, so that InChildren can't find that one
        // instead.
        var title = poster.InChildren<Label>(includeInactive: true)!.GameObject;
        controller.weekText = poster.AddLabel("", new(22, Palette.Paper), 270);
        controller.weekText.At(Anchor.TopLeft, 34, 102);
        var go = poster.AddButton("Sing", new(186, 58), Skin.Amber);
        go.At(Anchor.BottomLeft, 30, 28).Clicked.Bind(controller.OnClickStoryMode);
        // The button stands for the story here, though the whole poster leads there too. Free play
        // has no button of its own and enters its poster.
        controller.waysIn[GameMode.StoryMode] = go;
        var drummer = poster.AddDancer(Singers[1], 0.98f, beat).At(Anchor.BottomRight, 110, 46);
        // Shares the drummer's place to the unit and starts switched off, so that the two don't
        // stand in each other. The first OwnChoice below gets both.
        var understudy = poster.AddVisitor("posy", 0.98f, beat).At(Anchor.BottomRight, 110, 46);
        understudy.GameObject.SetActive(false);
        var singer = poster.AddDancer(Singers[0], 1.12f, beat).At(Anchor.BottomRight, 258, 62);
        poster.Add(
            new OwnChoice
            {
                usual = drummer,
                isDrummer = true,
                understudy = understudy.GameObject,
            }
        );
        poster.Add(new OwnChoice { usual = singer });
        // In some languages it reaches to whoever sings.
        title.SiblingIndex = poster.Children.Count - 1;
    }

    private static void AddSongs(GameObject pair, ModeSelectController controller, BPMTick beat)
    {
        var size = new Vector2(Half, 0);
        var songs = pair.AddPoster(size, "pictures/menu/songs", "Free play", 40, isShaded: false);
        songs.Rectangle.Grow = 1;
        songs.Clicked.Bind(controller.OnClickFreePlay);
        controller.waysIn[GameMode.FreePlay] = songs;
        var poster = songs.GameObject;
        controller.songCountText = poster.AddLabel("", new(18, Palette.Paper), 200);
        controller.songCountText.At(Anchor.TopLeft, 31, 72);
        poster.AddDancer(Singers[2], 0.68f, beat).At(Anchor.BottomRight, 70, 22);
    }
}
