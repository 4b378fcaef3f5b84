/*
 * Drives the shared GameActivityCenter by registering listeners, pushing finished and lost songs,
 * and running frames with Play, which is when news is handed out. SongListener notes what reaches
 * it and can run a callback in the middle of that; DeafListener is registered but wants nothing.
 * Between them they show which news waits for a later listener and which is dropped.
 */
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Achievements;

public sealed class GameActivityTests : GameTest
{
    private static GameActivityCenter Center => GameActivityCenter.Instance;

    [Fact]
    public void TellsEachPieceOfNewsOnceAndInOrder()
    {
        // Registering first twice and pushing won twice must both make no difference: each
        // listener ends with won, then lost.
        var (first, second) = (new SongListener(), new SongListener());
        Center.Register(first);
        Center.Register(first);
        Center.Register(second);
        var (won, lost) = (Finished(), Lost());
        Center.PushActivity(won);
        Center.PushActivity(lost);
        Center.PushActivity(won);
        Play(2);
        Assert.Equal([won, lost], first.Heard);
        Assert.Equal([won, lost], second.Heard);
    }

    [Fact]
    public void KeepsAWonSongForTheFirstWhoWantsItButNoLostOne()
    {
        Center.PushActivity(Finished());
        Center.PushActivity(Lost());
        // One registered listener, even one that wants nothing, is enough for the lost song to be
        // dropped, whereas the finished song waits for late.
        Center.Register(new DeafListener());
        Play(2);
        var late = new SongListener();
        Center.Register(late);
        Play();
        Assert.IsType<FinishedSongActivity>(Assert.Single(late.Heard));
    }

    [Fact]
    public void KeepsAllNewsWhileNobodyListens()
    {
        Center.PushActivity(Lost());
        Play(2);
        var late = new SongListener();
        Center.Register(late);
        Play();
        Assert.Single(late.Heard);
    }

    [Fact]
    public void LeavesNewsOfNewsForTheNextFrame()
    {
        var listener = new SongListener();
        // Only a finished song triggers another push, so the lost song that follows it in the
        // second frame ends the chain.
        listener.OnHeard = activity =>
        {
            if (activity is FinishedSongActivity)
                Center.PushActivity(Lost());
        };
        Center.Register(listener);
        Center.PushActivity(Finished());
        Play();
        Assert.Single(listener.Heard);
        Play();
        Assert.Equal(2, listener.Heard.Count);
    }

    [Fact]
    public void GoesOnWhenAListenerLeavesOrFails()
    {
        var (leaving, next) = (new SongListener(), new SongListener());
        // Unregisters both listeners and then throws, all while news is being handed out. Even so
        // next gets one item, and neither of the two hears a second.
        leaving.OnHeard = _ =>
        {
            leaving.Dispose();
            next.Dispose();
            throw new InvalidOperationException();
        };
        Center.Register(leaving);
        Center.Register(next);
        Center.Register(new SongListener());
        Center.PushActivity(Finished());
        Center.PushActivity(Finished());
        Play(2);
        Assert.Single(leaving.Heard);
        Assert.Single(next.Heard);
    }

    private static FinishedSongActivity Finished() => new(new GamePlayRecord());

    private static LostSongActivity Lost() => new(new GamePlayRecord());

    [ActivityHandles(typeof(FinishedSongActivity), typeof(LostSongActivity))]
    private class SongListener : IGameActivityHandler
    {
        public List<IGameActivity> Heard { get; } = [];
        public Action<IGameActivity>? OnHeard { get; set; }
        /// <summary>
        /// Set once per instance, so a listener has the same id when it is unregistered as when it
        /// was registered.
        /// </summary>
        public string Id { get; } = Guid.NewGuid().ToString();

        public void Handle(IGameActivity activity)
        {
            // Noted before the callback runs, so that an item counts as heard even when OnHeard
            // throws.
            Heard.Add(activity);
            OnHeard?.Invoke(activity);
        }

        public void Dispose() => Center.Unregister(this);
    }

    /// <summary>Names no news of its own, and inherits none.</summary>
    private sealed class DeafListener : SongListener;
}
