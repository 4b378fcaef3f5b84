using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Profile;

/// <summary>Everything that the player has reached, kept in the preferences; and what is remembered for one run only.</summary>
public static partial class LocalProgressStore
{
    static LocalProgressStore() => ProcessState.OnReset(ResetRun);

    private static Preferences Preferences => World.Current.Preferences;
}
