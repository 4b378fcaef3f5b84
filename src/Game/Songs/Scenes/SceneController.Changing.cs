using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>The ways to another scene.</summary>
public partial class SceneController
{
    /// <summary>Leaves for another scene behind the loading overlay. Ignored while the player is on the way out already.</summary>
    public void LoadScene(string name) => StartRoutine(LeaveFor(name));

    /// <summary>Goes there at once.</summary>
    public void ChangeScene(string name)
    {
        SetScreenOrientation(name);
        World.Scenes.Load(name);
    }

    /// <summary>Begins this scene anew, at once.</summary>
    public virtual void ReloadScene() => World.Scenes.Load(World.Scenes.Active.Name);

    /// <summary>
    /// Lets the player go on to the scene that is held back: at once, or for experienced players after an advertisement.
    /// </summary>
    public virtual void AllowActiveScene()
    {
        bool isNew =
            LocalProgressStore.GetNumberTimePlayGame()
            < GameConfig.TIME_PLAY_GAME_SHOW_CHANGE_SCREEN_ADS;
        if (isNew)
            Release();
        else
            ShowAd(isMain: false, ReleaseUnless, Release);
    }

    public static void SetScreenOrientation(string sceneName) =>
        World.Current.Screen.Orientation =
            sceneName == SCENE_GAME_LANDSCAPE
                ? ScreenOrientation.Landscape
                : ScreenOrientation.Portrait;

    private IEnumerator LeaveFor(string name)
    {
        if (isChangingScene)
            yield break;
        isChangingScene = true;
        sceneLoadOperation = World.Scenes.LoadInBackground(name, allowActivation: false);
        AudioManager2.Instance.PlaySFX("confirmMenu");
        yield return CoverScene();
        StopCameras();
        SetScreenOrientation(name);
        AllowActiveScene();
    }

    /// <summary>
    /// Nobody sees the scene any more. In the shape of the next one it would need its large pictures in another size, which
    /// takes half a second without a graphics card.
    /// </summary>
    private void StopCameras()
    {
        foreach (var camera in World.FindAll<Camera>())
            if (camera.GameObject.Scene == GameObject.Scene)
                camera.IsEnabled = false;
    }

    /// <summary>The scene's last effects, and then the loading overlay.</summary>
    protected IEnumerator CoverScene()
    {
        foreach (var effect in listTrigger)
            effect.Trigger();
        yield return Wait.Seconds(delayTimeBeforeLoading);
        SceneLoading.Instance.StartLoading();
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
    }

    private void ReleaseUnless(bool isAdShown)
    {
        if (!isAdShown)
            Release();
    }

    private void Release()
    {
        if (sceneLoadOperation is { } load)
            load.AllowActivation = true;
    }
}
