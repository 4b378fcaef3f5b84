/*
 * Leads from picking a music file to choosing who sings. Choose opens the device's file chooser,
 * and a picked file opens the screen that Build puts together. The RhythmDataConverter on that
 * screen then takes the file in a routine of its own, with Refuse handed along as the way back to
 * free play.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Chart;

/// <summary>Where a player who brought his own music says who sings to it, and begins.</summary>
internal static class OwnMusicScreen
{
    private static readonly string[] Endings = ["ogg", "mp3", "wav"];

    /// <summary>Asks for the music first.</summary>
    public static void Choose(ModeSelectController controller) =>
        World.Current.Device.ChooseFile(
            "Music".Translated(),
            Endings,
            file =>
            {
                // Without a file the player stays where he was, since no screen has been opened
                // yet.
                if (file == null)
                    return;
                controller.OpenScreen(Build);
                // Found only because Build has just added it to the canvas, so the screen must be
                // opened first.
                var music = World.Current.FindFirst<RhythmDataConverter>()!;
                music.StartRoutine(music.Take(file, () => Refuse(controller)));
            }
        );

    private static void Refuse(ModeSelectController controller)
    {
        controller.OpenSubScreen(nameof(ModeSelectSubScreen.FreePlay));
        ToastManager.Instance.showToast("This music can't be played".Translated());
    }

    private static GameObject Build(ModeSelectController controller)
    {
        var canvas = Screens.AddCanvas("Own music");
        canvas.SetActive(false);
        var screen = canvas.SafeArea();
        var lists = new GameObject("lists", screen);
        lists.Add<Rectangle>().Fill();
        var framing = LooksScreen.AddStage(canvas);
        framing.Fit(SkinKinds.Singers);
        var singers = SkinKinds.Singers.MakeList(new LookLists(lists, framing));
        singers.nextButton = screen.AddButton("Sing", new(300, 84), Skin.Amber, Icon.Mic);
        singers.nextButton.At(Anchor.Bottom, 0, 26);
        screen
            .AddHeading("Who sings?")
            .Clicked.Bind(() =>
            {
                singers.Close();
                controller.OpenSubScreen(nameof(ModeSelectSubScreen.FreePlay));
            });
        // The converter gets the whole list and with it the Sing button, to which nothing is bound
        // here.
        canvas.Add(new RhythmDataConverter { characterSelect = singers });
        canvas.Add(new Place(framing));
        return canvas;
    }

    /// <summary>Brings the place in which the singers stand.</summary>
    private sealed class Place(StageFraming framing) : Component
    {
        /// <summary>
        /// Waits for enabling because Build leaves the canvas inactive while it puts the screen
        /// together.
        /// </summary>
        protected override void OnEnabled() =>
            StartRoutine(framing.stage.ChangePlace(SkinKinds.Singers.Place));
    }
}
