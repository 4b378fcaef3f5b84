/*
 * Checks which addresses Device.OpenLink passes on to Open, and that a link nobody opens is
 * reported through LinkFailed. Browser takes the place of a real browser: its Open notes the link
 * and succeeds.
 */
using Lanternfall.Engine.Platform;

namespace Lanternfall.Engine.Tests.Platform;

public class DeviceTests
{
    [Theory]
    [InlineData("https://example.org/page?a=b c", true)]
    [InlineData("HTTP://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("mailto:someone@example.org", false)]
    [InlineData("/usr/bin/env", false)]
    [InlineData("example.org; rm -rf", false)]
    [InlineData("", false)]
    public void OpensOnlyWebPages(string address, bool isOpened)
    {
        var device = new Browser();

        Assert.Equal(isOpened, device.OpenLink(address));
        // Looks past the answer: a refused address must not have reached Open either. Since
        // Browser's Open answers true, a false can only come from the check before it.
        Assert.Equal(isOpened, device.Opened != null);
    }

    [Fact]
    public void TellsWhichPageNoBrowserShows()
    {
        var device = new Device();
        Uri? told = null;
        device.LinkFailed += link => told = link;

        Assert.False(device.OpenLink("https://example.org/help"));
        Assert.Equal("https://example.org/help", told?.AbsoluteUri);
    }

    private sealed class Browser : Device
    {
        public Uri? Opened { get; private set; }

        protected override bool Open(Uri link)
        {
            Opened = link;
            return true;
        }
    }
}
