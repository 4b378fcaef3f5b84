using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.TilesHop;

/// <summary>A song of the hop runner, and what the player has reached in it.</summary>
public sealed class SongTilesHop
{
    /// <summary>Has those songs that are best to hop to.</summary>
    public const string Folder = "Songs";
    public const int MostStars = 3;

    /// <summary>As the catalogue writes it.</summary>
    public string name = "";
    public int BPM;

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
