using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// One kind of things to wear: the player looks at them, unlocks them and puts one in use. What is unlocked and in use is
/// kept in the preferences, where songs find it. All lists of such things derive from this one.
/// </summary>
public abstract partial class CharacterSelect : Component
{
    public const string CHARACTER_SELECT_ID_BF = "";
    public const string CHARACTER_SELECT_ID_GF = "GF-";
    public const string CHARACTER_SELECT_ID_OP = "OP-";
    public const string CHARACTER_SELECT_ID_NOTE = "NOTE-";
    public const string CHARACTER_SELECT_ID_COUNT_DOWN_START_GAME = "countdown-";
    public const string CHARACTER_SELECT_ID_COMBO_TEXT = "combotext-";
    public const string CHARACTER_SELECT_ID_COMBO_TEXT_EACH_TURN = "combotexteachturn-";
    public const string CHARACTER_SELECT_ID_HEALTH_BAR = "healthbar-";
    public const string CHARACTER_SELECT_ID_TOUCH_EFFECT = "toucheffect-";
    public const string CHARACTER_SELECT_ID_PAUSE = "customPause-";
    public const string CHARACTER_SELECT_ID_MAP = "MAP-";
    public const string CHARACTER_SELECT_ID_SONG = "SONG-";

    /// <summary>Names the kind: every key in the preferences begins with it.</summary>
    public string selectId = "";

    /// <summary>What everybody has. The first one is in use until the player chooses.</summary>
    public List<string> listSpriteDefault = [];
    public TabHeader? tabCharacter;

    /// <summary>Not seen while the list is open.</summary>
    public List<GameObject> listDisable = [];

    /// <summary>Leads on with what is shown, for those who came to choose before they do something else. It has to be theirs.</summary>
    public Button? nextButton;

    private Action? onNext;

    /// <summary>Another thing is in use now.</summary>
    public Signal onCharacterChange { get; } = new();
    public Signal onUnlockCharacter { get; } = new();

    /// <summary>What is shown; empty before the first one.</summary>
    public string selectedId { get; protected set; } = "";

    /// <summary>The record of what is shown. It stays when its cell scrolls away and shows another one.</summary>
    public CharacterResource? current { get; private set; }

    /// <summary>Whom the player built stands in for singers of ours. None for what is not on the shelf.</summary>
    private SkinKind? Kind => Array.Find(SkinKinds.All, kind => kind.Prefix == selectId);

    public bool IsBoyfriendList => selectId == CHARACTER_SELECT_ID_BF;
    public bool IsGirlfriendList => selectId == CHARACTER_SELECT_ID_GF;
    public bool IsOpponentList => selectId == CHARACTER_SELECT_ID_OP;

    public string InUseId =>
        Chosen is { Length: > 0 } chosen ? chosen : listSpriteDefault.FirstOrDefault() ?? "";

    /// <summary>Empty for what everybody has.</summary>
    protected virtual string Chosen
    {
        get => SkinKind.GetInUse(selectId);
        set => SkinKind.PutInUse(selectId, value);
    }

    /// <summary>The kind as analytics know it.</summary>
    protected virtual string ReportName => selectId + "Character";

    public void Open()
    {
        tabCharacter?.SetActive(true);
        GameObject.SetActive(true);
        listDisable.ForEach(one => one.SetActive(false));
    }

    /// <param name="onNext">Where the player goes with the choice.</param>
    public void Open(Action? onNext)
    {
        this.onNext = onNext ?? this.onNext;
        nextButton?.GameObject.SetActive(true);
        Open();
    }

    public void Close()
    {
        GameObject.SetActive(false);
        AdsManager.ins?.ShowAdsAndLoading(isMain: false, cb: null, cbClose: null);
        listDisable.ForEach(one => one.SetActive(true));
    }

    /// <summary>Puts what everybody has in use again. What is unlocked stays so.</summary>
    public virtual void Reset()
    {
        Chosen = "";
        UpdateState();
    }

    public virtual bool IsUnlocked(CharacterResource one) =>
        LocalProgressStore.IsCharacterUnlocked(selectId, one.Id);

    protected virtual void KeepUnlocked(string id) =>
        LocalProgressStore.SetCharacterUnlock(selectId, id, 1);

    protected override void OnFirstFrame() => nextButton?.Clicked.Add(() => onNext?.Invoke());

    protected override void OnWake() => ConnectList();

    /// <summary>Fills the list anew: more may have been won or downloaded since.</summary>
    protected override void OnEnabled()
    {
        tCharacterShow?.SetActive(true);
        allResources = LoadCollection();
        foreach (var id in listSpriteDefault)
            KeepUnlocked(id);
        ShowMatching();
        ShowFirst(TakeFirstId());
    }

    protected override void OnDisabled()
    {
        tCharacterShow?.SetActive(false);
        SmallLoadingUI.Instance.HideLoading();
    }

    /// <summary>What the list opens with.</summary>
    protected virtual string TakeFirstId() => InUseId;

    private void ShowFirst(string id)
    {
        JumpTo(id);
        if ((allResources.Find(one => one.Id == id) ?? allResources.FirstOrDefault()) is { } first)
            Show(first);
    }
}
