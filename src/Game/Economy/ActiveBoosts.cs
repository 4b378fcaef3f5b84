using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>The boost items that the player switched on for the next song. They are used up when it ends.</summary>
public static class ActiveBoosts
{
    private const float UsualSpeedRate = 2;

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

    static ActiveBoosts() =>
        ProcessState.OnReset(() =>
        {
            Reset();
            usedInSong = [];
        });

    public static float GetHealthRate() => health ? GameConfig.BOOST_HEALTH_RATE : 1;

    public static float GetSpeedRate() =>
        speed ? World.Current.Preferences.GetFloat("CustomBoostSpeedRate", UsualSpeedRate) : 1;

    public static void SwitchOn(BoostItemKind kind)
    {
        health |= kind == BoostItemKind.Health;
        ghostTap |= kind == BoostItemKind.GhostTap;
        luckyStar |= kind == BoostItemKind.LuckyStar;
        speed |= kind == BoostItemKind.Speed;
    }

    /// <summary>A song begins.</summary>
    public static void Remember() =>
        usedInSong = [
            .. new[]
            {
                BoostItemKind.Health,
                BoostItemKind.GhostTap,
                BoostItemKind.LuckyStar,
            }.Where(IsOn),
        ];

    /// <summary>Whether the player has it on now, or had it on when the last song began.</summary>
    public static bool IsUsed(BoostItemKind kind) => IsOn(kind) || usedInSong.Contains(kind);

    public static void Reset() =>
        health = speedDown = speedUp = ghostTap = luckyStar = speed = false;

    private static bool IsOn(BoostItemKind kind) =>
        kind switch
        {
            BoostItemKind.Health => health,
            BoostItemKind.SpeedDown => speedDown,
            BoostItemKind.SpeedUp => speedUp,
            BoostItemKind.GhostTap => ghostTap,
            BoostItemKind.LuckyStar => luckyStar,
            _ => speed,
        };
}
