/*
 * Reads the health bar colours of the characters in the content folder and checks that
 * RivalColour.Beside gives a rival a colour that can be told from the player's own.
 */
using System.Text.RegularExpressions;
using Lanternfall.Engine.Platform;
using Lanternfall.Game.Notes;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Notes;

public sealed partial class RivalColourTests
{
    private const float Clear = 0.15f;

    /// <summary>Whoever meets whom, one look at the bar tells who leads.</summary>
    [Fact]
    public void NoTwoSingersHaveSharesOfOneColour()
    {
        var colours = Directory
            .GetFiles(
                Path.Combine(ContentFolder.Find(), "characters"),
                "*.object.json",
                SearchOption.AllDirectories
            )
            .Select(file => Colour().Match(File.ReadAllText(file)))
            .Where(found => found.Success)
            .Select(found => (SKColorF)SKColor.Parse(found.Groups[1].Value))
            .ToList();
        // Without this, a wrong folder or pattern would leave no pairs and the loops would pass.
        Assert.True(colours.Count > 10);
        foreach (var player in colours)
        foreach (var rival in colours)
        {
            // Both loops run over the same list, so a singer also meets himself, where the colour
            // has to change.
            var shown = RivalColour.Beside(player, rival);
            Assert.True(RivalColour.Distance(player, shown) > Clear, $"{player} and {rival}");
        }
    }

    [GeneratedRegex("\"healthBarColor\": *\"([^\"]+)\"")]
    private static partial Regex Colour();
}
