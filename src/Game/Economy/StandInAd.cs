using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Economy;

/// <summary>
/// Stands where an advert would be, and says so. The player decides how it went, so that every outcome can be tried.
/// </summary>
public sealed class StandInAd : Component
{
    public const string Path = "Ads/StandIn";

    public Button? watch;
    public Button? skip;
    public Button? fail;

    /// <summary>It goes with the player's answer.</summary>
    public void Show(Action? onWatched, Action? onFailed, Action? onSkipped)
    {
        Answer(watch, onWatched);
        Answer(fail, onFailed);
        Answer(skip, onSkipped);
    }

    private void Answer(Button? button, Action? outcome) =>
        button?.Clicked.Add(() =>
        {
            GameObject.Destroy();
            outcome?.Invoke();
        });
}
