using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The singers as they are met on the way to a song: one more button leads on to it.</summary>
internal sealed class WhoSings : Component
{
    public required CharacterSelect singers;
    public required StageFraming framing;

    /// <param name="goOn">Begins the song.</param>
    public static void Open(ModeSelectController controller, Action goOn)
    {
        controller.OpenScreen(Build);
        var singers = World.Current.FindFirst<WhoSings>()!.singers;
        singers.Open(() =>
        {
            // Whoever stands on the stage is meant, if he may sing.
            if (singers.selectedId != singers.InUseId)
                singers.OnPreviewUse();
            goOn();
        });
    }

    /// <summary>The way back leads to the songs.</summary>
    public static GameObject Build(ModeSelectController controller)
    {
        var canvas = Screens.AddCanvas("Who sings?");
        canvas.SetActive(false);
        var screen = canvas.SafeArea();
        var lists = new GameObject("lists", screen);
        lists.Add<Rectangle>().Fill();
        var framing = LooksScreen.AddStage(canvas);
        framing.Fit(SkinKinds.Singers);
        var singers = SkinKinds.Singers.MakeList(new LookLists(lists, framing));
        screen.AddMainGround();
        singers.nextButton = screen.AddMainButton("Sing", Icon.Mic);
        screen
            .AddHeading("Who sings?")
            .Clicked.Bind(() =>
            {
                singers.Close();
                controller.OpenSubScreen(controller.currentSubScene);
            });
        canvas.Add(new WhoSings { singers = singers, framing = framing });
        return canvas;
    }

    /// <summary>Brings the place in which the singers stand.</summary>
    protected override void OnEnabled() =>
        StartRoutine(framing.stage.ChangePlace(SkinKinds.Singers.Place));
}
