/*
 * Opens and closes the boost panel and leads from it to the lists of looks. Instance makes the
 * panel from the template at Path when it is first needed and keeps it until the process state is
 * reset. Each button for looks passes a list's name to OpenLooks, which closes the panel and hands
 * over Open, so that the looks can lead back here.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Help for the next song, and short ways to everything that is seen in it.</summary>
public sealed class BoostItemUI : Component
{
    public const string Path = "Prefabs/BoostItemUI";
    private static BoostItemUI? instance;

    /// <summary>Switched on while the panel is open.</summary>
    public GameObject? content;
    public List<BoostItem> boostItems = [];

    static BoostItemUI() => ProcessState.OnReset(() => instance = null);

    public static BoostItemUI Instance =>
        instance.OrNone() ?? (instance = Templates.MakeLasting<BoostItemUI>(Path));

    /// <summary>
    /// Without a present play help is offered; with one, its traits decide. Open does nothing where
    /// this is false.
    /// </summary>
    public static bool IsOffered => PresentPlay.ins is not { } play || play.Traits.HasHelp;

    public void Open()
    {
        if (!IsOffered)
            return;
        content?.SetActive(true);
        // Checked at each opening, since the panel is kept and its items could show an old state.
        boostItems.ForEach(item => item.CheckAndShowBoostItem());
    }

    public void Close() => content?.SetActive(false);

    public void OnClickListBoyfriends() => OpenLooks("");

    public void OnClickListMaps() => OpenLooks("Map");

    public void OnClickListSongs() => OpenLooks("Song");

    public void OnClickListNotes() => OpenLooks("Note");

    public void OnClickListHealthBars() => OpenLooks("HealthBar");

    public void OnClickTouchEffectButton() => OpenLooks("TouchEffect");

    public void OnClickComboTextButton() => OpenLooks("ComboText");

    public void OnClickComboTextEachTurnButton() => OpenLooks("ComboTextEachTurn");

    public void OnClickCountDownButton() => OpenLooks("CountDownStartGame");

    public void OnClickCustomPauseButton() => OpenLooks("CustomPause");

    /// <param name="list">As the screen of looks knows it.</param>
    private void OpenLooks(string list)
    {
        Close();
        // The wish is left before the screen is asked for, so that it is there when the looks
        // open.
        LevelController.ins?.Wish.AskFor(list);
        ModeSelectController.ins?.OpenLooksFrom(Open);
    }
}
