using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The characters that the player has chosen, and everything else that he can choose.</summary>
public sealed partial class SelectedCharacterResource : Singleton<SelectedCharacterResource>
{
    /// <summary>Whether the choice was brought up to date since the last reset.</summary>
    private static bool AreResourcesLoading;

    static SelectedCharacterResource() => Engine.ProcessState.OnReset(ResetResourceLoadedState);

    /// <summary>The next check looks again.</summary>
    public static void ResetResourceLoadedState() => AreResourcesLoading = false;

    /// <summary>A routine that brings what can be chosen up to date. What is built in is there already.</summary>
    public IEnumerator CheckAndDownloadResources(Action? callback)
    {
        if (AreResourcesLoading)
            yield break;
        AreResourcesLoading = true;
        callback?.Invoke();
        yield return null;
    }
}
