using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Scenes;

public sealed class GuardTests
{
    /// <summary>A file can lead each moment to others, and the last one back to the first.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(40, false)]
    [InlineData(40, true)]
    public void HandlersThatSetEachOtherOffComeToAnEnd(int count, bool isCircle)
    {
        var moments = Enumerable.Range(0, count).Select(_ => new Signal()).ToArray();
        for (int i = 0; i < count; i++)
            if (isCircle || i < count - 1)
            {
                var next = moments[(i + 1) % count];
                moments[i].Bind(next.Raise);
                moments[i].Bind(next.Raise);
            }
        moments[0].Raise();

        int heard = 0;
        var other = new Signal();
        other.Bind(() => heard++);
        other.Raise();
        Assert.Equal(1, heard);
    }
}
