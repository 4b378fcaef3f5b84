/*
 * Builds the canvas of the mod list: the chosen week at the top, then the search, then the
 * scrolling rows. Build makes the ModListUI, fills in its parts and the two row templates, and
 * only then adds it to the screen. GetCellView later takes its rows from those templates, one for
 * main weeks and one for those that follow. The canvas is returned switched off, and leaving the
 * list only switches it off again, so it can be shown anew without being rebuilt.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>The mod list lies over the story. The chosen week stands above it.</summary>
internal static class ModListScreen
{
    private const float WeekTop = 106;
    /// <summary>
    /// Each top follows from the one above it. The search stands at 106 + 320 = 426 plus the gap,
    /// so a change to the week's height moves the search and the list along.
    /// </summary>
    private const float SearchTop = WeekTop + ChosenWeek.Height + Space.Gap;
    private const float ListTop = SearchTop + Space.IconButton + Space.Gap;
    private const float Row = ModListUI.RowHeight;
    private const float Face = 62;
    private const float SmallFace = 58;

    /// <param name="play">Begins the chosen week.</param>
    public static GameObject Build(Action play)
    {
        var canvas = Screens.AddCanvas("Packs", order: 1);
        canvas.SetActive(false);
        canvas.AddNight().holdsPresses = true;
        var screen = canvas.SafeArea();
        var week = new GameObject("week", screen);
        week.Add<Rectangle>().SizeOffset = new(Space.Width, ChosenWeek.Height);
        week.At(Anchor.Top, 0, WeekTop);
        var list = new ModListUI
        {
            chosenWeek = week.Add(
                new ChosenWeek { play = play, open = () => canvas.SetActive(false) }
            ),
            scroller = AddList(screen),
            searchInputField = screen
                .AddSearch("Song, singer or pack", Space.Width)
                .At(Anchor.Top, 0, SearchTop),
        };
        var templates = screen.AddTemplates();
        list.weekItemTemplate = AddPack(templates);
        list.followingTemplate = AddFollowing(templates);
        AddRequest(screen, list);
        // Comes after the templates and the note, so that the list has all its parts when it joins
        // the screen.
        screen.Add(list);
        // The new text is not passed on, as the list holds the search field itself.
        list.searchInputField.Changed.Bind(_ => list.OnSearchValueChanged());
        screen.AddHeading("Packs").Clicked.Bind(() => canvas.SetActive(false));
        return canvas;
    }

    private static ScrollList AddList(GameObject screen)
    {
        var list = new GameObject("list", screen).Add(
            new ScrollList { padding = new(0, Space.Edge, 0, 0) }
        );
        // Leaves ListTop free above, so the rows begin below the search.
        list.Rectangle.Fill(new(0, 0, 0, ListTop));
        // What follows a week stands under it, however wide the screen is.
        list.Rectangle.KeepInTheMiddle();
        Company.Add(list, "nell", Space.Edge);
        Eaves.Add(list);
        return list;
    }

    /// <summary>Only the list shows it, in the place of its rows.</summary>
    private static void AddRequest(GameObject screen, ModListUI list)
    {
        list.requestSongButton = screen.AddEmptyNote(
            Emoji.Confused,
            "Nobody here sings that",
            ListTop
        );
        // Without a store address the note still appears when nothing is found, but has no button
        // to ask with.
        if (GameConfig.STORE_URL == "")
            return;
        var ask = list.requestSongButton.AddButton(
            "Ask for a song",
            new(300, Space.Button),
            Skin.Amber
        );
        ask.At(Anchor.Bottom, 0, 40).Clicked.Bind(list.OnClickRequestSongButton);
    }

    private static ModRow AddPack(GameObject templates)
    {
        var cell = AddCell(templates, "pack", out var item);
        // A row of 100 holds a card of 88. Set in the middle, it leaves 6 above and below, so 12
        // between two cards.
        var row = cell.AddListRow(new(Space.Width, Row - 12), Face);
        row.Row.At(Anchor.Middle).Clicked.Bind(item.OnClickWeekItem);
        // The face added below takes the place of the row's own picture.
        row.Picture.GameObject.SetActive(false);
        item.button = row.Row;
        item.weekIcon = row.Row.GameObject.AddFace(Face, "wick").At(Anchor.Left, -2, 10);
        item.weekIcon.MovesWithButton();
        (item.weekName, item.modName) = (row.Name, row.Remark);
        item.arrow = row.End.AddIcon(Icon.Forward, 30, Palette.Quiet).GameObject;
        return item;
    }

    /// <summary>A face on the cord, with a sign that tells whether the week is sung, open or locked.</summary>
    private static ModRow AddFollowing(GameObject templates)
    {
        var cell = AddCell(templates, "following", out var item);
        var button = cell.AddPressable("following", new(ModRow.Width, 74), Skin.Paper);
        // With 13 above it, the button of 74 stands in the middle of a row of 100. Its left edge
        // lies half its height to the left of the cord.
        button.At(Anchor.TopLeft, ModRow.Cord - 37, 13).Clicked.Bind(item.OnClickWeekItem);
        item.button = button;
        item.container = button.GameObject;
        item.weekIcon = button.GameObject.AddFace(SmallFace, "wick").At(Anchor.Left, -7, 8);
        item.weekIcon.MovesWithButton();
        const float nameStart = SmallFace + 18;
        // The name begins at 58 + 18 = 76 and stops 80 before the right edge. A sign needs 30 + 34
        // = 64 of that, which leaves 16 between them.
        item.weekName = button
            .GameObject.AddLabel("", TextStyle.Name, ModRow.Width - nameStart - 80)
            .At(Anchor.Left, nameStart);
        item.clearIcon = AddSign(Icon.Check, Palette.Ember);
        item.lockIcon = AddSign(Icon.Lock, Palette.Quiet);
        item.playIcon = AddSign(Icon.Play, Palette.Quiet).GameObject;
        return item;

        // The three signs share one spot and would cover each other, so a row should show one at a
        // time.
        Graphic AddSign(Icon icon, SKColor ink) =>
            button.GameObject.AddIcon(icon, 34, ink).At(Anchor.Right, 30);
    }

    private static GameObject AddCell(GameObject templates, string name, out ModRow item)
    {
        var cell = new GameObject(name, templates);
        // The cords are the cell's first child, so that the card or button added later lies over
        // them. They fill the cell, while the row gets the object to draw its ways in.
        var cords = new GameObject("cords", cell);
        cords.Add<Rectangle>().Fill();
        item = cell.Add(new ModRow { cords = cords });
        return cell;
    }
}
