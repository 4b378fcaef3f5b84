using Lanternfall.Art.Characters;

namespace Lanternfall.Art.Pictures;

/// <summary>Everybody's face, for players to choose from. The sprites bear the characters' ids.</summary>
public static class PortraitAlbum
{
    public static void Save(string content)
    {
        var album = new Album("characters/icons");
        foreach (var who in Cast.All)
            album.Add(
                who.Id,
                new(-128, -160, 128, 96),
                canvas => Portrait.Draw(canvas, who, 0, 0, 84)
            );
        album.Save(content);
    }
}
