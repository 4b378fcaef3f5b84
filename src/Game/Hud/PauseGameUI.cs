using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>
/// The pause screen, in the skin that the player chose. A skin lies over the scene's own screen, and each of its buttons
/// presses the one of the same name there.
/// </summary>
public sealed class PauseGameUI : Component
{
    public const string Folder = "CustomPause/Prefabs/";

    /// <summary>Ends the name of a skin that is made for wide windows.</summary>
    public const string Landscape = "_landscape";

    /// <summary>Takes the skins that are made for wide windows.</summary>
    public bool isLandscape;

    private PauseGameUI? customPauseInstance;

    /// <summary>What the player chose when this skin was made; empty on the scene's own screen.</summary>
    public string CustomPauseId { get; set; } = "";

    public void Show()
    {
        var id = LocalStoreHub.Instance.GetPlayerDataStorage().GetCustomGamePause();
        Log.Info("customGamePause: " + CustomPauseId);
        if (customPauseInstance.OrNone() is { } worn)
        {
            if (worn.CustomPauseId == id)
            {
                worn.GameObject.SetActive(true);
                return;
            }
            worn.GameObject.Destroy();
            customPauseInstance = null;
        }
        if (id == "")
            ShowOwn();
        else
            LoadCustomPause(id);
    }

    public void Hide()
    {
        GameObject.SetActive(false);
        customPauseInstance.OrNone()?.GameObject.SetActive(false);
    }

    /// <summary>The song is left at once: until the new one is there, nobody can pause it again or sing it to its end.</summary>
    public void OnBtnReplayClick()
    {
        if (GameStatic.Game is not { } game)
            return;
        Clock.TimeScale = 1;
        AudioManager2.Instance.StopBGM();
        ActiveBoosts.PutAway();
        game.ReplayLevel();
    }

    protected override void OnEnabled()
    {
        if (customPauseInstance.OrNone() is { } worn)
            worn.GameObject.SetActive(true);
        else
            Transform.LocalScale = Vector2.One;
    }

    protected override void OnDisabled() =>
        customPauseInstance.OrNone()?.GameObject.SetActive(false);

    private void ShowOwn()
    {
        Transform.LocalScale = Vector2.One;
        GameObject.SetActive(true);
    }

    private void LoadCustomPause(string id)
    {
        if (FindSkin(id)?.Copy(GameObject.Parent).Get<PauseGameUI>() is { } skin)
            Wear(skin, id);
        else
            FallBack();
    }

    private Template? FindSkin(string id)
    {
        var path = Folder + id + (isLandscape ? Landscape : "");
        if (PathGuard.IsPlainName(id) && World.Resources.Load<Template>(path) is { } chosen)
            return chosen;
        DebugLog.LogError(
            $"Failed to load custom pause prefab: {path}. Using default pause UI instead."
        );
        var usual = World.Resources.Load<Template>(Folder + "default");
        if (usual == null)
            DebugLog.LogError("Failed to load default pause prefab. Using current pause UI.");
        return usual;
    }

    private void Wear(PauseGameUI skin, string id)
    {
        skin.GameObject.SetActive(true);
        skin.Transform.Position = Transform.Position;
        skin.Transform.LocalScale = Vector2.One;
        skin.Transform.LocalRotation = Transform.LocalRotation;
        skin.CustomPauseId = id;
        skin.GameObject.SiblingIndex = GameObject.SiblingIndex + 1;
        Transform.LocalScale = Vector2.Zero;
        customPauseInstance = skin;
        foreach (var button in skin.GameObject.AllInChildren<Button>(includeInactive: true))
            if (FindOwnButton(button.GameObject.Name) is { } own)
                button.Clicked.Add(own.Clicked.Raise);
    }

    private Button? FindOwnButton(string name) =>
        GameObject
            .AllInChildren<Button>(includeInactive: true)
            .Find(button => button.GameObject.Name == name);

    /// <summary>Later pauses do not try again.</summary>
    private void FallBack()
    {
        LocalStoreHub.Instance.GetPlayerDataStorage().SetCustomGamePause("");
        ShowOwn();
    }
}
