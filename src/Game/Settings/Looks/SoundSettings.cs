/*
 * Builds two cards, one for the volume and the sound switches and one for the latency, which may
 * stand in different columns. The controls are bound to handlers of the SettingController, and the
 * lamps, the slider, the delay text and the two device buttons are also stored in its fields. Both
 * methods therefore have to run before the controller uses those fields.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>What one hears, and how late one hears it.</summary>
internal static class SoundSettings
{
    public static void AddSound(GameObject cards, SettingController settings)
    {
        var card = cards.AddCard(new(Space.Width, 192));
        // The width that the lamps share between the two buttons. Lamps, slider and Minus are all
        // measured from the right end, past Plus, so they move together when this changes.
        const float row = 210;
        const int steps = SettingController.MaxVolumeLevel;
        const float button = Stepper.Height;
        var volume = card.AddLine(Icon.Sound, "Volume");
        volume.At(Anchor.Top, 0, Space.Inset);
        volume
            .AddIconButton(Icon.Plus, Skin.Paper, button)
            .At(Anchor.Right)
            .Clicked.Bind(settings.OnIncreaseVolume);
        volume
            .AddIconButton(Icon.Minus, Skin.Paper, button)
            .At(Anchor.Right, button + row + 16)
            .Clicked.Bind(settings.OnDecreaseVolume);
        // Index 0 is the lamp farthest to the left. With ten steps each has 210 / 10 = 21 of the
        // row: lamp 0 stands at button + 200 from the right and lamp 9 at button + 11. They are
        // made without a picture, as whether they are lit is not decided here.
        settings.volumeIcons =
        [
            .. Enumerable
                .Range(0, steps)
                .Select(i =>
                    volume
                        .AddPiece("lamp", new(15), null)
                        .At(Anchor.Right, button + 0.5f + row - (i + 0.5f) * row / steps)
                ),
        ];
        // The slider gets the same row and the same step as the lamps, so that a finger's way
        // along it matches them.
        settings.volumeSlider = AddVolumeSlider(volume, row, row / steps);
        settings.volumeSlider.At(Anchor.Right, button).Changed.Bind(settings.SetVolume);
        LampTiles.Switch[] lamps =
        [
            new(Icon.Note, "Music", SettingController.isBgMusicOn, settings.OnBgMusicClick),
            new(Icon.Drum, "Effects", SettingController.isSfxOn, settings.OnSfxClick),
            new(Icon.Blaster, "Toy gun", SettingController.IsGunSFXOn, settings.OnGunSFXClick),
        ];
        // The fourth switch is there only where the device can vibrate. The length of the list is
        // handed on below, so the layout follows whether there are three or four.
        if (SettingController.CanVibrate)
            lamps =
            [
                .. lamps,
                new(
                    Icon.Vibration,
                    "Vibration",
                    SettingController.isVibration,
                    settings.OnVibrationClick
                ),
            ];
        LampTiles.Add(card, SettingsScreen.Room, lamps.Length, 80, lamps);
    }

    /// <summary>Lies over the lamps, for fingers: keys have the buttons beside it. The last value that it passes lights none.</summary>
    private static Slider AddVolumeSlider(GameObject volume, float row, float step)
    {
        var slider = new GameObject("volume", volume).Add(
            new Slider
            {
                most = SettingController.MaxVolumeLevel,
                step = 1,
                IsForFingers = true,
            }
        );
        // Half a step wider than the row, and the track gives that half back. With ten steps the
        // slider is 220.5 wide and the track 210, which makes 21 for each value, as far as the
        // lamps are apart. It ends before Minus, which starts at button + 226.
        slider.Rectangle.SizeOffset = new(row + step / 2, Stepper.Height);
        // From half a step before the first lamp to the middle of the last one.
        var track = new GameObject("track", slider.GameObject).Add<Rectangle>();
        track.Fill(new(0, 0, step / 2, 0));
        // Has a place but no picture, since the lamps already show the value.
        slider.knob = new GameObject("knob", track.GameObject).Add<Rectangle>();
        return slider;
    }

    /// <summary>
    /// Loudspeaker and headphones each have their own delay. The drum leads to the short test, the button to the long one.
    /// </summary>
    public static void AddDelay(GameObject cards, SettingController settings)
    {
        var card = cards.AddCard(new(Space.Width, 148));
        // The card is only hidden when the latency may not be adjusted. The rest is built all the
        // same, so the fields of the controller are filled in either case.
        card.SetActive(GameConfig.ADJUST_LATENCY_ENABLE > 0);
        const float control = SettingsScreen.Control;
        const float edge = Space.Inset;
        var line = card.AddLine(Icon.Clock, "Latency");
        // The text starts empty; the controller gets the label through txtDelayTime to write the
        // delay into it. The two buttons are given names of their own, which tell them apart from
        // those of other steppers.
        var delay = Stepper.Add(line.At(Anchor.Top, 0, edge), control, "");
        delay.Panel.At(Anchor.Right);
        (delay.Less.GameObject.Name, delay.More.GameObject.Name) = ("Latency -", "Latency +");
        delay.Less.Clicked.Bind(settings.OnMinusDelayTime);
        delay.More.Clicked.Bind(settings.OnAddDelayTime);
        settings.txtDelayTime = delay.Value;
        // This button and the next are kept in fields besides being bound, so that the controller
        // can reach them after a choice between the two devices.
        settings.buttonInternalSpeaker = card.AddIconButton(
                Icon.Sound,
                Skin.Paper,
                Space.Button,
                isSquare: true
            )
            .At(Anchor.BottomLeft, edge + 4, edge);
        settings.buttonInternalSpeaker.Clicked.Bind(settings.OnSelectInternalDeviceSpeakerSetting);
        settings.buttonHeadphones = card.AddIconButton(
                Icon.Headphones,
                Skin.Paper,
                Space.Button,
                isSquare: true
            )
            .At(Anchor.BottomLeft, edge + 72, edge);
        settings.buttonHeadphones.Clicked.Bind(settings.OnSelectBluetoothDeviceSpeakerSetting);
        card.AddButton("Tap along", new(control, Space.Button), Skin.Paper, Icon.Touch)
            .At(Anchor.BottomRight, edge, edge)
            .Clicked.Bind(settings.OpenSongTest);
        // Stands to the left of the wide button: its distance from the right is that button's
        // width and a gap of 12.
        card.AddIconButton(Icon.Drum, Skin.Paper, Space.Button)
            .At(Anchor.BottomRight, edge + control + 12, edge)
            .Clicked.Bind(settings.OpenClickTest);
    }
}
