using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Simulator;

/// <summary>A round table in a great light. Notes fall behind whoever stands on it.</summary>
internal static class SimulatorStage
{
    private const float CanvasUnit = 0.01f;
    private const float Feet = -1.37f;
    private const float SingerSize = 2.35f;
    private const int BehindNotes = -60;

    /// <summary>Whoever stands there has this order.</summary>
    public const int BeforeNotes = 140;

    public static MapData Add(GameController game)
    {
        var night = Screens.AddCanvas("Night", order: -1000);
        night.Get<Canvas>()!.Camera = game.mainCamera;
        night.AddLightBox();
        var stage = new GameObject("stage", game.background);
        AddLights(game, stage);
        Add(stage, new(300, 74), new RoundTable(), new(0, Feet + 0.04f), BeforeNotes - 1);
        var singer = AddSinger(stage);
        return stage.Add(new MapData { myPlayer = singer, myPlayers = [singer] });
    }

    private static void AddLights(GameController game, GameObject stage)
    {
        var places = LaneTemplate.Places;
        foreach (var (lane, x) in places.Index())
            AddLight(lane, x, isLit: false);
        var lights = new SingingLights
        {
            lit = [.. places.Select((x, lane) => AddLight(lane, x, isLit: true))],
            voice = Add(stage, new(560), new Voice(0), new(0, 0.69f), BehindNotes + 2),
        };
        stage.Add(lights);
        game.onTouchBox += lights.Follow;

        Painting AddLight(int lane, float x, bool isLit) =>
            Add(
                stage,
                new(300, 900),
                new Footlight(lane, isLit),
                new(x, 0.29f),
                isLit ? BehindNotes + 1 : BehindNotes
            );
    }

    /// <summary>Keeps the place for who is tried out.</summary>
    private static Character AddSinger(GameObject stage)
    {
        var singer = stage
            .World.Resources.Load<Template>("characters/wick/wick")!
            .Copy(stage)
            .Get<Character>()!;
        singer.Transform.LocalScale = new(SingerSize);
        singer.SetPosition(new Vector2(0, Feet));
        return singer;
    }

    private static Painting Add(
        GameObject stage,
        Vector2 size,
        Artwork artwork,
        Vector2 place,
        int order
    )
    {
        var piece = stage.AddPiece(artwork.GetType().Name, size, artwork);
        piece.sortingOrder = order;
        piece.Transform.LocalScale = new(CanvasUnit);
        piece.Transform.LocalPosition = place;
        return piece;
    }
}
