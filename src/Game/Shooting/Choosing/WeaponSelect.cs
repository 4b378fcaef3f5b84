using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Shooting;

/// <summary>The guns of the shooting mode, to be won and put in use.</summary>
public sealed class WeaponSelect() : BaseObjectListController(Guns)
{
    private const string InUse = "InUseWeapon";
    private const string Unlocked = "UnlockWeapon";

    /// <summary>Not on the shelf of looks: no other song has guns.</summary>
    private static readonly SkinKind Guns = new("weapon-", Icon.Blaster, "Contraptions", "")
    {
        Find = () => World.Current.Resources.Load<GunsConfig>(GunsConfig.Path)?.Collection,
    };

    /// <summary>In English, about a gun that is in use though the player has only tried it.</summary>
    internal const string Borrowed = "Borrowed until you take another one";
    private static readonly Vector2 Size = new(330, 420);

    protected override string Chosen
    {
        get => World.Preferences.GetText(InUse);
        set => World.Preferences.SetText(InUse, value);
    }

    protected override string ReportName => "Weapon";

    public override bool IsUnlocked(CharacterResource one) => Has(one);

    /// <summary>Whether the player has won it, or everybody has it.</summary>
    public static bool Has(CharacterResource one) =>
        UnlockRules.IsFree(one) || World.Current.Preferences.GetInt(Unlocked + one.Id, 0) > 0;

    /// <summary>For all songs from now on.</summary>
    public static void PutInUse(string id)
    {
        LocalProgressStore.currentGunId = id;
        LocalProgressStore.SetCurrentGunId(id);
        World.Current.Preferences.SetText(InUse, id);
        World.Current.Preferences.Save();
    }

    protected override string GuideFor(CharacterResource one) =>
        one.Id == LocalProgressStore.currentGunId && !Has(one) ? Borrowed : base.GuideFor(one);

    protected override void KeepUnlocked(string id) => World.Preferences.SetInt(Unlocked + id, 1);

    protected override IEnumerator WaitAndUseCell(CharacterResource one)
    {
        yield return base.WaitAndUseCell(one);
        PutInUse(one.Id);
    }

    /// <summary>It stands on the table and sways a little.</summary>
    protected override GameObject MakePreview(GameObject template, CharacterResource one)
    {
        var picture = tCharacterShow!.AddPicture(Size).At(Anchor.Bottom);
        picture.Sprite = one.Icon;
        picture.GameObject.Add(new Swaying { height = 5, degrees = 3 });
        return picture.GameObject;
    }
}
