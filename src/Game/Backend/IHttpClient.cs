using Lanternfall.Engine.Network;

namespace Lanternfall.Game.Backend;

/// <summary>
/// Requests as routines, each for one use. What they yield at last is either a <see cref="HttpTextResult"/> or a
/// <see cref="HttpErrorResult"/>.
/// </summary>
public interface IHttpClient
{
    /// <summary>Yields a <see cref="HttpProgress"/> a frame while the answer comes.</summary>
    /// <param name="queries">Added to the address in this order; only the values are escaped.</param>
    IEnumerator Get(
        string url,
        IReadOnlyDictionary<string, string>? headers = null,
        IReadOnlyDictionary<string, string>? queries = null
    );

    /// <param name="data">Sent as JSON.</param>
    IEnumerator Put<T>(string url, T data, IReadOnlyDictionary<string, string>? headers = null);

    /// <inheritdoc cref="Put"/>
    IEnumerator Post<T>(string url, T data, IReadOnlyDictionary<string, string>? headers = null);

    /// <summary>
    /// As <see cref="Get"/>, but the answer goes into a file, however large it is. The file stands there whole or as it
    /// was; what a broken line left of it is taken up again by the next try.
    /// </summary>
    IEnumerator Fetch(string url, string path, TransferLimits? limits = null);
}
