/*
 * Builds the screen on which the delay is measured against a song, and wires it to a
 * SettingMusicDelayController. Build makes the canvas and the controller; AddSky, AddDelay and
 * AddButtons fill its fields and bind its methods, and it joins the canvas at the end, when they
 * are set. No stars are made while building: the controller is given addNote, which runs AddStar
 * for a note, and MusicNoteUI.Show places the star by the time left until it lands.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Settings;

/// <summary>Stars fall to the beat of a song, and the player beats the drum whenever one lands.</summary>
internal static class LatencyScreen
{
    private const float SkyTop = 106;
    private const float SkyHeight = 410;
    /// <summary>
    /// Leaves room for the delays below the rope: a squeezed one hangs 39 + 19 = 58 units under it,
    /// which is 16 above the window's lower edge.
    /// </summary>
    private const float Rope = 74;
    private const float CardTop = SkyTop + SkyHeight + Space.Gap;
    private const float CardHeight = 174;
    private const float Room = Space.Width - 2 * Space.Inset;

    /// <returns>Switched off until it is wanted.</returns>
    public static SettingMusicDelayController Build(SettingController settings)
    {
        var canvas = Screens.AddCanvas("TapAlong", SettingsScreen.Order + 1);
        // Comes before QuietMenu is added, which pauses the music of the menus when it is enabled;
        // building the screen should not do that.
        canvas.SetActive(false);
        var column = canvas.AddUprightNight();
        canvas.Add<QuietMenu>();
        var screen = column.SafeArea().AddMiddle();
        var made = new SettingMusicDelayController
        {
            settingController = settings,
            levelData = canvas.Add<LevelData>(),
            musicPlayer = canvas.Add<MusicPlayer>(),
        };
        AddSky(screen, made);
        AddDelay(screen.AddCard(new(Space.Width, CardHeight)).At(Anchor.Top, 0, CardTop), made);
        AddButtons(screen, made);
        made.btnBack = column.SafeArea().AddHeading("Tap along");
        made.btnBack.Clicked.Bind(made.OnClose);
        return canvas.Add(made);
    }

    private static void AddSky(GameObject screen, SettingMusicDelayController made)
    {
        var sky = NightWindow.Add(screen, new(Space.Width, SkyHeight));
        sky.Parent!.At(Anchor.Top, 0, SkyTop);
        made.drummer = sky.AddDancer("nell", 1.2f).At(Anchor.Bottom, 0, Rope + 36);
        LandingRing.Add(sky, Rope, 64);
        // Fills the window, so that a star's place is measured from the same lower edge as the
        // ring.
        var stars = new GameObject("stars", sky).Add<Rectangle>().Fill().GameObject;
        made.addNote = note => AddStar(stars, note);
        var timeLine = new GameObject("time line", sky).Add(
            new ScrollArea { isHorizontal = true, isVertical = false }
        );
        timeLine.Rectangle.Fill();
        timeLine.content = new GameObject("content", timeLine.GameObject).Add<Rectangle>();
        made.timeLine = timeLine;
    }

    /// <summary>
    /// Nests two rectangles without size: the outer one stays at the landing point on the rope, and
    /// MusicNoteUI moves the inner one from there. One second before it lands, the star is 150
    /// units to the right and 150 up.
    /// </summary>
    private static MusicNoteUI AddStar(GameObject sky, BoxBaseData note)
    {
        // The remainder picks one of the four lanes for picture and tail: id 6 gives lane 2.
        int lane = note.note_id % 4;
        var place = new GameObject("star", sky).Add<Rectangle>();
        place.SizeOffset = default;
        place.At(Anchor.Bottom, 0, Rope);
        var star = new GameObject("place", place.GameObject).Add<Rectangle>();
        star.SizeOffset = default;
        var tail = star.GameObject.AddPiece("tail", new(130, 34), new StarTail(lane));
        // With its pivot at the left end and a turn of 45 degrees, the tail points back along the
        // star's path, which is just as steep because the star falls as fast as it moves sideways.
        tail.Rectangle.Pivot = Anchor.Left;
        tail.Rectangle.AnchoredPosition = default;
        tail.Transform.LocalRotation = 45;
        star.GameObject.AddPicture(new(50), $"pictures/notes#note-{lane}");
        var delay = star.GameObject.AddLabel("", new(19, Palette.Glow), 90, 0.5f);
        return place.GameObject.Add(
            new MusicNoteUI
            {
                startTime = note.start_time + MusicController.Delay,
                star = star,
                tail = tail.GameObject,
                offsetTimeText = delay,
            }
        );
    }

    private static void AddDelay(GameObject card, SettingMusicDelayController made)
    {
        const float most = SettingMusicDelayController.MaxOffsetTime;
        made.offsetText = card.AddLabel("", new(21, Palette.Ink), 280)
            .At(Anchor.TopLeft, Space.Inset + 4, 27);
        made.btnTake = card.AddButton("Take it", new(200, 46), Skin.Paper, Icon.Check)
            .At(Anchor.TopRight, Space.Inset, Space.Inset);
        made.btnTake.Clicked.Bind(made.ApplyOffsetTimeToSlider);
        // Floor goes downwards below zero too, so -12.4 reads -13ms.
        var slider = card.AddSlider(Room, value => $"{MathF.Floor(value)}ms");
        (slider.least, slider.most) = (-most, most);
        // The handler is bound after the limits are set, so that setting them cannot call it.
        slider.At(Anchor.Top, 0, 82).Changed.Bind(made.OnOffsetTimeSliderChanged);
        made.offsetTimeSlider = slider;
        card.AddLabel($"{-most}ms", TextStyle.Remark, 100).At(Anchor.BottomLeft, Space.Inset, 16);
        card.AddLabel($"{most}ms", TextStyle.Remark, 100, 1)
            .At(Anchor.BottomRight, Space.Inset, 16);
        made.currentOffsetTimeSliderText = card.AddLabel("", TextStyle.Figure, 160, 0.5f)
            .At(Anchor.Bottom, 0, 12);
    }

    private static void AddButtons(GameObject screen, SettingMusicDelayController made)
    {
        const float foot = MainButtons.Foot;
        made.busy = new GameObject("busy", screen);
        made.busy.Add<Rectangle>().SizeOffset = new(Space.MainButton);
        BusyRing.Add(made.busy.At(Anchor.Bottom, 0, foot), Space.MainButton);
        made.btnTouch = DrumPad.AddTo(screen, "Tap", new(375, 250)).At(Anchor.Bottom, 0, 40);
        // Pressed comes at the touch. Clicked would come when the finger is lifted and add the
        // length of the tap to the delay.
        made.btnTouch.Pressed.Bind(made.HandleTouchInput);
        made.btnTouch.GameObject.Add<MainButton>();
        made.btnStart = screen.AddMainButton("Start", Icon.Play);
        made.btnStart.Clicked.Bind(made.StartChecking);
        made.btnReplay = screen
            .AddButton("Again", new(Space.Width, Space.IconButton), Skin.Paper, Icon.Replay)
            .At(Anchor.Bottom, 0, foot);
        made.btnReplay.Clicked.Bind(made.OnReplay);
        made.btnSave = screen
            .AddButton("Save", new(Space.Width, Space.Button), Skin.Amber, Icon.Check)
            .At(Anchor.Top, 0, CardTop + CardHeight + Space.Gap);
        made.btnSave.Clicked.Bind(made.SaveOffsetTime);
        // The screen begins with the busy ring on and these three off, while Save is left on. The
        // ring and the Again button stand at the same foot, so they have to be shown in turn.
        foreach (var later in new[] { made.btnTouch, made.btnStart, made.btnReplay })
            later.GameObject.SetActive(false);
    }
}
