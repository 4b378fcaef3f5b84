using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Selection;

/// <summary>What a week looks like: its place, who rules there and its songs.</summary>
public sealed class WeekSelectItem : Component
{
    public const float TrackHeight = 76;

    /// <summary>Above the first song and below the last one.</summary>
    public const float TracksEdge = 8;

    /// <summary>How much larger songs are where the stage is beside the screen, and how high all of them may be then.</summary>
    private const float Largest = 1.5f;
    private const float MostOfTracks = 370;

    /// <summary>In the order of the songs. A week with fewer songs leaves the last ones empty.</summary>
    public List<WeekTrack> listTrack = [];

    /// <summary>The stage above the songs, which has all the room that they leave.</summary>
    public Rectangle? picture;

    /// <summary>The sheet with the songs.</summary>
    public Rectangle? tracks;

    /// <summary>Dances to the music of the menus.</summary>
    public GameObject? character;

    /// <summary>Answers how much of its height the songs take.</summary>
    public float Show(List<Song> songs, LevelController level)
    {
        int count = Math.Min(songs.Count, listTrack.Count);
        float larger = StageBeside.HasRoom(World)
            ? MathF.Min(Largest, MostOfTracks / (count * TrackHeight))
            : 1;
        for (int i = 0; i < listTrack.Count; i++)
        {
            listTrack[i].GameObject.SetActive(i < songs.Count);
            listTrack[i].Transform.Rectangle!.SizeOffset = new(0, TrackHeight * larger);
            listTrack[i].line.Enlarge(left: 0, width: 1, larger);
            if (i < songs.Count)
                listTrack[i].Show(songs[i], level);
        }
        float height = count * TrackHeight * larger + 2 * TracksEdge;
        tracks?.SizeOffset = new(0, height);
        tracks?.Across(Anchor.Bottom, 0, 0);
        picture?.Fill(new(0, height + Space.Gap, 0, 0));
        return height + Space.Gap;
    }
}
