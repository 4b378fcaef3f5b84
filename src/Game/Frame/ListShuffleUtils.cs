using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>Random order and random picks.</summary>
public static class ListShuffleUtils
{
    /// <summary>Used where the caller brings no generator.</summary>
    public static Random SharedRandom => World.Current.Random;

    public static void Shuffle<T>(IList<T> list, Random? random = null)
    {
        random ??= SharedRandom;
        for (int left = list.Count; left >= 2; left--)
        {
            int picked = random.Next(left);
            (list[picked], list[left - 1]) = (list[left - 1], list[picked]);
        }
    }

    /// <summary>So many of them in random order, or all when there are fewer. The source stays as it is.</summary>
    public static IEnumerable<T> TakeRandom<T>(IEnumerable<T> source, int n, Random? random = null)
    {
        var copy = source.ToList();
        Shuffle(copy, random);
        return copy.Take(n);
    }

    /// <exception cref="ArgumentOutOfRangeException">There is nothing to pick from.</exception>
    public static T PickRandom<T>(IEnumerable<T> source, Random? random = null)
    {
        var all = source.ToList();
        return all[(random ?? SharedRandom).Next(all.Count)];
    }
}
