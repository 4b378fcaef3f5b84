using System.Globalization;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>One page of a list, perhaps of what matches a word.</summary>
public sealed class RequestFilter
{
    /// <summary>From 0.</summary>
    public int pageIndex;
    public int pageSize;
    public string keyword = "";

    public static RequestFilter Default => new() { pageSize = 10 };

    /// <summary>Under which the page is remembered.</summary>
    public string CachedKey => $"all_{pageIndex}_{pageSize}_{keyword}";

    /// <summary>To be written behind an address.</summary>
    public Dictionary<string, string> ToQueries() =>
        new()
        {
            ["pageIndex"] = pageIndex.ToString(CultureInfo.InvariantCulture),
            ["pageSize"] = pageSize.ToString(CultureInfo.InvariantCulture),
            ["keyword"] = keyword,
        };
}

public abstract class FilterableRequest(RequestFilter filter) : IBackendRecord
{
    public RequestFilter filter = filter;
}
