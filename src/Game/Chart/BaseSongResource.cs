namespace Lanternfall.Game.Chart;

/// <summary>Something that a shared song brings with it: a character, an opponent, a girlfriend or a stage.</summary>
public abstract class BaseSongResource
{
    public string assetId = "";
    public string avatarUrl = "";
    public string name = "";
    public string assetBundleUrl = "";

    public abstract string Id { get; }
}
