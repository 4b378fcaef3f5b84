using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Backend;

/// <summary>Tells the player of an online screen that a request failed, and repeats it when the player wants.</summary>
public sealed class NetworkErrorController : Component
{
    /// <summary>Shown while there is something to repeat.</summary>
    public GameObject? errorPopup;

    private Action? retryAction;
    private bool isRetrying;

    /// <summary>
    /// Without a popup the action runs at once, but only the first time: when the repeated request fails inside this call too,
    /// its action is merely kept.
    /// </summary>
    /// <param name="retry">Repeats what failed.</param>
    public void Show(Action? retry)
    {
        AlphaLoading.Instance.EndLoading();
        DebugLog.Log("OnNetworkError");
        retryAction = retry;
        if (errorPopup.Exists())
        {
            errorPopup.SetActive(true);
            return;
        }
        DebugLog.LogError("NetworkErrorController: errorPopup is null or has been destroyed");
        if (isRetrying)
            return;
        isRetrying = true;
        Guard.Run(() => retry?.Invoke());
        isRetrying = false;
    }

    /// <summary>The player has left what failed.</summary>
    public void Hide() => errorPopup.OrNone()?.SetActive(false);

    /// <summary>The popup goes first, so that a request that fails at once can bring it back.</summary>
    public void Retry()
    {
        Hide();
        retryAction?.Invoke();
    }
}
