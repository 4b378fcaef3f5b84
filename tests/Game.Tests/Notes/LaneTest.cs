/*
 * Builds the smallest game in which notes can be judged, for the tests that derive from it. The
 * constructor wires camera, lanes, health and music, starts the flow and fixes speed and health;
 * Note then adds notes at chosen distances. The game class used here replaces the frame step with
 * touch handling alone, so positions change when a test changes them.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Notes;

/// <summary>Four lanes with a hit line at -2.9 and notes that stand still, wherever a test puts them.</summary>
public abstract class LaneTest : GameTest
{
    protected const float HitLine = -2.9f;

    protected LaneTest()
    {
        var camera = new GameObject("camera").Add(new Camera { size = 5.69f });
        var container = new GameObject("notes");
        // Misses and wrong presses get different costs, 1 and 2, so that a test can tell from the
        // health which of them happened.
        Game = new GameObject("game").Add(
            new StillGame
            {
                mainCamera = camera,
                boxsContainer = container,
                defaulBoxPos = [.. new[] { -2.4f, -0.8f, 0.8f, 2.4f }.Select(Lane)],
                musicController = new MusicController(),
                healthBar = new GameObject("health").Add<HealthBar>(),
                topTransform = Line(6.5f),
                bottom1Transform = Line(-6.5f),
                Health = { LostByMiss = 1, LostByWrongPress = 2 },
            }
        );
        Game.Flow.Begin();
        new GameObject("shared").Add(new GameStatic { gameController = Game });
        foreach (var area in Game.TapAreas.Both)
        {
            area.Stand(new GameObject("targets").Transform);
            area.Row!.Position = new(0, HitLine);
            // The area takes its position from the row, so this has to follow the move to the hit
            // line.
            area.ReadPosition();
        }
        Game.ChangeSpeed(GameConfig.DEFAULT_BOX_SPEED);
        // Fills the bar to its starting value, 15, from which the tests reckon.
        Game.healthBar!.Reset(null);

        static Transform Line(float height)
        {
            var line = new GameObject("line").Transform;
            line.Position = new(0, height);
            return line;
        }

        static Transform Lane(float x)
        {
            var lane = new GameObject("lane").Transform;
            lane.Position = new(x, 6.5f);
            return lane;
        }
    }

    protected GameController Game { get; }

    /// <summary>A note of the player.</summary>
    /// <param name="distance">Still to go to the hit line.</param>
    /// <param name="length">In units; 0 for a single note.</param>
    protected BoxBase Note(int lane, float distance = 0, float length = 0, int priority = 10)
    {
        // Notes come from the same kind of build as pooled objects, with the icon that initBox
        // dyes.
        var made = GameObject.Build("note", null, BuildNote);
        var note = made.Get<BoxBase>()!;
        note.priorityCheckTouch = priority;
        note.SetInfo(Game);
        note.isNoteDownToUp = Game.isNoteDownToUp;
        // Notes still to come lie above the line when falling and below it when rising: 0.7 gives
        // -2.2 or -3.6. Negative distances are past the line.
        float height = HitLine + (note.isNoteDownToUp ? -distance : distance);
        var place = new Vector2(Game.defaulBoxPos[lane].Position.X, height);
        note.initBox(1, length, place, lane, lane, false, true, "", 0, lane, 0);
        // A single note has length 0 and still needs the height of one piece, 1.6.
        note.setScaleBox(MathF.Max(length, 1.6f));
        // Entered as in use, in the pool for single or long notes, so that the game can find it
        // when looking for notes to touch.
        Game.NotePools.Of("", length > 0).AddInUse(made);
        return note;

        static void BuildNote(GameObject root) =>
            root.Add(new BoxBase { icon = new GameObject("icon", root).Add<SpriteRenderer>() });
    }

    private sealed class StillGame : GameController
    {
        protected override void OnFrame()
        {
            // The flag holds for both states, since the "or" belongs to the pattern and not to the
            // condition.
            if (canTouchedNote && gameState is GameState.PLAYING or GameState.PAUSE_TUTORIAL)
                HandleTouch();
        }
    }
}
