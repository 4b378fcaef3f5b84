using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>What a rival turns into.</summary>
public sealed partial class FoodGameController
{
    /// <summary>The food whose colour comes nearest to that of the rival. None for a stage without a rival.</summary>
    public static Food? GetFood(List<Food> foods, MapData stage)
    {
        if (foods.Count == 0 || stage.opPlayer.OrNone() is not { } rival)
            return null;
        return rival.isCustomHealthBarColor
            ? foods[
                FindClosestColorIndex([.. foods.Select(one => one.color)], rival.healthBarColor)
            ]
            : foods[stage.World.Random.Next(foods.Count)];
    }

    public static int FindClosestColorIndex(List<SKColorF> colors, SKColorF target)
    {
        var distances = colors.ConvertAll(color => ColorDistance(color, target));
        float least = distances.Min();
        DebugLog.Log($"ClosestColor {colors.Count} target {target} colordiff {least}");
        return distances.IndexOf(least);
    }

    /// <summary>How much shines through does not matter.</summary>
    public static float ColorDistance(SKColorF a, SKColorF b) =>
        Vector3.Distance(new(a.Red, a.Green, a.Blue), new(b.Red, b.Green, b.Blue));

    /// <summary>Hard and fast songs fill more.</summary>
    public int GetFoodHealth() =>
        (int)Level.Play.Difficulty + (int)GetSpeedRate() + GameConfig.DEFAULT_HEALTH_INCREASE_FOOD;
}
