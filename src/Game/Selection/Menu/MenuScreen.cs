using System.Collections.Immutable;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame.Overlays;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Shared;

namespace Lanternfall.Game.Selection.Menu;

/// <summary>The choice of how to play.</summary>
internal static class MenuScreen
{
    private const float LogoTop = 106;
    private const float CardsTop = 272;
    private const float Foot = 30;

    public static readonly ImmutableArray<string> Singers = ["wick", "nell", "baron"];

    public static GameObject Build(ModeSelectController controller, BPMTick beat)
    {
        var canvas = Screens.AddCanvas("Menu");
        canvas.AddEvening();
        var screen = canvas.SafeArea();
        var back = screen.AddIconButton(Icon.Back, Skin.Paper).TakesBackKey();
        back.At(Anchor.TopLeft, Space.Edge, 26).Clicked.Bind(controller.OnClickHome);
        screen.AddPurse(hasGems: true);
        screen.AddPicture(new(540, 162), "pictures/logo").At(Anchor.Top, 0, LogoTop);
        var cards = new GameObject("cards", screen);
        cards.Add(new Column { FillAcross = true, Spacing = new(0, Space.Gap) });
        cards.Transform.Rectangle!.Fill(new(Space.Edge, Foot, Space.Edge, CardsTop));
        AddStory(cards, controller, beat);
        AddFreePlay(cards, controller, beat);
        AddOthers(cards, controller, AddWarning(canvas));
        cards.LetSettle();
        return canvas;
    }

    private static void AddStory(GameObject cards, ModeSelectController controller, BPMTick beat)
    {
        var way = cards.AddWay(MenuArt.Story, "Story", "Continue", controller.OnClickStoryMode);
        way.Rectangle.Grow = 1.2f;
        controller.weekText = way.AddDetail();
        way.AddDancer(beat, Singers[0], 1.05f, 252, 58);
        way.AddDancer(beat, Singers[1], 0.9f, 92, 44);
    }

    private static void AddFreePlay(GameObject cards, ModeSelectController controller, BPMTick beat)
    {
        var way = cards.AddWay(
            MenuArt.Songs,
            "Free play",
            "Pick a song",
            controller.OnClickFreePlay
        );
        way.Rectangle.Grow = 1;
        controller.songCountText = way.AddDetail();
        way.AddDancer(beat, Singers[2], 1.05f, 172, 34);
        AddNote(0, 236, 50);
        AddNote(1, 306, -34);
        AddNote(2, 44, 74);
        AddNote(3, 26, -26);

        void AddNote(int lane, float x, float y)
        {
            var note = way.GameObject.AddPicture(new(54), $"pictures/notes#note-{lane}");
            note.At(Anchor.Right, x, y);
            note.GameObject.Add(new Swaying { height = 4 + lane, degrees = 6 - lane * 2 });
        }
    }

    private static void AddOthers(
        GameObject cards,
        ModeSelectController controller,
        SomethingWentWrong warning
    )
    {
        var others = new GameObject("others", cards);
        others.Add(new Row { FillAcross = true, Spacing = new(Space.Gap, 0) });
        others.Transform.Rectangle!.SizeOffset = new(0, Ways.SmallHeight);
        var rising = others.AddSmallWay(Icon.Rise, Skin.Sky, "Notes up", "Upside down");
        rising.Clicked.Bind(controller.OnClickStoryModeNoteUp);
        rising.AddLocker(new NodeUpModeLocker { modeWarning = warning });
        others
            .AddSmallWay(Icon.Target, Skin.Leaf, "Practice", "Nothing counts")
            .Clicked.Bind(controller.OnClickPracticeFreePlay);
    }

    /// <summary>Says what is missing for a way that is still closed.</summary>
    private static SomethingWentWrong AddWarning(GameObject canvas)
    {
        var panel = canvas.AddPopupLayer();
        var sheet = panel.AddPopup(Icon.Lock, Skin.Sky);
        var warning = new SomethingWentWrong
        {
            txtContent = sheet.AddParagraph("", new(21, Palette.Ink), 380 - 2 * Space.Inset),
        };
        sheet.AddButton("OK", Popups.Answer, Skin.Amber).Clicked.Bind(warning.Hide);
        return panel.Add(warning);
    }
}
