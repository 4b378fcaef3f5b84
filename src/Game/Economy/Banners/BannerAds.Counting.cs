/*
 * A tap on a banner becomes one web request whose key joins the place's id and the day, so every
 * day has a count of its own. CountClick starts the coroutine, which waits for the date from a
 * time service before it sends the hit.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>Taps are counted by the day, where an installation names a service for it.</summary>
public sealed partial class BannerAds
{
    private void CountClick()
    {
        var counter = LocalSettings.Get("HIT_COUNTER_URL").TrimEnd('/');
        if (GameConfig.IS_CALL_API_REQUEST > 0 && counter.Length > 0)
            Coroutiner.Run(Count(counter, id));
    }

    private static IEnumerator Count(string counter, string id)
    {
        var clock = LocalSettings.Get("TIME_ZONE_URL").TrimEnd('/');
        var asking = World.Current.Web.Get(
            clock + "/api/Time/current/zone?timeZone=Europe/Amsterdam"
        );
        yield return asking;
        var now = World.Current.Device.Now;
        // The device's own date goes in first and stays when the time service fails.
        var day = new TimeData
        {
            year = now.Year,
            month = now.Month,
            day = now.Day,
        };
        if (asking.Failure == null)
            JsonRecords.Fill(day, JsonTree.Parse(asking.Text));
        // Months and days are not padded: id "shop" on day 5 of month 3 in 2024 gives
        // shop-2024-3-5.
        var name = Uri.EscapeDataString($"{id}-{day.year}-{day.month}-{day.day}");
        yield return World.Current.Web.Get($"{counter}/hit/quillory/{name}");
    }
}

/// <summary>A day, as a time service tells it.</summary>
public sealed class TimeData
{
    public int year;
    public int month;
    public int day;
}
