using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>Three stars, as bright as the player has earned them.</summary>
public sealed class SongHolder : Component
{
    private static readonly SKColor Earned = Palette.Hex("#F79A2C");
    private static readonly SKColor Missing = Palette.PaperShadow.Opacity(0.2f);

    /// <summary>Each lies over the place that it leaves empty.</summary>
    public List<GameObject> stars = [];

    /// <summary>None where the song is named already.</summary>
    public Label? songName;

    public SongTilesHop? song { get; private set; }

    /// <param name="size">Of a star.</param>
    public static SongHolder Add(GameObject parent, float size)
    {
        var row = new GameObject("stars", parent);
        row.Add(new Row { Spacing = new(2, 0), Align = new(0, 0.5f) });
        var room = row.Transform.Rectangle!;
        (room.SizeOffset, room.FitWidth) = (new(0, size), true);
        var holder = new SongHolder();
        for (int i = 0; i < SongTilesHop.MostStars; i++)
        {
            var place = row.AddIcon(Icon.Star, size, Missing);
            holder.stars.Add(place.GameObject.AddIcon(Icon.Star, size, Earned).GameObject);
        }
        return row.Add(holder);
    }

    public void SetSong(SongTilesHop shown)
    {
        song = shown;
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        songName?.Text = song?.name ?? "";
        for (int i = 0; i < stars.Count; i++)
            stars[i].SetActive(song?.Stars > i);
    }
}
