/*
 * Plays out an advert without a network, steered by the outcome stored in the preferences. CanShow
 * and Show each read that outcome afresh. Each Show spends the advert and ends in Closed or in
 * FailedToShow, never in both.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

public sealed class StandInFullScreenAd : IFullScreenAd
{
    private bool isSpent;

    public event Action? Closed;
    public event Action<string>? FailedToShow;

    public bool CanShow => !isSpent && StandInNetwork.Outcome != StandInOutcome.NotReady;

    public void Show(Action? onEarned)
    {
        isSpent = true;
        switch (StandInNetwork.Outcome)
        {
            case StandInOutcome.Failed:
                StandInNetwork.Report(() => FailedToShow?.Invoke("It was meant to fail"));
                break;
            case StandInOutcome.Skipped:
                StandInNetwork.Report(Closed);
                break;
            default:
                Templates.MakeLasting<StandInAd>(StandInAd.Path).Show(Close);
                break;
        }

        void Close(bool isWatched)
        {
            // Report waits for its listener, so the reward is given before Closed is heard.
            if (isWatched)
                StandInNetwork.Report(onEarned);
            StandInNetwork.Report(Closed);
        }
    }
}
