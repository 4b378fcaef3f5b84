using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>Shows who plays. Both can be changed on the menu only.</summary>
public sealed class PlayerNameButtonController : Component
{
    public PlayerNamePopup? playerNamePopup;
    public required Label playerName;
    public required PlayerFace playerFace;

    /// <summary>Tells that the name can be changed.</summary>
    public GameObject? editPlayerNameButton;

    static PlayerNameButtonController() => ProcessState.OnReset(() => ChooseFace = null);

    /// <summary>Leads to all faces.</summary>
    internal static Action? ChooseFace { get; set; }

    private bool IsOnMenu => World.Scenes.Active.Name == SceneController.SCENE_MODE_SELECT;

    public void OnPlayerNameEdittingButtonClicked()
    {
        if (IsOnMenu)
            playerNamePopup?.GameObject.SetActive(true);
    }

    public void OpenSelectPlayerAvatarPopup()
    {
        if (IsOnMenu)
            ChooseFace?.Invoke();
    }

    protected override void OnFirstFrame()
    {
        editPlayerNameButton?.SetActive(IsOnMenu && playerNamePopup != null);
        playerNamePopup?.ChangePlayerNameEvent += ShowName;
    }

    /// <summary>The avatar may have been changed since it was last seen.</summary>
    protected override void OnEnabled()
    {
        ShowName(LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerName());
        playerFace.ShowOwn();
    }

    private void ShowName(string name) => playerName.Say(() => PlayerDataStorage.ShownName(name));
}
