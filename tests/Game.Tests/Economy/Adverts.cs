using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Tests.Economy;

/// <summary>A player who is shown an advert.</summary>
internal static class Adverts
{
    /// <summary>Goes on until the manager has adverts to show.</summary>
    public static AdsManager Begin(World world)
    {
        var ads = new GameObject("ads").Add<AdsManager>();
        Play(world, () => ads.IsRewardedInterstitialAdReady());
        return ads;
    }

    /// <summary>Until the end, and back into the game.</summary>
    public static void Watch(World world)
    {
        Play(world, () => Shown(world) != null);
        Play(world, () => Shown(world) == null);
        Leave(world);
    }

    public static void Skip(World world)
    {
        Play(world, () => Shown(world) != null);
        Shown(world)!.skip!.Press();
        Leave(world);
    }

    private static void Leave(World world)
    {
        world.RunFrame(0.02);
        world.RunFrame(0.02);
    }

    private static StandInAd? Shown(World world) => world.FindFirst<StandInAd>();

    private static void Play(World world, Func<bool> isThere)
    {
        for (int i = 0; i < 1000 && !isThere(); i++)
            world.RunFrame(0.02);
        Assert.True(isThere());
    }
}
