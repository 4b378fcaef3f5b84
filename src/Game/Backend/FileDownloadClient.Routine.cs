/*
 * Downloads a file as a routine that yields progress and, as its last item, either the text result
 * or an error. Download looks for a kept copy first; otherwise AskBoth tries the main address and
 * then the backup, each through Ask. The start time is shared state: Ask compares it with the
 * limit for slow servers, and NoteArrival reports it.
 */
using System.Text;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Backend;

/// <summary>The form that its caller drives.</summary>
public sealed partial class FileDownloadClient
{
    private const int Megabyte = 1024 * 1024;

    /// <summary>Of the latest download: all that run are measured from it.</summary>
    private double downloadStartTime;

    private static ICachedAssetDataStorage Times =>
        LocalStoreHub.Instance.GetCachedAssetDataStorage();

    private double Elapsed => Host.Clock.RealTime - downloadStartTime;

    public IEnumerator Download(
        string fileUrl,
        string absoluteLocalFilePath,
        int cachedHours,
        bool isLoadData,
        string backupUrl,
        bool isClearExpire
    )
    {
        DebugLog.Log(
            $"START TO DOWNLOAD FILE: {fileUrl}, {absoluteLocalFilePath} cachedHours: {cachedHours} isLoadData: {isLoadData} backupUrl: {backupUrl}"
        );
        downloadStartTime = Host.Clock.RealTime;
        // With zero hours or fewer there is no copy: the path stays empty, the answer holds the
        // data itself, and no arrival is noted.
        var copy = cachedHours > 0 ? absoluteLocalFilePath : "";
        // Stands as the answer when the copy already exists; its text is empty until the copy is
        // read below.
        object answer = new HttpTextResult("", [], FromCache: true);
        if (fileStorage.FileExists(copy))
            yield return new HttpProgress(1);
        else
        {
            if (isClearExpire && Times.IsExpired(fileUrl, cachedHours))
                fileStorage.DeleteFile(absoluteLocalFilePath);
            var request = AskBoth(fileUrl, backupUrl, copy, result => answer = result);
            foreach (var step in request.Steps())
                yield return step;
        }
        // Only a success is read from the copy; an error passes through unchanged. The flag is
        // taken out first because the answer is replaced before the reading starts.
        if (isLoadData && copy.Length > 0 && answer is HttpTextResult { FromCache: var fromCache })
        {
            // Set before reading, so that a read that hands over no data ends as an error and not
            // as an empty success.
            answer = new HttpErrorResult("The downloaded file cannot be read");
            yield return fileStorage.ReadBytes(
                copy,
                data => answer = new HttpTextResult(Encoding.UTF8.GetString(data), data, fromCache)
            );
        }
        yield return answer;
    }

    /// <summary>The first address, and the other one should it fail or be too slow for the player.</summary>
    private IEnumerator AskBoth(string url, string backupUrl, string copy, Action<object> onAnswer)
    {
        object? answer = null;
        var question = backupUrl.Length > 0 ? new SlowServerQuestion() : null;
        var request = Ask(url, copy, question, result => answer = result);
        foreach (var step in request.Steps())
            yield return step;
        // The answer is an error after a failure, but still null when the player chose to change
        // servers, since Ask then stops without handing anything over. That takes a question,
        // which exists only with a backup address, so null leads here.
        if (answer is not HttpTextResult && backupUrl.Length > 0)
        {
            url = backupUrl;
            PrepareBackup(url, copy);
            request = Ask(url, copy, question: null, result => answer = result);
            foreach (var step in request.Steps())
                yield return step;
        }
        if (answer is HttpTextResult file && copy.Length > 0)
            NoteArrival(url, copy, file.Size);
        onAnswer(answer!);
    }

    /// <summary>
    /// Removes what the first attempt may have left, so that the backup starts without it, and
    /// restarts the clock, so that the reported time covers the backup alone.
    /// </summary>
    private void PrepareBackup(string url, string copy)
    {
        AnalyticsService.Instance.SendDesignEvent(
            "Download:SongData:FromBackup:" + Path.GetFileName(copy)
        );
        fileStorage.DeleteFile(copy);
        DebugLog.Log("START TO DOWNLOAD FILE WITH BACKUP URL: " + url);
        downloadStartTime = Host.Clock.RealTime;
    }

    /// <summary>
    /// Sizes are whole megabytes, rounded down: 1,572,864 bytes count as 1 MB, and anything below
    /// 1,048,576 as 0 MB. The seconds of the event are cut too, 2.9 to 2.
    /// </summary>
    private void NoteArrival(string url, string copy, long size)
    {
        var host = HostOf(url);
        DebugLog.Log("WRITE FILE TO: " + copy);
        DebugLog.Log($"Downloaded file: {size / Megabyte} MB in {Elapsed}s from {host}");
        AnalyticsService.Instance.SendDesignEvent(
            $"DownloadSongTime:{host}:{size / Megabyte}MB",
            (int)Elapsed
        );
        Times.SetCachedTime(World.Current.Device.UtcNow, url);
    }

    /// <summary>Without dots, as the parts of an event have none.</summary>
    private static string HostOf(string url) =>
        url.Replace("https://", "").Replace("http://", "").Split('/')[0].Replace(".", "");
}
