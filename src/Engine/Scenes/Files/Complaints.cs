namespace Lanternfall.Engine.Scenes.Files;

/// <summary>What is wrong with a file. Not all of it, should nothing be right.</summary>
internal sealed class Complaints(string path)
{
    private const int Most = 50;
    private int count;

    public void Add(string what)
    {
        count++;
        if (count <= Most)
            Log.Warning($"{path}: {what}");
        else if (count == Most + 1)
            Log.Warning($"{path}: there is more that makes no sense");
    }
}
