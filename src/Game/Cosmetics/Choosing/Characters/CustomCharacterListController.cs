using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// Characters that players built from animated pictures: those of this device first, the newest at the top, then those that
/// others share. They can take every role.
/// </summary>
public sealed partial class CustomCharacterListController : CharacterResourceCollectionController
{
    private static readonly string[] Roles =
    [
        CHARACTER_SELECT_ID_BF,
        CHARACTER_SELECT_ID_GF,
        CHARACTER_SELECT_ID_OP,
    ];

    private static readonly Icon[] Signs =
    [
        SkinKinds.Singers.Icon,
        SkinKinds.Drummers.Icon,
        SkinKinds.Rivals.Icon,
    ];

    /// <summary>One sign for each role; that of the present one is seen.</summary>
    public List<GameObject> spritesIcon = [];

    /// <summary>Seen while there is nobody in the list.</summary>
    public GameObject? gNobody;

    /// <summary>Leads to the builder with whoever is shown. Only his own can be changed.</summary>
    public GameObject? gButtonChange;

    /// <summary>Whom the player chooses now: 0 the singer, 1 the drummer, 2 the rival.</summary>
    private int role;
    private List<CharacterResource> own = [];

    public void OnSwitchCharacterType()
    {
        role = (role + 1) % Roles.Length;
        selectId = Roles[role];
        ShowRole();
        UpdateState();
        RefreshActionButtons();
    }

    /// <summary>Who built somebody need not win him. Others are won for each role.</summary>
    public override bool IsUnlocked(CharacterResource one) => IsBuilt(one) || base.IsUnlocked(one);

    private bool IsBuilt(CharacterResource one) =>
        own.Contains(one) && !SharedCharacters.Knows(one.Id);

    /// <summary>Says in which role somebody sings, whichever is chosen now.</summary>
    public override void UpdateStateCell(CharacterSelectCell cell)
    {
        int used = SelectedCharacterResource.Instance.GetSelectedCharacterType(cell.characterModel);
        if (used >= 0)
            cell.UseSign = Signs[used];
        cell.UpdateStatus(!IsUnlocked(cell.CharacterResource), selectedId, isInUse: used >= 0);
    }

    protected override IEnumerator ShowCellDetail(CharacterResource one)
    {
        gButtonChange?.SetActive(IsBuilt(one));
        return base.ShowCellDetail(one);
    }

    /// <summary>Whoever stood there may have been deleted.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (allResources.Count > 0)
            return;
        ClearPreview();
        gButtonUse?.SetActive(false);
        tName?.Say(() => "");
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ShowRole();
    }

    protected override List<CharacterResource> LoadCollection()
    {
        var shared = SelectedCharacterResource.Instance.customCharacters;
        own = LoadCharacterList()
            .ConvertAll(one => shared.Find(other => other.Id == one.Id) ?? one);
        List<CharacterResource> all = [.. own, .. shared.Except(own)];
        gNobody?.SetActive(all.Count == 0);
        gButtonChange?.SetActive(false);
        for (int row = 0; row < all.Count; row++)
            SetPrice(all[row], row);
        return all;
    }

    /// <summary>Only now it is known what the face looks like.</summary>
    protected override void OnArrived(Character singer, CharacterResource one)
    {
        if (singer.icon == null || one.iconSprite == singer.icon)
            return;
        one.iconSprite = singer.icon;
        scroller?.Reload(keepPosition: true);
    }

    protected override void OnUnlocked(CharacterResource one)
    {
        if (one.gifCharacterData?.isGFOnly == true)
            foreach (var prefix in Roles)
                LocalProgressStore.SetCharacterUnlock(prefix, one.Id, 1);
        base.OnUnlocked(one);
    }

    protected override IEnumerator WaitAndUseCell(CharacterResource one)
    {
        if (one.gifCharacterData is not { } data)
            yield break;
        if (data.isGFOnly && !IsGirlfriendList)
        {
            ToastManager.Instance.Refuse("This character is GF only".Translated());
            yield break;
        }
        if (!data.HasPictures)
        {
            ToastManager.Instance.Refuse("This singer has no pictures yet".Translated());
            yield break;
        }
        yield return base.WaitAndUseCell(one);
        // The list of those that others share may not come next time.
        if (!IsBuilt(one))
            SharedCharacters.Keep(one);
        data.SaveToDisk();
        AddNewCharacter(data.id);
        SelectedCharacterResource.Instance.ResetSelectedCharacter();
    }

    /// <summary>Every few rows one costs coins, and the further down the more.</summary>
    private static void SetPrice(CharacterResource one, int row)
    {
        int step = GameConfig.NUM_CHARACTER_BEFORE_CHARACTER_MUST_UNLOCK_BY_COIN;
        bool costs =
            GameConfig.IS_COIN_SYSTEM_ENABLED > 0
            && one.CanUnlockByAds
            && step > 0
            && row > 0
            && row % step == 0;
        one.UnlockTypeRuntime = costs ? ResourceUnlockType.BY_COIN : ResourceUnlockType.BY_ADS;
        one.Price = costs ? UnlockRules.CoinPrice(row / step - 1) : 0;
    }

    private void ShowRole()
    {
        for (int i = 0; i < spritesIcon.Count; i++)
            spritesIcon[i].SetActive(i == role);
    }
}
