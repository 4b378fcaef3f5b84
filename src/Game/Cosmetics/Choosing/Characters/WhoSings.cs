using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The singers as they are met on the way to a song: one more button leads on to it.</summary>
internal sealed class WhoSings : Component
{
    public required CharacterSelect singers;
    public required StageFraming framing;

    /// <summary>What lay over the songs comes back with them.</summary>
    private Action? cameBack;

    /// <param name="goOn">Begins the song.</param>
    /// <param name="cameBack">The player is among the songs again.</param>
    public static void Open(MenuController controller, Action goOn, Action cameBack)
    {
        controller.OpenScreen(Build);
        var screen = World.Current.FindFirst<WhoSings>()!;
        screen.cameBack = cameBack;
        var singers = screen.singers;
        singers.Open(() =>
        {
            // Whoever stands on the stage is meant, if he may sing.
            if (singers.selectedId != singers.InUseId)
                singers.OnPreviewUse();
            goOn();
        });
    }

    /// <summary>The way back leads to the songs.</summary>
    public static GameObject Build(MenuController controller)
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
        var chosen = canvas.Add(new WhoSings { singers = singers, framing = framing });
        screen
            .AddHeading("Who sings?")
            .Clicked.Bind(() =>
            {
                singers.Close();
                controller.OpenSubScreen(controller.currentSubScene);
                chosen.cameBack?.Invoke();
            });
        return canvas;
    }

    /// <summary>Brings the place in which the singers stand.</summary>
    protected override void OnEnabled() =>
        StartRoutine(framing.stage.ChangePlace(SkinKinds.Singers.Place));
}
