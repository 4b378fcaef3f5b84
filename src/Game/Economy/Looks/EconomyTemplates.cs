using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy.Rewards;

namespace Lanternfall.Game.Economy.Looks;

/// <summary>What lies over scenes where something is earned or spent, under the names by which it is made.</summary>
public static class EconomyTemplates
{
    /// <summary>Over every screen that gives something; loading screens and questions lie over it.</summary>
    internal const int RewardOrder = 990;

    public static void Define(World world)
    {
        RewardSystem.Define(world);
        RewardLook.Define(world);
        StandInAdTemplate.Define(world);
    }
}
