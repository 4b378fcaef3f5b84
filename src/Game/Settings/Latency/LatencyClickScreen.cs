/*
 * Builds the screen on which a picture falls into a ring at each click, while two lines show the
 * set delay and the player's tap. Build makes a canvas that is switched off, a looping sound and
 * the controller; AddSky and AddOffset fill the controller's fields and bind its methods, and it
 * joins the canvas last, as its OnEnabled uses those fields. Sound and picture agree because
 * Repeat places the click by the same CycleTime and TravelTime that the controller goes by.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Settings;

/// <summary>One line shows the delay, another where the player tapped.</summary>
internal static class LatencyClickScreen
{
    private const float SkyTop = 106;
    private const float SkyHeight = 530;
    private const float Rope = 226;
    private const float CardTop = SkyTop + SkyHeight + Space.Gap;

    /// <returns>Switched off until it is wanted.</returns>
    public static SettingAdjustLatencyAudioController Build(SettingController settings)
    {
        var canvas = Screens.AddCanvas("TapTheClick", SettingsScreen.Order + 1);
        // Comes before the sound source is added, as that plays on waking and should be heard only
        // once the screen opens.
        canvas.SetActive(false);
        var column = canvas.AddUprightNight();
        canvas.Add<QuietMenu>();
        var screen = column.SafeArea().AddMiddle();
        var click = canvas.World.Resources.Load<AudioClip>("Audio/latencyClick")!;
        var clicks = new AudioSource
        {
            clip = Repeat(click),
            loop = true,
            playOnWake = true,
        };
        var made = new SettingAdjustLatencyAudioController
        {
            settingController = settings,
            audioSource = canvas.Add(clicks),
        };
        AddSky(screen, made);
        AddOffset(screen.AddCard(new(Space.Width, 88)).At(Anchor.Top, 0, CardTop), made);
        // Bound to Pressed, not Clicked: DrumPad.TimeOfBeat looks for touches that began in this
        // frame, and by the time a finger is lifted its touch is no longer one of them.
        DrumPad
            .AddTo(screen, "Tap", new(430, 280))
            .At(Anchor.Bottom, 0, 34)
            .Pressed.Bind(made.OnClickButtonTouchNote);
        column.SafeArea().AddHeading("Tap the click").Clicked.Bind(made.Close);
        return canvas.Add(made);
    }

    /// <summary>A cycle of the flame, with the click where that is in the ring.</summary>
    private static AudioClip Repeat(AudioClip click)
    {
        const float cycle = SettingAdjustLatencyAudioController.CycleTime;
        const float travel = SettingAdjustLatencyAudioController.TravelTime;
        // At 48000 samples a second and 2 channels the loop holds 192000 values and the click
        // begins at 132480; the rest is silence. A click longer than the remaining 0.62 seconds
        // would make CopyTo throw.
        var samples = new short[PlaceOf(cycle)];
        click.Samples.CopyTo(samples.AsSpan(PlaceOf(travel)));
        return new AudioClip("clicks", click.SampleRate, click.Channels, samples);

        // Cuts to a whole sample before the channels are multiplied in, so that each place begins
        // with the first channel.
        int PlaceOf(float time) => (int)(time * click.SampleRate) * click.Channels;
    }

    private static void AddSky(GameObject screen, SettingAdjustLatencyAudioController made)
    {
        var sky = NightWindow.Add(screen, new(Space.Width, SkyHeight));
        sky.Parent!.At(Anchor.Top, 0, SkyTop);
        made.drummer = sky.AddDancer("nell", 1.05f).At(Anchor.BottomLeft, 128, Rope + 34);
        sky.AddDancer("wick", 1.1f).At(Anchor.BottomRight, 118, Rope + 34);
        LandingRing.Add(sky, Rope, 84);
        var ring = new GameObject("ring", sky).Add<Rectangle>();
        ring.SizeOffset = new(Space.Width, 0);
        ring.At(Anchor.Bottom, 0, Rope);
        made.noteTransform = ring.GameObject.AddPicture(new(76), "pictures/notes#note-2").Rectangle;
        (made.lineTransform, made.lineText) = AddMark(ring.GameObject, Skin.Amber, Anchor.Right);
        (made.lineTouchTransform, made.offsetTimeTouchText) = AddMark(
            ring.GameObject,
            Skin.Sky,
            Anchor.Left
        );
    }

    private static (Rectangle Line, Label Delay) AddMark(GameObject ring, Skin skin, Vector2 side)
    {
        // Each line reaches 24 units past the middle, so the two overlap there, while their sheets
        // stand at opposite sides and do not cover each other at equal delays.
        var line = ring.AddPiece("mark", new(Space.Width / 2 + 24, 5), new Strip(skin, 3)).At(side);
        var sheet = line.GameObject.AddPiece("delay", new(104, 38), new Sheet(skin, 40, Lift: 6));
        sheet.At(side, 24);
        return (line.Rectangle, sheet.GameObject.AddLabel("", new(21, skin.Ink), 92, 0.5f));
    }

    private static void AddOffset(GameObject card, SettingAdjustLatencyAudioController made)
    {
        // Stepper and undo button change only the value that the controller holds; Done stores it,
        // and the heading closes the screen without storing.
        var offset = Stepper.Add(card, 270, "");
        offset.Panel.At(Anchor.Left, Space.Inset);
        offset.Less.Clicked.Bind(made.DecreaseOffsetTime);
        offset.More.Clicked.Bind(made.InCreaseOffsetTime);
        made.offsetTimeText = offset.Value;
        card.AddIconButton(Icon.Undo, Skin.Paper, Stepper.Height)
            .At(Anchor.Left, 304)
            .Clicked.Bind(made.OnClickButtonResetOffsetTime);
        card.AddButton("Done", new(190, Space.Button), Skin.Amber, Icon.Check)
            .At(Anchor.Right, Space.Inset)
            .Clicked.Bind(made.OnClickButtonDone);
    }
}
