using System.Text.RegularExpressions;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Profile;

/// <summary>The player gives himself a name, over whichever screen asks for one.</summary>
public sealed partial class PlayerNamePopup : Component
{
    private const int Shortest = 4;
    private const int Longest = 15;
    private const float Width = 440;

    public required TextField nameField;

    /// <summary>Called whenever the popup goes, with a new name or without.</summary>
    public Action? onClose;

    /// <summary>Tells the new name.</summary>
    public event Action<string>? ChangePlayerNameEvent;

    private static IPlayerDataStorage Storage => LocalStoreHub.Instance.GetPlayerDataStorage();

    /// <param name="canvas">Of the screen that asks.</param>
    public static PlayerNamePopup Build(GameObject canvas)
    {
        var layer = canvas.AddPopupLayer();
        layer.AddDancer("wick", 1.5f).At(Anchor.Middle, 0, 118);
        var popup = layer.AddPopup(Icon.Edit, Skin.Sky, Width);
        const float room = Width - 2 * Space.Inset;
        popup.AddText("Your name", TextStyle.Subject, room, 0.5f);
        var made = new PlayerNamePopup { nameField = popup.AddField("4 to 15 letters", room) };
        popup.AddText("A to Z, digits and spaces", TextStyle.Remark, room, 0.5f);
        var save = popup.AddButton("Save", Popups.Answer, Skin.Amber, Icon.Check);
        save.Clicked.Bind(made.SaveName);
        made.nameField.SentBy(save);
        var close = popup.AddIconButton(Icon.Close, Skin.Paper, 50);
        close.Rectangle.IsFree = true;
        close.At(Anchor.TopRight, -16, -16).Clicked.Bind(() => made.GameObject.SetActive(false));
        return layer.Add(made);
    }

    public void SaveName()
    {
        var name = nameField.Value;
        if (name.Length < Shortest)
        {
            ToastManager.Instance.AskFor(
                nameField,
                "Player name must be from 4 to 15 characters long".Translated()
            );
            return;
        }
        Storage.SetPlayerName(name);
        GameObject.SetActive(false);
        ChangePlayerNameEvent?.Invoke(name);
    }

    protected override void OnFirstFrame()
    {
        nameField.Changed.Add(_ => KeepAllowed());
        nameField.Ended.Add(_ => CloseWithField());
    }

    /// <summary>What is typed goes into it at once, in the place of the name that the player has.</summary>
    protected override void OnEnabled()
    {
        nameField.Value = Storage.HasPlayerName() ? Storage.GetPlayerName() : "";
        StartRoutine(nameField.FocusOnceFree());
    }

    protected override void OnDisabled() => onClose?.Invoke();

    /// <summary>The popup is nothing but its field: a key that ends one ends the other.</summary>
    private void CloseWithField()
    {
        if (World.Input.Keys.WasPressed(Key.Escape))
            GameObject.SetActive(false);
    }

    private void KeepAllowed()
    {
        var kept = Forbidden().Replace(nameField.Value, "");
        if (kept.Length > Longest)
            kept = kept[..Longest];
        if (kept.Length < nameField.Value.Length)
            nameField.GameObject.ShakeHead();
        nameField.Value = kept;
    }

    [GeneratedRegex("[^0-9a-zA-Z ]+")]
    private static partial Regex Forbidden();
}
