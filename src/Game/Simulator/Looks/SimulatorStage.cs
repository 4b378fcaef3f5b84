using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Simulator;

/// <summary>
/// A round table for whoever is tried out, and light from every pad. In an upright window notes fall from below it; a wide one
/// has room for a theatre beside them.
/// </summary>
internal static class SimulatorStage
{
    public const string Theatre = "maps/places/theatre/theatre";

    private const float CanvasUnit = 0.01f;
    private const float SingerSize = 2.35f;
    private const int BehindNotes = -60;

    /// <summary>Of the stage, over the lanes of an upright window.</summary>
    private const float Edge = -0.6f;

    /// <summary>Farther than any window shows.</summary>
    private const float Unseen = 40;

    /// <summary>Of the singer: before the notes, or on the boards of the theatre, with the audience before him.</summary>
    public static int OrderIn(GameController game) => game.IsWide ? 90 : 140;

    public static MapData Add(GameController game)
    {
        var stage = new GameObject("stage", game.background);
        return game.IsWide ? AddTheatre(game, stage) : AddBetweenLanes(game, stage);
    }

    private static MapData AddBetweenLanes(GameController game, GameObject stage)
    {
        var night = Screens.AddCanvas("Night", order: -1000);
        night.Get<Canvas>()!.Camera = game.mainCamera;
        night.AddLightBox();
        AddCloth(stage);
        return Furnish(game, stage, AddLights(stage), new(0, Edge + 0.32f), 0.94f);
    }

    /// <summary>Notes come out below it: before it there would be no room for them beside the singer.</summary>
    private static void AddCloth(GameObject stage)
    {
        const float height = Cloth.Height * CanvasUnit;
        var cloth = Add(
            stage,
            new(1000, Cloth.Height),
            new Cloth(),
            new(0, Edge - height / 2),
            130
        );
        var rule = cloth.GameObject.AddText(SimulatorHud.Rule, new(20, Palette.Paper), 560, 0.5f);
        rule.At(Anchor.Middle, 0, -8).sortingOrder = cloth.sortingOrder + 1;
        var behind = new GameObject("behind", stage);
        behind.Transform.LocalPosition = new(0, Edge - height / 2 + Unseen / 2);
        behind.Add(new SpriteMask { size = new(Unseen) });
    }

    private static MapData AddTheatre(GameController game, GameObject stage)
    {
        var theatre = stage.World.Resources.Load<Template>(Theatre)!.Copy(stage);
        theatre.Transform.LocalScale = new(1.12f);
        theatre.Transform.LocalPosition = new(0, -0.28f);
        var lamps = new GameObject("footlights", stage);
        lamps.Transform.LocalPosition = new(0, 4.4f);
        lamps.Transform.LocalScale = new(0.6f);
        var lanes = new GameObject("lanes");
        lanes.Add(new StandsOnPads(game));
        var lights = AddLights(lamps).Concat(AddLights(lanes));
        return Furnish(game, stage, lights, new(0, 2.35f), 0.6f);
    }

    /// <param name="feet">Where the singer stands.</param>
    /// <param name="size">Of him, his table and his voice.</param>
    private static MapData Furnish(
        GameController game,
        GameObject stage,
        IEnumerable<Painting> lights,
        Vector2 feet,
        float size
    )
    {
        var platform = new GameObject("platform", stage);
        platform.Transform.LocalPosition = feet;
        platform.Transform.LocalScale = new(size);
        var voice = Add(platform, new(560), new Voice(0), new(0, 2.06f), BehindNotes + 2);
        Add(platform, new(300, 74), new RoundTable(), new(0, 0.04f), OrderIn(game) - 1);
        var singing = new SingingLights { lit = [.. lights], voice = voice };
        stage.Add(singing);
        game.onTouchBox += singing.Follow;
        var singer = AddSinger(stage);
        singer.Transform.LocalScale = new(SingerSize * size);
        singer.SetPosition(feet);
        return stage.Add(new MapData { myPlayer = singer, myPlayers = [singer] });
    }

    /// <returns>The lights that shine when somebody sings.</returns>
    private static List<Painting> AddLights(GameObject parent)
    {
        foreach (var (lane, x) in LaneTemplate.Places.Index())
            AddLight(lane, x, isLit: false);
        return [.. LaneTemplate.Places.Select((x, lane) => AddLight(lane, x, isLit: true))];

        Painting AddLight(int lane, float x, bool isLit) =>
            Add(
                parent,
                new(300, 900),
                new Footlight(lane, isLit),
                new(x, 0.29f),
                isLit ? BehindNotes + 1 : BehindNotes
            );
    }

    /// <summary>Keeps the place for who is tried out.</summary>
    private static Character AddSinger(GameObject stage) =>
        stage.World.Resources.Load<Template>("characters/wick/wick")!.Copy(stage).Get<Character>()!;

    private static Painting Add(
        GameObject parent,
        Vector2 size,
        Artwork artwork,
        Vector2 place,
        int order
    )
    {
        var piece = parent.AddPiece(artwork.GetType().Name, size, artwork);
        piece.sortingOrder = order;
        piece.Transform.LocalScale = new(CanvasUnit);
        piece.Transform.LocalPosition = place;
        return piece;
    }
}

/// <summary>Keeps the light of the lanes on their pads, which are higher in a wider window.</summary>
internal sealed class StandsOnPads(GameController game) : Component
{
    protected override void OnFrame()
    {
        if (game.TapAreas.Falling.Row.OrNone() is { } pads)
            Transform.Position = new(0, pads.Position.Y - game.CalculateTapAreaPositionY());
    }
}
