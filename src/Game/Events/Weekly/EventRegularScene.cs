/*
 * Builds the screen of the weekly event and wires its buttons to an EventController. Prepare
 * preloads the theme and what the week's place needs. Build then lays out the screen and hands the
 * name label and the empty list to the controller, which fills them in its first frame. The
 * BPMTick on the music object gives the beat to the town and the host.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Events;

/// <summary>An event that is sung week by week: a string of lamps leads from one to the next, and to what each one pays.</summary>
public static class EventRegularScene
{
    private const string Theme = "Audio/menuTheme";
    private const int ThemeTempo = 92;
    private const float Stage = 330;

    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_EVENT_REGULAR,
        Build,
        Prepare: Prepare
    );

    /// <summary>
    /// Looked up anew at each use. Without a current event it is empty, and the controller goes
    /// back to the mode selection in its first frame.
    /// </summary>
    private static string WeekId =>
        LevelController.ins?.eventService.currentRegularEvent?.StageWeekId ?? "";

    private static IEnumerable<float> Prepare(World world)
    {
        world.Resources.Preload<AudioClip>(Theme);
        WeekPlaces.Preload(world, WeekId);
        return world.Resources.FinishPreloading();
    }

    private static void Build(Scene scene)
    {
        Screens.AddCamera();
        var music = new GameObject("Music");
        if (scene.World.Resources.Load<AudioClip>(Theme) is { } theme)
            music.Add(new PlaySoundOnEnable { listAudioClip = [theme] });
        var beat = music.Add(new BPMTick { bpm = ThemeTempo });
        NightTown.Follow(beat);
        var canvas = Screens.AddCanvas("EventRegular");
        canvas.AddNight();
        var name = canvas.AddBooth(WeekId, Stage);
        var screen = canvas.SafeArea();
        EventHost
            .Add(screen, LevelController.ins?.eventService.currentRegularEvent, 1.05f, beat)
            .At(Anchor.TopRight, 120, Stage + 4);
        var weeks = screen.AddScrollingColumn(Stage + 40, MainButtons.Room + 12, 0);
        // Made after the label and the list, which it requires, and before the buttons, which bind
        // to its methods. It joins the scene last, when the screen is complete.
        var controller = new EventController { txtName = name, tListHolder = weeks };
        screen.AddRoof(Skin.Leaf).Clicked.Bind(controller.OnQuitButtonClicked);
        screen.AddMainGround();
        screen.AddMainButton("Continue", Icon.Play).Clicked.Bind(controller.OnNextButtonClicked);
        new GameObject("EventController").Add(controller);
    }
}
