/*
 * Builds the playing field of the shooting mode: the papers of the lanes, the dark over them, the
 * holder of the gun with its hint, and the line of lamps. Add also fills gunContainer and
 * gDefaultTapArea of the game, the latter with a template and not a finished line. BeamLight and
 * CaughtNotes go onto the root and work from the game's notes and hits from then on.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Shooting;

/// <summary>Lanes in which no light burns but the player's.</summary>
internal static class ShootingField
{
    /// <summary>
    /// Scales canvas units down to those of the field: the dark, 1300 by 1700, becomes 13 by 17.
    /// </summary>
    private const float CanvasUnit = 0.01f;
    /// <summary>
    /// Between the papers at 0 and the lamps at 14, so that the lanes are darkened but the line is
    /// not.
    /// </summary>
    private const int DarkOrder = 4;
    private const int LineOrder = 14;

    /// <summary>From end to end, for any window, in units of a canvas.</summary>
    private const float Across = 1300;

    /// <inheritdoc cref="Across"/>
    private const float Deep = 1700;

    public static void Add(ShottingGameController game, GameObject root)
    {
        var field = new GameObject("field", root);
        // The papers keep the order of LaneTemplate.Places, so the index of a paper is its lane.
        field.Add(
            new LaneLayout
            {
                papers = [.. LaneTemplate.Places.Select((x, lane) => AddPaper(field, lane, x))],
            }
        );
        AddPiece(field, "dark", new(Across, Deep), new Blackness(), DarkOrder);
        // Has to be set before the hint, which is made as its child.
        game.gunContainer = new GameObject("gun", root);
        new GameObject("hint", game.gunContainer).Add(new FirstShotHint(game));
        game.gDefaultTapArea = root.World.Scenes.MakeTemplate(
            "line",
            line => AddPiece(line, "lamps", new(Across, 20), new LampLine(), LineOrder)
        );
        root.Add(new BeamLight(game));
        root.Add(new CaughtNotes(game));
    }

    private static SpriteRenderer AddPaper(GameObject field, int lane, float x)
    {
        var place = new GameObject("lane " + lane, field);
        place.Transform.LocalPosition = new(x, Frame.GameConfig.SHOTTING_GAME_LINE_POS_Y);
        return LaneTemplate.AddPaper(place, lane, "lane", order: 0);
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
