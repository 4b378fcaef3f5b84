/*
 * Asks a web service for the player's country, as a routine that waits for the transfer and then
 * tells one callback. The callback gets false and an empty code when requests are switched off, no
 * address is set, the transfer fails or the answer is not JSON.
 */
using System.Text.Json;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>Finds out in which country the player is.</summary>
public static class GeoCountry
{
    /// <param name="callback">Gets whether the country is known, and its code.</param>
    public static IEnumerator GetCurrentGeoCountry(Action<bool, string> callback)
    {
        var service = LocalSettings.GetAddress("GEO_URL", "/geo");
        if (GameConfig.IS_CALL_API_REQUEST <= 0 || service == "")
        {
            callback(false, "");
            yield break;
        }
        var transfer = World.Current.Web.Get(service + "/json");
        // Failure and Text are read only once the transfer is done.
        yield return Wait.Until(() => transfer.IsDone);
        if (transfer.Failure is { } failure)
        {
            Log.Warning("The country stays unknown: " + failure);
            callback(false, "");
        }
        else
            Tell(transfer.Text, callback);
    }

    private static void Tell(string json, Action<bool, string> callback)
    {
        try
        {
            // {"status":"success","countryCode":"DE"} gives true and "DE"; with another status the
            // code is still passed on, beside false.
            var answer = JsonTree.Parse(json);
            callback(answer["status"].AsText() == "success", answer["countryCode"].AsText());
        }
        catch (JsonException)
        {
            callback(false, "");
        }
    }
}
