using System.Globalization;

namespace Lanternfall.Game.Economy;

/// <summary>From when until when something is offered. The times are texts; an empty one leaves its side open.</summary>
internal static class OfferTime
{
    public static bool Includes(string start, string end, DateTime now) =>
        (start.Length == 0 || Read(start) <= now) && (end.Length == 0 || Read(end) > now);

    /// <summary>No comparison holds for none, so that nothing is offered by a text that is no time.</summary>
    private static DateTime? Read(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : null;
}
