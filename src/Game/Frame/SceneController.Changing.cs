using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Frame;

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

    /// <summary>Lets the player go on to the scene that is held back.</summary>
    public virtual void AllowActiveScene() => Release();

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
        HoldScene(name);
        AudioManager2.Instance.PlaySFX("confirmMenu");
        foreach (var effect in listTrigger)
            effect.Trigger();
        yield return Wait.Seconds(delayTimeBeforeLoading);
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        AllowActiveScene();
    }

    private void HoldScene(string name)
    {
        SetScreenOrientation(name);
        sceneLoadOperation = World.Scenes.LoadInBackground(name, allowActivation: false);
    }

    private void Release()
    {
        if (sceneLoadOperation is { } load)
            load.AllowActivation = true;
    }
}
