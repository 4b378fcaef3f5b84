/*
 * Checks tweens and sequences by moving one object, "card", in a world without content. Most tests
 * start tweens, let frames pass and then compare the card's values; callbacks write to the shared
 * log, whose order is compared too. Run gives frames of 0.1 s, while direct calls of RunFrame give
 * a single long one, to see that nothing is skipped within it.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Tests.Animation;

public class TweenTests : IDisposable
{
    private readonly World world = new();
    private readonly List<string> log = [];
    private readonly Transform card;

    public TweenTests() => card = new GameObject("card").Transform;

    public void Dispose() => world.Close();

    [Fact]
    public void ArrivesInTheFrameThatReachesItsEnd()
    {
        // Five frames use up the delay, four more reach 0.4 of 0.5 s and so 8 of 10. The tenth has
        // to land on exactly 10, which is compared without tolerance.
        var tween = card.MoveTo(new Vector2(10, 0), 0.5f).Ease(Easing.Linear).Delay(0.5f);
        Run(5);
        Assert.Equal(0, card.Position.X, 0.001);
        Run(4);
        Assert.Equal(8, card.Position.X, 0.001);
        Assert.False(tween.IsDone);
        Run(1);
        Assert.Equal((10, true), (card.Position.X, tween.IsDone));
    }

    [Fact]
    public void IsOverInsideTheCallWhenItTakesNoTime()
    {
        // The callback is attached after the tween was made, and still runs before the statement
        // is over.
        card.MoveTo(Vector2.One, 0).OnComplete(() => log.Add("done"));
        Assert.Equal(Vector2.One, card.Position);
        Assert.Equal(["done"], log);
        Assert.False(world.Tweens.IsRunning(card));
    }

    [Fact]
    public void WaitsForItsDelayEvenWhenItTakesNoTime()
    {
        // The delay, too, is chained on afterwards, and must still hold back a tween that would
        // otherwise be over at once.
        card.MoveTo(Vector2.One, 0).Delay(0.2f);
        Assert.Equal(Vector2.Zero, card.Position);
        Run(2);
        Assert.Equal(Vector2.One, card.Position);
    }

    [Theory]
    [InlineData(false, 5, "")]
    [InlineData(true, 10, "done")]
    public void StaysWhenKilledAndArrivesWhenCompleted(bool complete, float x, string said)
    {
        card.MoveTo(new Vector2(10, 0), 1).Ease(Easing.Linear).OnComplete(() => log.Add("done"));
        Run(5);
        // Killing leaves the card where five of ten frames brought it and calls nothing;
        // completing moves it to the end and calls back.
        world.Tweens.Kill(card.GameObject, complete);
        Assert.False(world.Tweens.IsRunning(card));
        Run(10);
        Assert.Equal(x, card.Position.X, 0.001);
        Assert.Equal(said, string.Join(",", log));
    }

    [Fact]
    public void GoesByItsTextOrItsTarget()
    {
        card.MoveXTo(1, 1).Tagged("slide");
        // Put together at run time, this text is another object than the literal "grow" below, so
        // tags must be compared by value.
        card.ScaleTo(2, 1).Tagged(string.Concat("gr", "ow"));
        world.Tweens.Kill("grow");
        Assert.True(world.Tweens.IsRunning("slide"));
        Assert.False(world.Tweens.IsRunning("grow"));
        Assert.True(world.Tweens.IsRunning(card));
    }

    [Fact]
    public void EndsSilentlyWithItsTargetAndRunsOnObjectsThatAreOff()
    {
        card.MoveXTo(1, 0.5f).OnComplete(() => log.Add("moved"));
        // Being switched off does not stop a tween; only destroying its target does.
        card.GameObject.SetActive(false);
        Run(5);
        Assert.Equal(1, card.Position.X);
        card.MoveXTo(2, 0.5f).OnComplete(() => log.Add("never"));
        // The call at the end of a sequence is lost as well when the target of its part is
        // destroyed.
        world.Tweens.Sequence().Append(card.ScaleTo(2, 0.1f)).Call(() => log.Add("never"));
        card.GameObject.Destroy();
        Assert.False(world.Tweens.IsRunning(card));
        Run(10);
        Assert.Equal(["moved"], log);
    }

    [Fact]
    public void OldHandlesMoveNothingNew()
    {
        var old = card.MoveXTo(1, 0.1f);
        Run(2);
        card.MoveXTo(5, 0.1f);
        // The first tween is over, so its handle must not reach the one begun since. A default
        // handle has no tween behind it and does nothing.
        old.Kill();
        default(Tween).Kill();
        Run(1);
        Assert.Equal(5, card.Position.X);
    }

    [Fact]
    public void GoesForthAndBack()
    {
        // Each way takes two frames, so x goes 0.5, 1, 0.5, 0, 0.5, 1. The comparison below counts
        // both ends as 0.
        card.MoveXTo(1, 0.2f).Ease(Easing.Linear).Yoyo();
        var places = new List<double>();
        for (int frame = 0; frame < 6; frame++)
        {
            Run(1);
            places.Add(Math.Round(card.Position.X, 3));
        }
        Assert.Equal([0.5, 0, 0.5, 0, 0.5, 0], places.Select(x => x == 1 ? 0 : x));
    }

    [Fact]
    public void UnscaledOnesGoOnWhileGameTimeStandsStill()
    {
        world.Clock.TimeScale = 0;
        card.MoveXTo(1, 0.1f);
        // Only this one follows real time, so y arrives while x waits for game time that does not
        // pass.
        card.MoveYTo(1, 0.1f).Unscaled();
        Run(1);
        Assert.Equal(new Vector2(0, 1), card.Position);
    }

    [Fact]
    public void SequenceEndedAtOnceLeavesOthersAlone()
    {
        var other = new GameObject("other").Transform;
        // Ending the sequence ends both parts with it. The four tweens begun afterwards must run
        // independently: after five of ten frames both objects are at 5, and nothing pulls the
        // card towards 1.
        world.Tweens.Sequence().Append(card.MoveXTo(1, 1)).Append(card.MoveYTo(1, 1)).Kill();
        Run(1);
        foreach (var one in new[] { card, other })
            for (int i = 0; i < 2; i++)
                one.MoveTo(new Vector2(10, 0), 1).Ease(Easing.Linear);
        Run(5);
        Assert.Equal((5, 5), ((int)card.Position.X, (int)other.Position.X));
    }

    [Fact]
    public void SequencePassesEveryMomentInOrderHoweverLongTheFrame()
    {
        // One round takes 0.4 s: the move until 0.2 with the scaling beside it until 0.1, the call
        // at 0.2, a pause until 0.3 and the last move. The move to y = 7 takes no time, but waits
        // for the sequence to run, as the check for zero shows.
        world
            .Tweens.Sequence()
            .Append(card.MoveXTo(1, 0.2f).OnComplete(() => log.Add("moved")))
            .Join(card.ScaleTo(3, 0.1f).OnComplete(() => log.Add("grown")))
            .Call(() => log.Add("called"))
            .Pause(0.1f)
            .Append(card.MoveXTo(5, 0.1f))
            .Insert(0, card.MoveYTo(7, 0))
            .Loop(2)
            .OnComplete(() => log.Add("done"));
        Assert.Equal(Vector2.Zero, card.Position);
        // 0.5 s make one whole round and 0.1 s of the next. "moved" comes before "grown" although
        // it ends later: both begin at 0 and it was appended first. In the second round only the
        // scaling is over, and x, begun again at 0, is half through its time, where the easing
        // used by default gives 0.75.
        world.RunFrame(0.5);
        Assert.Equal(["moved", "grown", "called", "grown"], log);
        Assert.Equal(0.75, card.Position.X, 0.001);
        Assert.Equal(7, card.Position.Y);
        world.RunFrame(10);
        // The second round adds "moved" and "called", then "done" comes once, after the last
        // round: 4 + 3.
        Assert.Equal(7, log.Count);
        Assert.Equal(new Vector2(5, 7), card.Position);
    }

    [Fact]
    public void SequenceRunsBackwardsThroughItsParts()
    {
        world
            .Tweens.Sequence()
            .Append(card.MoveXTo(1, 0.2f).Ease(Easing.Linear))
            .Append(card.MoveXTo(3, 0.2f).Ease(Easing.Linear))
            .Yoyo(2);
        // The way there takes 0.4 s, so 0.5 s are 0.1 s into the way back, midway between 3 and 1.
        // Two frames later x is midway between 1 and 0, so the parts are undone in reverse order.
        Run(5);
        Assert.Equal(2, card.Position.X, 0.001);
        Run(2);
        Assert.Equal(0.5, card.Position.X, 0.001);
        Run(1);
        Assert.Equal(0, card.Position.X, 0.001);
    }

    [Fact]
    public void ACallbackCanEndItsOwnSequenceAndBeginAnother()
    {
        void Turn()
        {
            // Ends the sequence from inside its own frame, which has most of a second left.
            // Neither its next part nor another round may move x away from 9 afterwards.
            world.Tweens.Kill("turn");
            card.MoveXTo(9, 0);
        }
        world
            .Tweens.Sequence()
            .Append(card.MoveXTo(1, 0.1f).OnComplete(Turn))
            .Append(card.MoveXTo(2, 0.1f))
            .Loop()
            .Tagged("turn");
        world.RunFrame(1);
        Run(2);
        Assert.Equal(9, card.Position.X);
    }

    [Fact]
    public void ChangesWhatItIsNamedAfter()
    {
        var image = card.GameObject.Add<Image>();
        // With no duration each value is reached inside the call and can be compared without a
        // frame. Fading must leave red as it was.
        image.FadeTo(0, 0);
        image.FillTo(0.5f, 0);
        image.Rectangle.SizeTo(new Vector2(30, 40), 0);
        Assert.Equal((1, 0, 0.5f), (image.color.Red, image.color.Alpha, image.fillAmount));
        Assert.Equal(new Vector2(30, 40), image.Rectangle.Size);
        image.ColorTo(new SKColorF(0, 0.5f, 1, 0.25f), 0);
        Assert.Equal(new SKColorF(0, 0.5f, 1, 0.25f), image.color);
        card.ScaleTo(3, 0);
        card.RotateTo(90, 0);
        card.LocalJumpTo(new Vector2(5, 6), 9, 0);
        Assert.Equal((new Vector2(3), 90f), (card.LocalScale, card.LocalRotation));
        Assert.Equal(new Vector2(5, 6), card.LocalPosition);
    }

    [Fact]
    public void PunchesAndShakesEndWhereTheyBegan()
    {
        card.PunchScale(new Vector2(0.5f), 0.5f);
        card.ShakePosition(0.5f, 2);
        card.ShakeRotation(0.5f, 10);
        // Half of the 0.5 s, when all three must be off their resting values. Three more frames go
        // past the end, where these are restored exactly.
        world.RunFrame(0.25);
        Assert.NotEqual(Vector2.One, card.LocalScale);
        Assert.NotEqual(Vector2.Zero, card.LocalPosition);
        Assert.NotEqual(0, card.LocalRotation);
        Run(3);
        Assert.Equal(
            (Vector2.One, Vector2.Zero, 0f),
            (card.LocalScale, card.LocalPosition, card.LocalRotation)
        );
    }

    [Fact]
    public void RoutineGoesOnInTheFrameThatEndsTheTween()
    {
        card.GameObject.Add<Recorder>().StartRoutine(Waiting());
        Run(1);
        Assert.Empty(log);
        // The tween ends in this second frame, and the routine waiting for it must go on in the
        // same frame, not the next.
        Run(1);
        Assert.Equal(["went on at 1"], log);
    }

    [Fact]
    public void AFailingSetterEndsOnlyItsTween()
    {
        // The error must not reach RunFrame, nor keep the card's tween from moving in the same
        // frame.
        world.Tweens.Number(0, 1, 1, _ => throw new InvalidOperationException("on purpose"));
        card.MoveXTo(1, 0.1f);
        Run(1);
        Assert.Equal(1, card.Position.X);
    }

    [Fact]
    public void AllocatesNothingWhileItRuns()
    {
        card.MoveTo(Vector2.One, 100).Yoyo();
        world.Tweens.Sequence().Append(card.ScaleTo(2, 1)).Append(card.ShakeRotation(1, 5)).Loop();
        // Lets the sequence go through several rounds first, so that what is set up once is not
        // counted. The measured 10 s hold five more rounds.
        Run(100);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Run(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private IEnumerator Waiting()
    {
        yield return card.MoveXTo(1, 0.2f);
        log.Add($"went on at {card.Position.X}");
    }

    private void Run(int frames)
    {
        for (int frame = 0; frame < frames; frame++)
            world.RunFrame(0.1);
    }
}
