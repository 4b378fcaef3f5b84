using Lanternfall.Game.Food;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Food;

public sealed class FoodChoiceTests : GameTest
{
    [Theory]
    [InlineData("#ff2010", 0)]
    [InlineData("#00f0f0", 2)]
    // As near to the first as to the second.
    [InlineData("#808000", 0)]
    // What shines through counts as much as what does not.
    [InlineData("#0000ff00", 1)]
    public void ARivalTurnsIntoFoodOfHisColour(string color, int expected)
    {
        List<SKColorF> foods = [SKColors.Red, new SKColor(0, 255, 0), SKColors.Cyan];
        Assert.Equal(
            expected,
            FoodGameController.FindClosestColorIndex(foods, SKColor.Parse(color))
        );
    }
}
