using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Profile;

/// <summary>Whoever leaves before the first note of his next song gets back what he had switched on for it.</summary>
public static partial class ActiveBoosts
{
    /// <summary>Which of them wait for the first note of a song, a bit each.</summary>
    private const string WaitingKey = "WaitingBoosts";

    private static Preferences Preferences => World.Current.Preferences;

    /// <summary>What still waits is an item again.</summary>
    public static void GiveBackUnused() =>
        Preferences.SaveTogether(() =>
        {
            int waiting = Preferences.GetInt(WaitingKey);
            foreach (var kind in Enum.GetValues<BoostItemKind>().Where(IsWaiting))
                LocalProgressStore.SetBoostItemCount(
                    kind,
                    LocalProgressStore.GetBoostItemCount(kind) + 1
                );
            Preferences.Delete(WaitingKey);

            bool IsWaiting(BoostItemKind kind) => (waiting & BitOf(kind)) != 0;
        });

    /// <summary>The player's first note has come.</summary>
    public static void UseUp()
    {
        if (Preferences.GetInt(WaitingKey) != 0)
            ForgetWaiting();
    }

    /// <summary>The player leaves a song, or begins it anew.</summary>
    public static void PutAway()
    {
        GiveBackUnused();
        SwitchAllOff();
    }

    /// <summary>Somebody else plays here from now on: nothing is switched on for him, and what waits is his.</summary>
    public static void BeginAnew()
    {
        Forget();
        GiveBackUnused();
    }

    private static void KeepWaiting()
    {
        Preferences.SetInt(
            WaitingKey,
            Enum.GetValues<BoostItemKind>().Where(IsOn).Sum(kind => BitOf(kind))
        );
        Preferences.Save();
    }

    private static void ForgetWaiting()
    {
        Preferences.Delete(WaitingKey);
        Preferences.Save();
    }

    private static int BitOf(BoostItemKind kind) => 1 << (int)kind;
}
