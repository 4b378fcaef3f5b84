using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Songs;

/// <summary>What every part of a running game shares. Every scene that plays a song has one.</summary>
public sealed partial class GameStatic : Component
{
    private static GameStatic? instance;

    /// <summary>One button at a time blinks in the whole game.</summary>
    public static bool IsButtonBlinking;

    /// <summary>Leads the running song; comes with the scene.</summary>
    public GameController? gameController;

    static GameStatic() =>
        ProcessState.OnReset(() =>
        {
            instance = null;
            IsButtonBlinking = false;
        });

    /// <summary>None outside the menu and scenes that play songs.</summary>
    public static GameStatic? ins => instance.OrNone();

    /// <summary>Leads the running song; none where nobody sings, such as on the menu.</summary>
    public static GameController? Game => ins?.gameController.OrNone();

    /// <summary>
    /// While a song is sung, the arrow keys are its lanes, unless a question lies over it: a battle goes on behind that.
    /// </summary>
    public static void GiveKeysToLanes(World world) =>
        world.Presses.Cursor.IsTaken = () =>
            world.Clock.TimeScale > 0
            && Game is { Flow.IsSung: true, AreLanesCovered: false }
            && !CommonPopup.ins.IsOpen;

    private static World Current => World.Current;

    protected override void OnWake() => instance = this;

    private static void SaveNumber(string key, int value)
    {
        Current.Preferences.SetInt(key, value);
        Current.Preferences.Save();
    }

    private static void SaveText(string key, string value)
    {
        Current.Preferences.SetText(key, value);
        Current.Preferences.Save();
    }

    private static string[] ReadList(string key) =>
        Current.Preferences.GetText(key) is { Length: > 0 } list ? list.Split(',') : [];
}
