using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>Folds the paper of the lanes once a beat. The folds travel with the notes, so that one sees the music come.</summary>
internal sealed class BeatFolds : Component
{
    private const int Order = 1;

    /// <summary>From the middles of the outer lanes to their edges, on both sides.</summary>
    private const float Beyond = LaneTemplate.Width + 2 * LaneTemplate.Overhang;
    private const int Most = 12;

    public SpriteRenderer[] folds = [];

    public static void AddTo(GameObject row)
    {
        var picture = PlayPictures.Find(row.World, "lanes#fold");
        row.Add(new BeatFolds { folds = [.. Enumerable.Range(0, Most).Select(_ => AddFold())] });

        SpriteRenderer AddFold() => PlayPictures.Add(row, "fold", picture, Order);
    }

    protected override void OnFrame()
    {
        var game = GameStatic.Game;
        var clock = game?.musicController;
        bool isRunning = clock is { bpm: > 0 } && game!.NoteClock.IsRunning;
        float beat = isRunning ? 60f / clock!.bpm : 1;
        float next = isRunning ? beat - TimeAtLine(game!, clock!) % beat : 0;
        for (int i = 0; i < folds.Length; i++)
        {
            folds[i].IsEnabled = isRunning;
            if (isRunning)
                Place(
                    folds[i],
                    (next + i * beat) * game!.Travel.Speed,
                    WidthOf(game),
                    IsRising(game)
                );
        }
    }

    /// <summary>With two players, each has a row of lanes. In one that is turned round, notes fall.</summary>
    private bool IsRising(GameController game) =>
        game.isTwoBrawlerMode
            ? Transform == game.TapAreas.Rising.Row && !game.IsWide
            : game.isNoteDownToUp;

    private static float WidthOf(GameController game) =>
        game.defaulBoxPos[^1].Position.X - game.defaulBoxPos[0].Position.X + Beyond;

    private static void Place(SpriteRenderer fold, float distance, float width, bool isRising)
    {
        int up = isRising ? -1 : 1;
        fold.Transform.LocalPosition = new(0, distance * up);
        fold.Stretch(new(width, fold.sprite!.Bounds.Height * up));
    }

    /// <summary>The time of the chart whose notes are at the hit line, counted from the last change of tempo.</summary>
    private static float TimeAtLine(GameController game, MusicController clock)
    {
        float time = game.NoteClock.Time - game.Travel.Time - game.NoteClock.Delay;
        foreach (var tempo in clock.levelData?.listBPMChanged ?? [])
            if (tempo.startTime <= time && time < tempo.endTime)
                return time - tempo.startTime;
        return time + 60f / clock.bpm * 1000;
    }
}
