using Lanternfall.Engine;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>The boost items that the player switched on for the next song. Its first note uses them up; they help until it ends.</summary>
public static partial class ActiveBoosts
{
    /// <summary>The health bar is longer.</summary>
    public static bool health;

    /// <summary>Nothing reads it, nor the next one: <see cref="speed"/> has taken their place.</summary>
    public static bool speedDown;

    /// <inheritdoc cref="speedDown"/>
    public static bool speedUp;

    /// <summary>A press where no note is costs nothing.</summary>
    public static bool ghostTap;

    /// <summary>A lucky item waits beside the health bar when the song starts.</summary>
    public static bool luckyStar;

    /// <summary>Notes travel at the speed that the player chose.</summary>
    public static bool speed;

    /// <summary>Those that the song began with. Their flags may be off again when it is over.</summary>
    private static BoostItemKind[] usedInSong = [];

    static ActiveBoosts() => ProcessState.OnReset(Forget);

    public static bool IsAnyOn => health || speedDown || speedUp || ghostTap || luckyStar || speed;

    public static float GetHealthRate() => health ? GameConfig.BOOST_HEALTH_RATE : 1;

    public static float GetSpeedRate() => speed ? LocalProgressStore.GetCustomBoostSpeedRate() : 1;

    public static void SwitchOn(BoostItemKind kind) => Switch(kind, isOn: true);

    public static void SwitchOff(BoostItemKind kind) => Switch(kind, isOn: false);

    /// <summary>A song begins with them.</summary>
    public static void Remember() => usedInSong = [.. Enum.GetValues<BoostItemKind>().Where(IsOn)];

    /// <summary>Whether the player has it on now, or had it on when the last song began.</summary>
    public static bool IsUsed(BoostItemKind kind) => IsOn(kind) || usedInSong.Contains(kind);

    public static void Reset()
    {
        SwitchAllOff();
        ForgetWaiting();
    }

    public static bool IsOn(BoostItemKind kind) =>
        kind switch
        {
            BoostItemKind.Health => health,
            BoostItemKind.SpeedDown => speedDown,
            BoostItemKind.SpeedUp => speedUp,
            BoostItemKind.GhostTap => ghostTap,
            BoostItemKind.LuckyStar => luckyStar,
            _ => speed,
        };

    private static void SwitchAllOff() =>
        health = speedDown = speedUp = ghostTap = luckyStar = speed = false;

    private static void Forget()
    {
        SwitchAllOff();
        usedInSong = [];
    }

    private static void Switch(BoostItemKind kind, bool isOn)
    {
        switch (kind)
        {
            case BoostItemKind.Health:
                health = isOn;
                break;
            case BoostItemKind.SpeedDown:
                speedDown = isOn;
                break;
            case BoostItemKind.SpeedUp:
                speedUp = isOn;
                break;
            case BoostItemKind.GhostTap:
                ghostTap = isOn;
                break;
            case BoostItemKind.LuckyStar:
                luckyStar = isOn;
                break;
            default:
                speed = isOn;
                break;
        }
        KeepWaiting();
    }
}
