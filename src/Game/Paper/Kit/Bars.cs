/*
 * Builds a progress bar as three nested pieces: a groove, a room inset within it and a filling,
 * whose rectangle is handed to a ProgressBar together with the starting share.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

public static class Bars
{
    /// <summary>Tells how much of something is done.</summary>
    public static ProgressBar AddBar(
        this GameObject parent,
        Vector2 size,
        Skin skin,
        float part = 0
    )
    {
        var ground = parent.IsPaper() ? Ground.Paper : Ground.Night;
        var groove = parent.AddPiece("bar", size, new Hole(ground));
        float gap = size.Y * 0.16f;
        // Inset by 16% of the height: a bar 50 high keeps 8 free around its filling.
        var room = new GameObject("room", groove.GameObject).Add<Rectangle>().Fill(new(gap));
        var filling = room.GameObject.AddPiece("filling", default, new Filling(skin));
        // Held at the room's lower left corner, so it lengthens from there.
        filling.Rectangle.AnchorMin = filling.Rectangle.Pivot = default;
        return groove.GameObject.Add(new ProgressBar { filling = filling.Rectangle, Part = part });
    }
}
