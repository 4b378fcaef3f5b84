using Lanternfall.Art.Characters;

namespace Lanternfall.Art.Pictures;

/// <summary>Everybody, for players to choose from. The sprites bear the characters' ids.</summary>
public static class PortraitAlbum
{
    /// <summary>The frame in which each stands, in pixels of a window 1080 wide.</summary>
    private static readonly SKRect Room = new(-200, -280, 200, 0);

    /// <summary>Left free around the figure.</summary>
    private const float Edge = 6;

    public static void Save(string content)
    {
        Save("icons", new(-128, -160, 128, 96), DrawFace);
        Save("standing", Room, DrawStanding);

        void Save(string name, SKRect frame, Action<SKCanvas, Character> draw)
        {
            var album = new Album("characters/" + name);
            foreach (var who in Cast.All)
                album.Add(who.Id, frame, canvas => draw(canvas, who));
            album.Save(content);
        }
    }

    /// <summary>For a sheet of another.</summary>
    public static void AddStanding(Album album, Character who) =>
        album.Add(who.Id, Room, canvas => DrawStanding(canvas, who));

    private static void DrawFace(SKCanvas canvas, Character who) =>
        Portrait.Draw(canvas, who, 0, 0, 84);

    /// <summary>At rest, hands and all, as large as there is room.</summary>
    private static void DrawStanding(SKCanvas canvas, Character who)
    {
        var pose = who[Move.Idle];
        var body = Stature.Extent(who.Figure, pose);
        float scale = Math.Min(
            (Room.Width - Edge * 2) / body.Width,
            (Room.Height - Edge * 2) / body.Height
        );
        who.Figure.Draw(
            canvas,
            pose,
            -body.MidX * scale,
            -Edge - body.Bottom * scale,
            scale,
            glow: false
        );
    }
}
