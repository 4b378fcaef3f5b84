/*
 * Carries the server's time twice, as text and as a number.
 */
namespace Lanternfall.Game.Backend;

public sealed class GetServerTimeResponse
{
    /// <summary>As "yyyy-MM-ddTHH:mm:ss.fffZ".</summary>
    public string utcTime = "";
    public long utcTimestamp;
}
