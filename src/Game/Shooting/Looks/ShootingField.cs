using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Shooting;

/// <summary>Lanes in which no light burns but the player's.</summary>
internal static class ShootingField
{
    private const float CanvasUnit = 0.01f;
    private const int DarkOrder = 4;
    private const int LineOrder = 14;

    /// <summary>From end to end, for the widest window, in units of a canvas.</summary>
    private const float Across = 1300;

    public static void Add(ShottingGameController game, GameObject root)
    {
        var field = new GameObject("field", root);
        foreach (var (lane, x) in LaneTemplate.Places.Index())
        {
            var place = new GameObject("lane " + lane, field);
            place.Transform.LocalPosition = new(x, Frame.GameConfig.SHOTTING_GAME_LINE_POS_Y);
            LaneLayout.StretchToEntry(LaneTemplate.AddPaper(place, lane, "lane", order: 0));
        }
        AddPiece(field, "dark", new(Across, 1300), new Blackness(), DarkOrder);
        game.gunContainer = new GameObject("gun", root);
        new GameObject("hint", game.gunContainer).Add(new FirstShotHint(game));
        game.gDefaultTapArea = root.World.Scenes.MakeTemplate(
            "line",
            line => AddPiece(line, "lamps", new(Across, 20), new LampLine(), LineOrder)
        );
        root.Add(new BeamLight(game));
        root.Add(new CaughtNotes(game));
    }

    private static void AddPiece(
        GameObject parent,
        string name,
        Vector2 size,
        Artwork artwork,
        int order
    )
    {
        var piece = parent.AddPiece(name, size, artwork);
        piece.sortingOrder = order;
        piece.Transform.LocalScale = new(CanvasUnit);
    }
}
