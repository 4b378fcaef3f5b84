/*
 * Turns inherited device fields into query parameters, because this request goes out as a GET
 * without a body.
 */
namespace Lanternfall.Game.Backend;

public sealed class GetUserInformationRequest : ExtendedRequest
{
    public Dictionary<string, string> ToQueries() =>
        new()
        {
            ["os"] = os,
            ["deviceId"] = deviceId,
            ["gamePackageId"] = gamePackageId,
        };
}
