using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Whom the character takes the place of, and its faces at the health bar.</summary>
public sealed partial class CharacterBuilderView
{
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

    private SkinKind Role => SkinKinds.Roles[role];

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
        Role.Use(Record.id);
        ToastManager.Instance.Confirm(
            string.Format(
                "Character changed to {0} as {1}".Translated(),
                Record.id,
                Role.Single.Translated()
            )
        );
    }

    public void ResetCharacter()
    {
        LocalStoreHub.Instance.GetPlayerDataStorage().ClearInUseCharacters();
        SelectedCharacterResource.Instance.ResetSelectedCharacter();
    }

    public void OnSwitchCharacterType()
    {
        role = (role + 1) % SkinKinds.Roles.Length;
        ShowRole();
        LoadInUse();
    }

    private bool LoadInUse()
    {
        if (CharacterGifData.LoadFromDisk(Role.InUse) is not { } record)
            return false;
        Change(record);
        return true;
    }

    private void ShowRole()
    {
        for (int i = 0; i < spritesIcon.Count; i++)
            spritesIcon[i].SetActive(i == role);
        roleText?.Say(() => Role.Single.Translated());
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
