/*
 * Checks the helpers that turn numbers, times, letters and addresses into text. Most cases are
 * pairs of input and expected output; the last test also looks at the folder that
 * GetCachePathForUrl makes.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Frame;

public sealed class TextTests : GameTest
{
    /// <summary>
    /// Durations leave out units that are zero, except the seconds: 3605 has no minutes and reads
    /// "1h 5sec", while a full day still ends in "0sec".
    /// </summary>
    [Theory]
    [InlineData(5, "5sec", "05")]
    [InlineData(65, "1m 5sec", "01:05")]
    [InlineData(725, "12m 5sec", "12:05")]
    [InlineData(3605, "1h 5sec", "1:05")]
    [InlineData(86400, "1d 0sec", "1:00")]
    [InlineData(90061, "1d 1h 1m 1sec", "1:1:01:01")]
    public void WritesDurations(int seconds, string duration, string clock)
    {
        Assert.Equal(duration, DisplayUtils.FormatDuration(seconds));
        Assert.Equal(clock, DisplayUtils.FormatClock(seconds));
    }

    /// <summary>
    /// The days appear only when there are some; hours, minutes and seconds always have two digits.
    /// </summary>
    [Theory]
    [InlineData(59, "00:00:59")]
    [InlineData(25 * 3600, "01d - 01:00:00")]
    public void WritesCountdownsOfEvents(int seconds, string text) =>
        Assert.Equal(text, GameUtils.FormatTimeSpan(TimeSpan.FromSeconds(seconds)));

    /// <summary>
    /// Fractions are rounded to a whole number, and the sign between groups comes from the current
    /// culture, which InCulture sets and puts back.
    /// </summary>
    [Theory]
    [InlineData("en-US", 1234567.5, "1,234,568")]
    [InlineData("de-DE", -1234, "-1.234")]
    [InlineData("de-DE", 0, "0")]
    public void GroupsDigitsAsTheDeviceDoes(string culture, double number, string text) =>
        InCulture(culture, () => Assert.Equal(text, TextFormatUtil.FormatThousands(number)));

    [Theory]
    [InlineData(1, "1st")]
    [InlineData(2, "2nd")]
    [InlineData(3, "3rd")]
    [InlineData(21, "21th")]
    public void WritesOrdinals(int number, string text) =>
        Assert.Equal(text, GameUtils.ToOrdinal(number));

    /// <summary>
    /// The domain needs a dot, and neither a leading dot nor a space is allowed; apostrophe, plus
    /// and hyphen are.
    /// </summary>
    [Theory]
    [InlineData("nell@lantern.example", true)]
    [InlineData("O'Nell+a.b@a-b.c", true)]
    [InlineData("nell@lantern", false)]
    [InlineData(".nell@a.b", false)]
    [InlineData("a nell@a.b", false)]
    [InlineData("", false)]
    public void KnowsMailAddresses(string text, bool isValid) =>
        Assert.Equal(isValid, TextFormatUtil.IsValidEmail(text));

    /// <summary>
    /// The ï must stay, so stripping all marks would be wrong. Đ needs a rule of its own, since
    /// Unicode does not split it into a letter and a mark.
    /// </summary>
    [Fact]
    public void FoldsVietnameseLetters() =>
        Assert.Equal(
            "Duong den nguyen, naïf",
            TextFormatUtil.RemoveVietnameseMarks("Đường đến nguyễn, naïf")
        );

    [Fact]
    public void FindsAPlaceForEachDownload()
    {
        // The host becomes a folder, the query is dropped, and the brackets and the dot vanish
        // from the file name. An address without a host gives an empty path.
        var path = GameUtils.GetCachePathForUrl("https://a.example/x/ba(n)ner.png?a=b", "banners");
        Assert.Equal($"{World.Data.Path}/banners/a.example//x/bannerpng", path);
        Assert.True(Directory.Exists(Path.GetDirectoryName(path)));
        Assert.Equal("", GameUtils.GetCachePathForUrl("banner.png", "banners"));
    }
}
