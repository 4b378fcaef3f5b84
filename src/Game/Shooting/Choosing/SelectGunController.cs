using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Shooting;

/// <summary>Lets the player take another gun in the middle of a song. One that he does not have is tried for an advert.</summary>
public sealed class SelectGunController : Component
{
    public Image picture = null!;
    public Label gunName = null!;
    public Label guideText = null!;

    /// <summary>Back to the song with the gun that he holds.</summary>
    public GameObject btnGoOn = null!;

    /// <summary>For guns that the player does not have.</summary>
    public GameObject btnSelectGun = null!;

    /// <summary>For those that he has.</summary>
    public GameObject btnUseGun = null!;

    /// <summary>The player has another gun now.</summary>
    public Signal onGunChanged = new();

    private List<CustomObjectResource> listGuns = [];
    private int currentIndex;

    private CustomObjectResource Shown => listGuns[currentIndex];

    public void NextGun() => Turn(1);

    public void PrevGun() => Turn(-1);

    public void SelectGun()
    {
        var wanted = Shown.Id;
        RewardedAd.Ask(() => Take(wanted));
    }

    public void UseGun() => Take(Shown.Id);

    protected override void OnEnabled()
    {
        listGuns = World.Resources.Load<GunsConfig>(GunsConfig.Path)?.collection ?? [];
        int inUse = listGuns.FindIndex(gun => gun.Id == LocalProgressStore.currentGunId);
        currentIndex = Math.Max(0, inUse);
        ShowGun();
    }

    private void Turn(int step)
    {
        currentIndex = (currentIndex + step + listGuns.Count) % listGuns.Count;
        ShowGun();
    }

    private void Take(string id)
    {
        WeaponSelect.PutInUse(id);
        onGunChanged.Raise();
    }

    private void ShowGun()
    {
        var gun = Shown;
        bool isInUse = gun.Id == LocalProgressStore.currentGunId;
        bool isOwn = WeaponSelect.Has(gun);
        picture.Sprite = gun.Icon;
        gunName.Say(() => gun.Title.Translated());
        guideText.Say(() => GuideFor(gun, isInUse, isOwn).Translated());
        btnGoOn.SetActive(isInUse);
        btnSelectGun.SetActive(!isInUse && !isOwn);
        btnUseGun.SetActive(!isInUse && isOwn);
    }

    private static string GuideFor(CustomObjectResource gun, bool isInUse, bool isOwn) =>
        isInUse && !isOwn ? WeaponSelect.Borrowed
        : isInUse ? "You are selected this gun"
        : isOwn ? gun.Description
        : "Watch an ads to try this gun";
}
