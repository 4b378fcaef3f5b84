/*
 * Checks what the game does when requests fail, and how loose values are read into a record. The
 * connection tests spoil the server's answers and play on until the status, the error screen or
 * the country's callback has reacted. The mapper's test needs no request.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend;

public sealed class ConnectionTests : OnlineTest
{
    [Fact]
    public void ThreeSilencesInARowMeanThatThereIsNoConnection()
    {
        var status = new GameObject("status").Add(
            new NetworkConnectionStatus
            {
                checkNetworkURL = Server.Address + "/time/now",
                checkNetworkTime = 0.01f,
                checkNetworkCount = 3,
                activeOnEnable = true,
            }
        );
        // Two failures stay below the limit of 3, and more than five requests leave time for good
        // answers after them, so the status must still be connected.
        Server.Troubles.Begin(Trouble.Failure, 2);
        PlayUntil(() => Server.Troubles.Count > 5);
        Assert.True(status.isConnected);

        Server.Troubles.Begin(Trouble.Silence);
        PlayUntil(() => !status.isConnected);
        Assert.False(status.isActive);
    }

    [Fact]
    public void ARequestThatFailsAtOnceIsRepeatedOnce()
    {
        var screen = new GameObject("screen").Add<NetworkErrorController>();
        int tries = 0;

        // Fail makes it 1, Show repeats it at once and makes it 2, and the Show within that repeat
        // calls nothing more. Retry then makes it 3, and this time the popup opens.
        Fail();
        Assert.Equal(2, tries);
        screen.errorPopup = new GameObject("popup");
        screen.errorPopup.SetActive(false);
        screen.Retry();

        Assert.Equal((3, true), (tries, screen.errorPopup.IsActive));

        void Fail()
        {
            tries++;
            screen.Show(Fail);
        }
    }

    [Fact]
    public void KnowsTheCountryOnlyWhereItIsTold()
    {
        var answers = new List<(bool, string)>();
        var host = new GameObject("host").Add<NetworkErrorController>();
        void Ask() =>
            host.StartRoutine(
                GeoCountry.GetCurrentGeoCountry((isKnown, code) => answers.Add((isKnown, code)))
            );

        Ask();
        PlayUntil(() => answers.Count == 1);
        Server.Troubles.Begin(Trouble.Nonsense);
        Ask();
        PlayUntil(() => answers.Count == 2);
        // With requests switched off the answer has to come while the routine starts, which is why
        // nothing is played after the last Ask.
        GameConfig.IS_CALL_API_REQUEST = 0;
        Ask();

        Assert.Equal([(true, "VN"), (false, ""), (false, "")], answers);
    }

    [Fact]
    public void RecordsTakeNamedValuesThatFit()
    {
        var record = new NetworkConnectionStatus();

        // Text that reads as a number is converted, so "12" becomes 12. "soon" doesn't fit a float
        // and leaves 0. Names must match in case too, or the last entry would turn the count into
        // 5.
        DictionaryObjectMapper.Fill(
            record,
            new Dictionary<string, object?>
            {
                ["checkNetworkCount"] = "12",
                ["checkNetworkURL"] = "http://example.com",
                ["checkNetworkTime"] = "soon",
                ["CheckNetworkCount"] = 5,
            }
        );

        Assert.Equal(
            (12, "http://example.com", 0f),
            (record.checkNetworkCount, record.checkNetworkURL, record.checkNetworkTime)
        );
    }
}
