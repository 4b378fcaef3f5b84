using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Songs of the game, by their names.</summary>
internal static class SongRows
{
    /// <summary>What one can do with the song is added to the row's end.</summary>
    public static ListRow AddSongRow(this GameObject list, string song, string singer)
    {
        var row = list.AddListRow(new(Space.Width, 110), 86);
        row.Picture.Sprite = list.World.Resources.Load<Sprite>(PathOf(song));
        (row.Name.Text, row.Remark.Text) = (song, singer);
        return row;
    }

    private static string PathOf(string song) =>
        "pictures/covers#" + song.ToLowerInvariant().Replace(' ', '-');
}
