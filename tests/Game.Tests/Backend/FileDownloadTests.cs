using Lanternfall.Game.Backend;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend;

public sealed class FileDownloadTests : OnlineTest
{
    private string Url => Server.Address + "/bundles/marrowbeat-ashore";

    private string Place => World.Data.Path + "/bundles/song";

    [Fact]
    public void ABrokenDownloadGoesOnAndNeverPassesAsWhole()
    {
        Server.Troubles.Begin(Trouble.Cut);
        Assert.IsType<HttpErrorResult>(Download());
        Assert.False(File.Exists(Place));
        long there = new FileInfo(Place + ".part").Length;
        Assert.True(there > 0);

        Server.Troubles.End();
        var transfer = World.Web.Fetch(Url, Place);
        PlayUntil(() => transfer.IsDone);

        Assert.Equal((206, null), (transfer.Status, transfer.Failure));
        Assert.Equal(transfer.Size, new FileInfo(Place).Length);
        Assert.Equal([Place], Directory.GetFiles(Path.GetDirectoryName(Place)!));
    }

    [Fact]
    public void ADownloadThatWasLeftCanBeginAgain()
    {
        Server.Troubles.IsSlow = true;
        var first = ApplicationClient.Instance.StartRoutine(Routine());
        PlayUntil(() => File.Exists(Place + ".part"));
        first.Stop();
        Server.Troubles.End();

        Assert.IsType<HttpTextResult>(Download());
    }

    private IEnumerator Routine() =>
        ApplicationClient.Instance.AssetClient.Download(Url, Place, 1, false, "", false);

    private object? Download()
    {
        object? last = null;
        var routine = Routine();
        ApplicationClient.Instance.StartRoutine(Follow());
        PlayUntil(() => last is HttpTextResult or HttpErrorResult);
        return last;

        IEnumerator Follow()
        {
            while (routine.MoveNext())
                yield return last = routine.Current;
        }
    }
}
