namespace Lanternfall.Game.Chart;

/// <summary>A chart in the section format, as its file has it.</summary>
public sealed class LevelSong
{
    public Level? song;
}

/// <summary>The song of a section chart. Its names of characters and skins are carried along; the game has its own.</summary>
public sealed class Level
{
    public string player1 = "";
    public string gfVersion = "";

    /// <summary>Older charts have this in place of <see cref="gfVersion"/>.</summary>
    public string gf = "";

    public List<Note> notes = [];
    public string player2 = "";
    public string player3 = "";
    public string player4 = "";
    public string splashSkin = "";
    public string song = "";
    public string needsVoices = "";
    public string arrowSkin = "";
    public string stage = "";
    public string validScore = "";
    public float bpm;

    /// <summary>How fast the notes travel, 1 by default.</summary>
    public float speed;
}
