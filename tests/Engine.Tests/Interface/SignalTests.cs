/*
 * Checks the two ways to listen to a signal. Listeners given to Bind belong to the scene: they go
 * along when an object is copied and survive Clear. Those given to Add do neither.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Interface;

public class SignalTests : IDisposable
{
    private readonly World world = new();

    public void Dispose() => world.Close();

    [Fact]
    public void LeadsTheListenersOfTheSceneToTheCopyAndLeavesOthersBehind()
    {
        var row = new GameObject("row");
        var counter = row.Add<Counter>();
        var elsewhere = new GameObject("elsewhere").Add<Counter>();
        var button = new GameObject("button", row).Add<Button>();
        button.Clicked.Bind(counter.Count);
        button.Clicked.Bind(() => counter.times += 10);
        button.Clicked.Bind(elsewhere.Count);
        button.Clicked.Add(() => counter.times += 100);

        var copy = row.Copy();
        copy.InChildren<Button>()!.Press();

        // One from the bound method and 10 from the bound lambda, whose captured counter was
        // exchanged for the copy's; the 100 that were added stay behind.
        Assert.Equal(11, copy.Get<Counter>()!.times);
        Assert.Equal(0, counter.times);
        Assert.Equal(1, elsewhere.times);
    }

    [Fact]
    public void ClearsOnlyWhatWasAddedAndOutlivesAListenerThatFails()
    {
        var heard = new List<string>();
        var signal = new Signal<int>();
        // The failing listener comes first, so the others are heard only if Raise goes on after an
        // exception.
        signal.Bind(_ => throw new InvalidOperationException("expected in this test"));
        signal.Bind(value => heard.Add($"scene {value}"));
        signal.Add(value => heard.Add($"added {value}"));

        signal.Raise(1);
        signal.Clear();
        signal.Raise(2);

        Assert.Equal(["scene 1", "added 1", "scene 2"], heard);
    }

    private class Counter : Component
    {
        public int times;

        public void Count() => times++;
    }
}
