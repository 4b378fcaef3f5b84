using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>The way from the menu to the gacha box that is open now.</summary>
public sealed class GachaController : Component
{
    /// <summary>In the first starts of the game the menu belongs to the songs; the lantern glows.</summary>
    private const int QuietStarts = 3;

    private static GachaController? instance;

    /// <summary>The built-in one, unless the screen has its own.</summary>
    public GachaMasterCollection? listGachasCollection;

    /// <summary>Shown while a box is open.</summary>
    public GameObject? gachaButton;

    private readonly Dictionary<string, GachaPopup> gachaPopups = [];

    static GachaController() => ProcessState.OnReset(() => instance = null);

    /// <summary>None where there is no gacha.</summary>
    public static GachaController? ins => instance.OrNone();

    /// <summary>Those that were open when the screen started.</summary>
    public List<GachaMaster> activeGachas { get; private set; } = [];

    /// <summary>The player has enough items for a draw.</summary>
    public bool CanDraw => activeGachas.Exists(HasItemsFor);

    public void OnClickGachaButton()
    {
        if (GameConfig.GACHA_SYSTEM_ENABLE == 0)
            return;
        if (activeGachas is [var box])
        {
            PopupOf(box).Open(box);
            KeepShown(box);
        }
        else
            DebugLog.LogError("There are multi gacha opening, not support now! haha");
    }

    /// <summary>Makes the popup that the button opens.</summary>
    public void MakeAhead()
    {
        if (activeGachas is [var box])
            PopupOf(box).Prepare(box);
    }

    protected override void OnWake()
    {
        instance = this;
        listGachasCollection ??= World.Resources.Load<GachaMasterCollection>(
            GachaMasterCollection.Path
        );
    }

    protected override void OnFirstFrame()
    {
        if (GameConfig.GACHA_SYSTEM_ENABLE > 0)
            activeGachas = listGachasCollection?.GetActiveGachas() ?? [];
        gachaButton?.SetActive(activeGachas.Count > 0);
        TryAutoOpenGacha();
    }

    private static bool HasItemsFor(GachaMaster box) =>
        LocalProgressStore.GetGachaItemCount(box.itemRequire?.id ?? "") >= box.numItemPerRound;

    /// <summary>Once for each box that he does not know yet: as soon as the player comes to the menu and can open it.</summary>
    private void TryAutoOpenGacha()
    {
        if (
            World.Scenes.Active.Name != SceneController.SCENE_MODE_SELECT
            || MenuController.ins?.HasLedOn == true
            || LocalProgressStore.GetNumberTimePlayGame() <= QuietStarts
        )
            return;
        var box = activeGachas.Find(box => !LocalProgressStore.IsGachaShown(box.id));
        if (box == null || !HasItemsFor(box))
            return;
        PopupOf(box).Open(box, isAskedFor: false);
        ToastManager.Instance.showToast("Enough tickets for a draw!".Translated());
        KeepShown(box);
    }

    private void KeepShown(GachaMaster box)
    {
        if (LocalProgressStore.IsGachaShown(box.id))
            return;
        LocalProgressStore.SetGachaShown(box.id, 1);
        World.Preferences.Save();
    }

    private GachaPopup PopupOf(GachaMaster box)
    {
        if (!gachaPopups.TryGetValue(box.id, out var popup))
            gachaPopups[box.id] = popup = MakePopup(box.customGachaPopup);
        return popup;
    }

    /// <summary>The box's own, or the usual one when that is no popup at all.</summary>
    private GachaPopup MakePopup(Template? custom)
    {
        var own = custom?.Copy(GameObject);
        if (own?.Get<GachaPopup>() is { } popup)
            return popup;
        if (own != null)
            DebugLog.LogError($"{custom!.Name} has no GachaPopup");
        own?.Destroy();
        return Templates.Make(GachaPopup.Path, GameObject)!.Get<GachaPopup>()!;
    }
}
