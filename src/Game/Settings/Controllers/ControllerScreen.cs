/*
 * Builds the game pad screen and wires it to one ControllerSettingsUI. Build creates that
 * component first, and the helpers then fill its fields and bind its methods to the controls. The
 * key panel must exist before the switches, which connect to it. The component joins the canvas
 * last, when its fields are filled, and from then on paints the pad and the status that are left
 * without artwork here.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Settings;

/// <summary>A game pad that answers to the real one. A press on one of its four buttons chooses what plays the lane.</summary>
internal static class ControllerScreen
{
    private const float PadTop = 270;
    private const float CardTop = 682;
    private const float Room = Space.Width - 2 * Space.Inset;
    private const float Button = 78;

    /// <summary>Left, down, up and right, as the lanes go.</summary>
    private static readonly Vector2[] Ways = [new(-1, 0), new(0, -1), new(0, 1), new(1, 0)];

    /// <param name="sameSwitch">On the settings, where it also says whether the game pad plays.</param>
    /// <returns>Switched off until it is wanted.</returns>
    public static ControllerSettingsUI Build(Toggle? sameSwitch = null)
    {
        var canvas = Screens.AddCanvas("GamePad", SettingsScreen.Order + 1);
        // Switched off before anything is added, so the half-built screen does not run.
        canvas.SetActive(false);
        var column = canvas.AddUprightNight();
        var screen = column.SafeArea().AddMiddle();
        screen.AddVisitor("bobbin", 1.05f).At(Anchor.Top, 20, PadTop + 30);
        var made = new ControllerSettingsUI { sameSwitch = sameSwitch };
        AddPad(screen, made);
        AddStatus(screen, made);
        // Must come before AddSwitches, which sets playSwitch on these keys and would otherwise
        // meet null.
        made.keys = KeyMapping.Add(column);
        AddSwitches(screen, made);
        AddTest(screen);
        column.SafeArea().AddHeading("Keys, game pad").Clicked.Bind(made.HideControllerSettings);
        return canvas.Add(made);
    }

    private static void AddPad(GameObject screen, ControllerSettingsUI made)
    {
        made.pad = screen.AddPiece("pad", PadPicture.Size, null).At(Anchor.Top, 0, PadTop);
        // The place in this array is the lane's number, by which ControllerSettingsUI lights the
        // buttons up. The spread runs AddLane once for each way, there and then.
        made.laneButtonIndicators = [.. Ways.Select((_, lane) => AddLane(made, lane))];
        // The lane buttons are children of the pad, so they sway with it.
        made.pad.GameObject.Add(new Swaying { height = 5, degrees = 0.8f });
    }

    private static Button AddLane(ControllerSettingsUI made, int lane)
    {
        var button = made.pad.GameObject.AddPressable("lane " + lane, new(Button), Skin.Paper);
        // Lane 0 sits 62 left of the middle and lane 2 sits 62 above it, so neighbouring centres
        // are about 88 apart for buttons of 78.
        button.Rectangle.AnchoredPosition = PadPicture.Buttons + Ways[lane] * 62;
        button.GameObject.AddPicture(new(54), $"pictures/notes#note-{lane}").MovesWithButton();
        // The lane is this call's own parameter, so each button keeps its own number.
        button.Clicked.Bind(() => made.StartRemappingButton(lane));
        return button;
    }

    private static void AddStatus(GameObject screen, ControllerSettingsUI made)
    {
        // Has no artwork yet: the sheet's colour depends on the status and is set in every frame.
        made.statusSign = screen
            .AddPiece("status", new(500, 46), null)
            .At(Anchor.Top, 0, PadTop + PadPicture.Size.Y + 16);
        made.controllerStatusText = made.statusSign.GameObject.AddLabel(
            "",
            new(21, Palette.Ink),
            466,
            0.5f
        );
    }

    private static void AddSwitches(GameObject screen, ControllerSettingsUI made)
    {
        var card = screen.AddCard(new(Space.Width, 198)).At(Anchor.Top, 0, CardTop);
        made.enableControllerToggle = AddSwitch(0, Icon.GamePad, "Play with the game pad");
        made.enableControllerToggle.Changed.Bind(made.OnControllerToggleChanged);
        made.useKeyboardAsControllerToggle = AddSwitch(1, Icon.Keyboard, "Chosen keys play too");
        made.useKeyboardAsControllerToggle.Changed.Bind(made.OnKeyboardAsControllerToggleChanged);
        // Choosing a key turns this switch on, so the key panel needs the very same toggle.
        made.keys.playSwitch = made.useKeyboardAsControllerToggle;
        card.AddButton("Choose keys", new(Room, Space.Button), Skin.Paper, Icon.Keyboard)
            .At(Anchor.Bottom, 0, Space.Inset)
            .Clicked.Bind(made.keys.ShowKeyMappingPanel);

        Toggle AddSwitch(int place, Icon icon, string english)
        {
            var line = card.AddSettingLine(icon, "", Room, 46);
            // Lines are 46 high and 56 apart, which leaves 10 between the two.
            line.At(Anchor.Top, 0, Space.Inset + place * 56);
            // Begins at 44, beside the icon, and ends 86 before the line's right edge, where the
            // switch has its room.
            line.AddText(english, new(22, Palette.Ink), Room - 130).At(Anchor.Left, 44);
            return line.AddLineSwitch();
        }
    }

    private static void AddTest(GameObject screen)
    {
        // Follows the height of the switches' card: 682 + 198 = 880, plus the gap. A change of the
        // card's height must be made here too.
        const float top = CardTop + 198 + Space.Gap;
        var well = screen.AddPiece("test", new(Space.Width, 220), new Hole(Ground.Night, 44));
        well.At(Anchor.Top, 0, top);
        var list = new GameObject("list", well.GameObject).Add<ScrollArea>();
        list.Rectangle.Fill(new(22, 12));
        var text = list.GameObject.AddLabel("", TextStyle.Caption);
        text.Wraps = true;
        text.Align = Anchor.TopLeft;
        // The width stays fixed so that lines wrap, while the height grows with the text and gives
        // the scroll area something to scroll.
        text.Rectangle.FitWidth = false;
        text.Rectangle.FitHeight = true;
        list.content = text.Rectangle;
        // Sits on the screen and not in the well, because it switches the well off and has to go
        // on running to switch it on again.
        screen.Add(new ControllerInputTest { debugText = text, well = well.GameObject });
    }
}
