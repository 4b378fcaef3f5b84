/*
 * Answers with the time of the given clock, as text and as Unix milliseconds, and with a country
 * that is the same for every caller.
 */
using System.Globalization;

namespace Lanternfall.Serving.Routes;

internal static class TimeRoutes
{
    /// <summary>Games ask now and then whether anybody is there.</summary>
    public const string Ping = "/ping";

    public static void MapTime(this WebApplication app, TimeProvider time) =>
        app.MapGet(
            "/time/now",
            () =>
            {
                // Read once, so that both forms tell the same instant. The Z in the format is a
                // plain letter and converts nothing: it is true only because this time is already
                // UTC.
                var now = time.GetUtcNow();
                return new
                {
                    utcTime = now.ToString(
                        "yyyy-MM-ddTHH:mm:ss.fffZ",
                        CultureInfo.InvariantCulture
                    ),
                    utcTimestamp = now.ToUnixTimeMilliseconds(),
                };
            }
        );

    /// <summary>Everybody lives in Vietnam.</summary>
    public static void MapCountries(this WebApplication app) =>
        app.MapGet("/geo/json", () => new { status = "success", countryCode = "VN" });
}
