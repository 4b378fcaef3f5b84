/*
 * Builds the editor in which the four notes of a theme get their colours. Add makes the button
 * that opens it and a hidden layer with the notes, the sets to choose from, a slider and a number
 * field for each channel, and a switch. All of them are registered with one ColorPicker, whose
 * handlers are called with the number of the lane, set or channel. The order in which pieces join
 * the picker's lists is therefore their number, and must stay as it is.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The notes of the chosen theme, to be coloured one by one.</summary>
internal static class NoteColours
{
    private const int Lanes = 4;
    private const int Sets = 4;
    private const float Lane = 148;
    private const float Room = Space.Width - 2 * Space.Inset;

    private static readonly (string English, SKColor Ink)[] Channels =
    [
        ("Red", Palette.Hex("#E8476A")),
        ("Green", Palette.Hex("#2FA56F")),
        ("Blue", Palette.Hex("#3A8FD8")),
    ];

    public static void Add(GameObject panel, ListNoteSelect list)
    {
        var open = panel.AddIconButton(Icon.Palette, Skin.Paper, 54);
        open.At(Anchor.BottomRight, Space.Edge, Wardrobe.LowSheet + 20)
            .Clicked.Bind(list.OpenColorPicker);
        // The same button goes to the list and to the strip. The panel must already have its
        // StripOrGrid, which LookLists.OnStage adds.
        list.gButtonColor = panel.Get<StripOrGrid>()!.sign = open.GameObject;
        var editor = new GameObject("colours", panel);
        editor.Add<Rectangle>().Fill(new(0, Wardrobe.LowSheet, 0, 0));
        editor.SetActive(false);
        var picker = new ColorPicker { container = editor };
        for (int lane = 0; lane < Lanes; lane++)
            AddNote(editor, picker, lane);
        var card = editor.AddCard(new(Space.Width, 322)).At(Anchor.Bottom, 0, 16);
        AddSets(card, picker);
        for (int channel = 0; channel < Channels.Length; channel++)
            AddChannel(card, picker, channel);
        var line = card.AddSettingLine(Icon.Palette, "Colours that change", Room, 50);
        var toggle = line.At(Anchor.Bottom, 0, 12).AddLineSwitch();
        toggle.Changed.Bind(picker.OnNoteColorChangingToggleChanged);
        picker.noteColorChangingToggle = toggle;
        card.AddIconButton(Icon.Close, Skin.Paper, 48)
            .TakesBackKey()
            .At(Anchor.TopRight, -10, -18)
            .Clicked.Bind(list.CloseColorPicker);
        // The picker sits on the panel and not on the editor, so it is not switched off together
        // with the layer that it holds as its container.
        list.colorPicker = panel.Add(picker);
    }

    private static void AddNote(GameObject editor, ColorPicker picker, int lane)
    {
        var note = new GameObject("note " + lane, editor).Add<Button>().Sounding();
        // Centred around the middle of the four: lanes 0 to 3 stand at -222, -74, 74 and 222.
        note.Rectangle.Place(Anchor.Top, new((lane - 1.5f) * Lane, -100), new(136, 150));
        // Made before the picture so that it glows behind it.
        var light = note.GameObject.AddPiece("light", new(250), new Halo(Palette.Glow, 1));
        light.At(Anchor.Middle);
        picker.listNotesSelected.Add(light.GameObject);
        picker.listNotesIcon.Add(note.GameObject.AddPicture(new(128)).At(Anchor.Middle));
        note.Clicked.Bind(() => picker.OnSelectNote(lane));
    }

    private static void AddSets(GameObject card, ColorPicker picker)
    {
        const float height = 62;
        var row = new GameObject("sets", card).Add(
            new Row { FillAcross = true, Spacing = new(10, 0) }
        );
        row.Transform.Rectangle!.Place(Anchor.Top, new(0, -Space.Inset), new(Room, height));
        for (int i = 0; i < Sets; i++)
        {
            // The loop has one i for all its rounds, so a handler that used it would pass 4 for
            // each set. The copy keeps the set's own number.
            int slot = i;
            // The width of 0 is only a start: with Grow at 1, the four sets share the row evenly.
            var set = row.GameObject.AddPressable("set " + i, new(0, height), Skin.Paper, 34);
            set.Rectangle.Grow = 1;
            set.Clicked.Bind(() => picker.OnSelectSlot(slot));
            picker.slots.Add(set);
            // The dots of all sets go into one flat list, four after four: lane 1 of set 2 is at 2
            // * 4 + 1 = 9.
            for (int lane = 0; lane < Lanes; lane++)
                picker.slotDots.Add(
                    set.GameObject.AddPiece("dot", new(24), new Disc())
                        .At(Anchor.Middle, (lane - 1.5f) * 26)
                );
        }
    }

    private static void AddChannel(GameObject card, ColorPicker picker, int channel)
    {
        // The channels start at 90, 144 and 198 from the top of the card. The switch line takes
        // the lowest 62 of its 322, so it starts at 260, and a fourth channel would run into it.
        float y = 90 + channel * 54;
        var (english, ink) = Channels[channel];
        card.AddText(english, new(22, ink), 84).At(Anchor.TopLeft, Space.Inset + 4, y + 11);
        // The slider's value is shown as a whole number up to 255, cut off and not rounded: 0.5
        // reads 127.
        var slider = card.AddSlider(330, value => $"{(int)(value * 255)}");
        slider.At(Anchor.TopLeft, 112, y + 6);
        slider.Changed.Bind(_ => picker.OnColorChangedSlider(channel));
        var field = card.AddField("", 96).At(Anchor.TopRight, Space.Inset, y);
        field.kind = TextKind.WholeNumber;
        // Bound to the end of typing, so a half-typed number does not change the colour.
        field.Ended.Bind(_ => picker.OnColorChangedInputField(channel));
        picker.sliders.Add(slider);
        picker.valueTexts.Add(field);
    }
}
