using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Songs;

public partial class SceneController
{
    private static readonly Interlude NoAd = static (_, onDecided, _) => onDecided(false);

    static SceneController() => ProcessState.OnReset(() => ShowAd = NoAd);

    /// <summary>Lets an advert come between two scenes, if one is due.</summary>
    internal static Interlude ShowAd { get; set; } = NoAd;

    /// <summary>Set off when the player leaves the scene.</summary>
    public List<DoTrigger> listTrigger = [];

    /// <summary>Seconds that they get before the loading overlay covers them.</summary>
    public float delayTimeBeforeLoading;

    /// <summary>Parts of the scene that can be opened by their names. The one left open comes back on the next visit.</summary>
    public List<GameObject> subScenes = [];

    /// <summary>The player is on the way out, until the scene is gone: nothing else may lead away meanwhile.</summary>
    public bool isChangingScene { get; protected set; }

    /// <summary>The next scene, loaded in the background and held back.</summary>
    public SceneLoad? sceneLoadOperation { get; protected set; }

    /// <summary>Opened last in this scene.</summary>
    public string currentSubScene { get; protected set; } = "";

    private string SubSceneKey => SubSceneKeyOf(World.Scenes.Active.Name);

    /// <summary>The songs may have changed while one was played.</summary>
    protected override void OnWake()
    {
        if (LevelController.ins?.Songs.IsOutdatedIn(World.Scenes.Active.Name) == true)
            LevelController.ins.Songs.Update();
    }

    protected override void OnFirstFrame() => OpenSubScreen("");

    /// <summary>A routine that paints, beside the frames, whatever may still open here.</summary>
    protected IEnumerator PaintAhead()
    {
        foreach (var root in World.Scenes.Active.Roots.Concat(World.Scenes.Kept.Roots))
            yield return PaintingAhead.Of(root);
    }

    /// <param name="name">Empty for the one that was left open.</param>
    public virtual void OpenSubScreen(string name)
    {
        if (name == "")
            name = World.Preferences.GetText(SubSceneKey);
        else
            World.Preferences.SetText(SubSceneKey, name);
        currentSubScene = name;
        subScenes.Find(screen => screen.Name == name)?.SetActive(true);
    }

    /// <summary>Nothing is to be open on the next visit.</summary>
    public void OnCloseSubScreen() => CloseSubScreenOf(World.Scenes.Active.Name);

    /// <summary>Nor on the next visit to another scene.</summary>
    internal void CloseSubScreenOf(string scene) =>
        World.Preferences.SetText(SubSceneKeyOf(scene), "");

    private static string SubSceneKeyOf(string scene) => scene + "subScene";

    /// <param name="isMain">On a way that is taken seldom.</param>
    /// <param name="onDecided">Told whether one is shown.</param>
    /// <param name="onClosed">Called when it closes, and only if one was shown.</param>
    internal delegate void Interlude(bool isMain, Action<bool> onDecided, Action onClosed);
}
