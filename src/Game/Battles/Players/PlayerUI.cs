using System.Globalization;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Game.Battles;

/// <summary>Shows who plays: name, face, trophies and level.</summary>
public sealed class PlayerUI : Component
{
    public Label? txtPlayerName;
    public Label? txtPlayerTrophy;
    public Label? txtPlayerLevel;
    public Image? playerAvatar;

    public int CurrentAvatarId { get; private set; }

    public bool IsMinAvatar => CurrentAvatarId == 0;

    [Promised]
    public bool IsMaxAvatar => CurrentAvatarId == Avatars.Count - 1;

    /// <summary>Players choose among the faces of all characters.</summary>
    private static List<Sprite> Avatars =>
        [.. LevelController.ins?.Catalogue.Main?.CharacterIcons ?? []];

    /// <param name="trophies">In place of those that the user has; -1 for these.</param>
    public void UpdateUI(BaseUser user, int trophies = -1)
    {
        txtPlayerName?.Text = PlayerDataStorage.ShownName(user.name);
        UpdateAvatar(user.avatarId);
        int shown = trophies == -1 ? user.TotalTrophy : trophies;
        txtPlayerTrophy?.Text = shown.ToString(CultureInfo.InvariantCulture);
        int level = user.level;
        txtPlayerLevel?.Say(() => string.Format("Lv.{0}".Translated(), level));
    }

    /// <param name="index">Counts round and round. Below 0, as others may send it, it is the first.</param>
    public void UpdateAvatar(int index)
    {
        var avatars = Avatars;
        CurrentAvatarId = avatars.Count == 0 ? 0 : Math.Max(index, 0) % avatars.Count;
        playerAvatar?.Sprite = avatars.ElementAtOrDefault(CurrentAvatarId);
    }

    [Promised]
    public void NextAvatar() => UpdateAvatar(CurrentAvatarId + 1);

    [Promised]
    public void PreviousAvatar() =>
        UpdateAvatar(IsMinAvatar ? Avatars.Count - 1 : CurrentAvatarId - 1);

    [Promised]
    public void UpdateNameColor(SKColorF color) => txtPlayerName?.color = color;
}
