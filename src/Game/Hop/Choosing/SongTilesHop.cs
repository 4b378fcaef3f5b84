using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.TilesHop;

/// <summary>What the player has reached in a song of the hop runner.</summary>
public sealed class SongTilesHop(string name)
{
    public const int MostStars = 3;

    public string Name => name;

    /// <summary>From 0 to 3. Only more are kept.</summary>
    public int Stars
    {
        get => World.Current.Preferences.GetInt(Key);
        set
        {
            if (value > Stars)
                World.Current.Preferences.SetInt(Key, value);
        }
    }

    private string Key => name + "Stars";
}
