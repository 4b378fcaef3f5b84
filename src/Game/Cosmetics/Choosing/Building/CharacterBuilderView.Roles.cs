using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Whom the character takes the place of, and its faces at the health bar.</summary>
public sealed partial class CharacterBuilderView
{
    private static readonly (string Prefix, string Word)[] Roles =
    [
        (CharacterSelect.CHARACTER_SELECT_ID_BF, "Singer"),
        (CharacterSelect.CHARACTER_SELECT_ID_GF, "Drummer"),
        (CharacterSelect.CHARACTER_SELECT_ID_OP, "Rival"),
    ];

    /// <summary>One sign for each role; that of the present one is seen.</summary>
    public List<GameObject> spritesIcon = [];

    public Label? roleText;

    /// <summary>The usual face, the losing and the winning one.</summary>
    public Image? imgIcon;

    /// <inheritdoc cref="imgIcon"/>
    public Image? imgIconDie;

    /// <inheritdoc cref="imgIcon"/>
    public Image? imgIconFull;
    public Graphic? imgHealthBarColor;

    private int role;

    private string InUseKey => SkinKind.KeyOf(Roles[role].Prefix);

    /// <summary>What is not saved yet is saved first: songs read it from the device.</summary>
    public void UseThisCharacter()
    {
        if (!TryTakeText())
            return;
        if (!Record.HasPictures)
        {
            TellWhyNot("This singer has no pictures yet");
            return;
        }
        if (!TrySave())
            return;
        World.Preferences.SetText(InUseKey, Record.id);
        World.Preferences.Save();
        SelectedCharacterResource.Instance.ResetSelectedCharacter();
        ToastManager.Instance.Confirm(
            string.Format(
                "Character changed to {0} as {1}".Translated(),
                Record.id,
                Roles[role].Word.Translated()
            )
        );
    }

    public void ResetCharacter()
    {
        foreach (var (prefix, _) in Roles)
            World.Preferences.SetText(SkinKind.KeyOf(prefix), "");
        SelectedCharacterResource.Instance.ResetSelectedCharacter();
    }

    public void OnSwitchCharacterType()
    {
        role = (role + 1) % Roles.Length;
        ShowRole();
        LoadInUse();
    }

    private bool LoadInUse()
    {
        var id = World.Preferences.GetText(InUseKey);
        if (CharacterGifData.LoadFromDisk(id) is not { } record)
            return false;
        Change(record);
        return true;
    }

    private void ShowRole()
    {
        for (int i = 0; i < spritesIcon.Count; i++)
            spritesIcon[i].SetActive(i == role);
        roleText?.Say(() => Roles[role].Word.Translated());
    }

    private void ShowFaces()
    {
        if (character is not { } shown)
            return;
        imgIcon?.Sprite = shown.icon;
        imgIconDie?.Sprite = shown.iconDie;
        imgIconFull?.Sprite = shown.iconFull;
        foreach (var face in new[] { imgIcon, imgIconDie, imgIconFull })
            face?.GameObject.SetActive(face.Sprite != null);
        imgHealthBarColor?.color = shown.isCustomHealthBarColor
            ? shown.healthBarColor
            : SKColors.White;
    }
}
