using Lanternfall.Engine.Network;
using Lanternfall.Engine.Storage;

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
        IReadOnlyDictionary<string, string>? queries = null,
        TransferLimits? limits = null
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

/// <summary>How a request ended.</summary>
public abstract record HttpResult
{
    /// <summary>The player is not the one he says he is: the server knows him from another device.</summary>
    public bool IsStranger { get; init; }
}

/// <summary>The whole answer.</summary>
/// <param name="FromCache">It was read from a file and not asked for.</param>
public sealed record HttpTextResult(string Text, byte[] Data, bool FromCache = false) : HttpResult
{
    /// <summary>How many bytes came. An answer that went into a file has a size alone.</summary>
    public long Size { get; init; } = Data.Length;
}

/// <summary>A bundle that was downloaded or lay on the device.</summary>
/// <param name="Bundle">None when the file holds no bundle.</param>
public sealed record HttpAssetBundleResult(ResourceBundle? Bundle);

/// <summary>How much of an answer is here, from 0 to 1.</summary>
public sealed record HttpProgress(float Progress);

/// <summary>Why there is no answer.</summary>
public sealed record HttpErrorResult(string Message) : HttpResult;
