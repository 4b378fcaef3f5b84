/*
 * Checks which decimal and thousands signs numbers get for a device's culture and a chosen
 * language. A Swiss device keeps its ’ under English, while an American one under German gets
 * 1.234.567, as the comma is the decimal sign there.
 */
using System.Globalization;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Frame;

public sealed class NumberSignsTests
{
    [Theory]
    [InlineData("fa-IR", "en", "-0.85", "1,234,567")]
    [InlineData("ar-EG", "de", "-0,85", "1.234.567")]
    [InlineData("en-US", "fr", "-0,85", "1\u202F234\u202F567")]
    [InlineData("en-US", "de", "-0,85", "1.234.567")]
    [InlineData("de-CH", "en", "-0.85", "1’234’567")]
    public void SignsAreTheLanguagesOwnAndThousandsThoseOfTheDevice(
        string device,
        string language,
        string fraction,
        string thousands
    ) =>
        GameTest.InCulture(
            device,
            () =>
            {
                // An earlier language must leave no trace in the signs of the next.
                NumberSigns.Speak("ja");
                NumberSigns.Speak(language);
                Assert.Equal(fraction, (-0.85f).ToString(CultureInfo.CurrentCulture));
                Assert.Equal(thousands, TextFormatUtil.FormatThousands(1234567));
            }
        );
}
