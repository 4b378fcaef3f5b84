/*
 * Tries the states of a game against every order of seven presses, to show that a song is counted
 * once at most and does not go on after it is over. Each press returns whether the flow accepted
 * it, and refused presses are skipped. A second test checks that leaving is final.
 */
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class PlayFlowTests
{
    private const int Steps = 7;

    private static readonly Func<PlayFlow, bool>[] Presses =
    [
        flow => flow.Begin(),
        flow => flow.Pause(),
        flow => flow.Resume(),
        flow => flow.PauseTutorial(),
        flow => flow.ResumeTutorial(),
        flow => flow.Lose(),
        flow => flow.Revive(),
        flow => flow.End(),
        flow => flow.Decide(),
        flow => flow.Restart(),
    ];
    /// <summary>
    /// Places in the list above, which must change along with its order.
    /// </summary>
    private const int End = 7;
    private const int Decide = 8;

    /// <summary>A won song counts when it ends, a lost one when no revival follows.</summary>
    [Fact]
    public void NoOrderOfPressesCountsASongTwiceOrStartsAFinishedOne()
    {
        int orders = (int)Math.Pow(Presses.Length, Steps);
        for (int order = 0; order < orders; order++)
        {
            var flow = new PlayFlow();
            flow.Begin();
            int counted = 0;
            bool isOver = false;
            // The digits of the order's number are the presses, last digit first: 17 means End,
            // then Pause, then five times Begin.
            for (int step = 0, rest = order; step < Steps; step++, rest /= Presses.Length)
            {
                int press = rest % Presses.Length;
                // Read before the press, which may change the state; Decide counts only from a
                // lost game.
                bool wasLost = flow.State == GameState.GAME_OVER;
                if (!Presses[press](flow))
                    continue;
                // Decide may still be accepted after the end, but then it counts nothing.
                if (isOver && press != Decide)
                    Assert.Fail($"Order {order} goes on after the end");
                bool counts = press == End || press == Decide && wasLost;
                isOver |= counts;
                counted += counts ? 1 : 0;
            }
            if (counted > 1)
                Assert.Fail($"Order {order} counts the song {counted} times");
        }
    }

    [Fact]
    public void NothingLeadsBackFromTheWayOut()
    {
        var flow = new PlayFlow();
        flow.Begin();
        flow.Lose();
        flow.Revive();
        Assert.True(flow.Leave());
        Assert.All(Presses, press => Assert.False(press(flow)));
        Assert.False(flow.Leave());
    }
}
