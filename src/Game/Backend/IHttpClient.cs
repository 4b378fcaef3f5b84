namespace Lanternfall.Game.Backend;

/// <summary>
/// Requests as routines. Each yields a <see cref="HttpProgress"/> a frame and at last either a
/// <see cref="HttpTextResult"/> or a <see cref="HttpErrorResult"/>.
/// </summary>
public interface IHttpClient
{
    /// <param name="queries">Added to the address in this order; only the values are escaped.</param>
    IEnumerator Get(
        string url,
        IReadOnlyDictionary<string, string>? headers = null,
        IReadOnlyDictionary<string, string>? queries = null
    );
}
