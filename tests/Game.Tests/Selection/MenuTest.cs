/*
 * Prepares a world in which the menu can be opened and left for a song at little cost. The
 * constructor replaces heavy files, switches off the greetings and defines the two scenes, so that
 * a derived test only sets up its catalogue and calls Open. A test that starts a song then calls
 * WaitForTheSong and looks at Scene.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Sound;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Tests.Songs;

namespace Lanternfall.Game.Tests.Selection;

/// <summary>Has the screens before a song, and behind them a song that begins and does nothing.</summary>
public abstract class MenuTest : LevelTest
{
    protected MenuTest()
    {
        // Large files that no test looks at.
        World.Resources.Put("Audio/menuTheme", TestClips.Silence(1));
        // Bare characters under the paths of the real ones, with just the components named here.
        foreach (var singer in new[] { "wick", "nell", "baron", "posy" })
            Templates.Define(
                World,
                $"characters/{singer}/{singer}",
                root =>
                {
                    root.Add<Animator>();
                    root.Add<SpriteRenderer>();
                    root.Add<Character>();
                }
            );
        // Nobody is greeted here.
        GameConfig.IS_LOGIN_BONUS_ENABLED = GameConfig.GACHA_SYSTEM_ENABLE = 0;
        World.Scenes.Define(ModeSelectScene.Definition);
        // The scene is empty, so a started song shows only in the name of the active scene.
        World.Scenes.Define(new SceneDefinition(SceneController.SCENE_GAME, _ => { }));
        // Kept across scenes because every Open loads the menu scene anew.
        new GameObject("ads").Add<AdsManager>().GameObject.KeepAcrossScenes();
    }

    protected string Scene => World.Scenes.Active.Name;

    protected static ModeSelectController Menu => ModeSelectController.ins!;

    protected void Open(ModeSelectSubScreen screen)
    {
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        // The new scene needs these steps before Menu is its controller.
        Play(2);
        Menu.OpenSubScreen(screen.ToString());
        Play(2);
    }

    /// <summary>Long enough for every loading screen.</summary>
    protected void WaitForTheSong() => WaitFor(SceneController.SCENE_GAME);

    /// <inheritdoc cref="WaitForTheSong"/>
    protected void WaitFor(string scene)
    {
        // Gives up after 500 rounds without failing, so a caller has to check Scene itself.
        for (int i = 0; i < 500 && Scene != scene; i++)
        {
            // Waits for the files here, so that rounds are not used up while they load.
            World.Resources.Preloading.Wait();
            Play();
        }
    }

    protected T Find<T>()
        where T : Component => World.FindFirst<T>()!;
}
