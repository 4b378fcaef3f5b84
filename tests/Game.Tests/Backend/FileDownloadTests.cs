/*
 * Checks that a download ends either as a whole file at its place or as an error, through cuts,
 * bad answers, stops and a change of server. Data gathers in a file ending in ".part" beside the
 * place until it is complete. Most tests start a routine with Follow, which notes each step, and
 * play on until a text or error result shows up.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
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
        // The part left by the cut is taken up again: status 206 means that the server sent only
        // the rest. The sizes must then agree, and the part file must be gone.
        var transfer = World.Web.Fetch(Url, Place);
        PlayUntil(() => transfer.IsDone);

        Assert.Equal((206, null), (transfer.Status, transfer.Failure));
        Assert.Equal(transfer.Size, new FileInfo(Place).Length);
        Assert.Equal([Place], Directory.GetFiles(Path.GetDirectoryName(Place)!));
    }

    [Theory]
    [InlineData(Trouble.Failure)]
    [InlineData(Trouble.Nothing)]
    public void WhatComesInPlaceOfTheFileIsNoFile(Trouble trouble)
    {
        Server.Troubles.Begin(trouble);

        Assert.IsType<HttpErrorResult>(Download());

        Assert.False(File.Exists(Place));
    }

    /// <summary>Such as when the disk refuses what is made of it. Whoever waits must hear of it, also of a file that was here.</summary>
    [Fact]
    public void AFileThatNobodyCanUseIsAFailure()
    {
        int failures = 0;
        // The first run has to fetch the file, the second can find it at its place. The callback
        // throws in both, so each run must add one failure.
        for (int run = 1; run <= 2; run++)
        {
            ApplicationClient.Instance.AssetClient.Download(
                Url,
                Place,
                _ => throw new IOException("The disk is full"),
                () => failures++,
                onProgress: null,
                allowToCache: true,
                backupUrl: ""
            );
            PlayUntil(() => failures == run);
        }
    }

    [Fact]
    public void ADownloadThatWasLeftCanBeginAgain()
    {
        Server.Troubles.IsSlow = true;
        var first = ApplicationClient.Instance.StartRoutine(Routine());
        PlayUntil(() => File.Exists(Place + ".part"));
        // The routine is stopped in the middle of its transfer. If that left the place marked as
        // busy, the next download would wait for something that never ends.
        first.Stop();
        Server.Troubles.End();

        Assert.IsType<HttpTextResult>(Download());
    }

    [Fact]
    public void WhoWaitsForAnotherTakesNoOldFileForTheNewOne()
    {
        SafeFile.Write(Place, "old");
        // Only the first request is cut. Both routines share one runner and one place, so the
        // second may wait for the first; when that fails, the file still there is the old one and
        // must not be taken for the result.
        Server.Troubles.Begin(Trouble.Cut, 1);
        var web = new WebRequestRunner();
        ApplicationClient.Instance.StartRoutine(web.Fetch(Url, Place));
        object? last = null;

        ApplicationClient.Instance.StartRoutine(Follow(web.Fetch(Url, Place), item => last = item));
        PlayUntil(() => last is HttpTextResult or HttpErrorResult);

        Assert.NotEqual("old", File.ReadAllText(Place));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ThePlayerMayLeaveAServerThatIsTooSlow(bool isLeft)
    {
        // With no time to wait, the offer to change the server comes at once, while the slow
        // transfer is still running.
        GameConfig.TIME_WAIT_DOWNLOAD_TO_CHANGE_SERVER = 0;
        Server.Troubles.IsSlow = true;
        var picture = Server.Address + "/pictures/lantern.png";
        object? last = null;
        ApplicationClient.Instance.StartRoutine(
            Follow(
                ApplicationClient.Instance.AssetClient.Download(
                    isLeft ? Url : picture,
                    Place,
                    1,
                    isLoadData: true,
                    picture,
                    false
                ),
                item => last = item
            )
        );
        var popup = CommonPopup.ins;
        PlayUntil(() => popup.container!.IsActive);

        (isLeft ? popup.button1Action : popup.button2Action)!();
        PlayUntil(() => last is HttpTextResult);

        Assert.Equal(File.ReadAllBytes(Place), ((HttpTextResult)last!).Data);
        Assert.False(popup.container!.IsActive);
        // Leaving costs a second request, to the backup. Staying must go on with the first one and
        // not ask again.
        Assert.Equal(isLeft ? 2 : 1, Server.Troubles.Count);
    }

    private IEnumerator Routine() =>
        ApplicationClient.Instance.AssetClient.Download(Url, Place, 1, false, "", false);

    private static IEnumerator Follow(IEnumerator routine, Action<object?> note)
    {
        foreach (var step in routine.Steps())
        {
            note(step);
            yield return step;
        }
    }

    /// <summary>
    /// Returns the first text or error result. Other steps, such as waits, are passed over.
    /// </summary>
    private object? Download()
    {
        object? last = null;
        ApplicationClient.Instance.StartRoutine(Follow(Routine(), item => last = item));
        PlayUntil(() => last is HttpTextResult or HttpErrorResult);
        return last;
    }
}
