/*
 * Shows why a song was lost, then calls back. PreGameOver starts two routines side by side: one
 * darkens the lanes until the song may be counted in again, the other is picked by gameOverReason.
 * That one slows the game, shows a note or just a missed lane, restores the pace through GoOn, and
 * calls onFinish after a short wait. The notes shown are copies, lifted above the darkness by
 * their sorting order.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What is seen of a loss: the note that did it, large and in slow motion.</summary>
public partial class PreGameOverController
{
    private const int Lanes = 4;
    private const float MissVolume = 0.1f;
    /// <summary>
    /// Added to a sprite's own order: one at 30 comes to 130 and lies over the dusk at 125, while
    /// one at 25 or less would not.
    /// </summary>
    private const int InFront = 100;

    /// <summary>Notes that were missed are already beyond the hit line: they are shown a little before it, in units.</summary>
    private const float BelowLine = 1.5f;

    /// <summary>Over the words for the last notes, and below the note that is brought forward.</summary>
    private const int DuskOrder = InFront + 25;
    private const float Darkness = 0.62f;
    private const float Nightfall = 0.2f;
    private const float HaloSize = 2.1f;

    /// <summary>Beyond the edges of every window, in units.</summary>
    private const float Everywhere = 100;

    private static GameController Game => GameStatic.Game!;

    /// <param name="onFinish">Called when everything was seen.</param>
    public void PreGameOver(Action onFinish)
    {
        StartRoutine(DarkenLanes());
        // OP_DAMAGE and NONE have no note or lane to show, so they fall through to the collapse.
        StartRoutine(
            gameOverReason switch
            {
                GameOverReason.MISS_NOTE => ShowNote(missNoteTarget, isMissed: true, onFinish),
                GameOverReason.HURT_NOTE => ShowNote(touchNoteTarget, isMissed: false, onFinish),
                GameOverReason.WRONG_NOTE => ShowEmptyLane(onFinish),
                _ => ShowCollapse(onFinish),
            }
        );
    }

    /// <summary>Until the song is counted in again.</summary>
    private IEnumerator DarkenLanes()
    {
        var dusk = new GameObject("dusk", Game.GameObject).Add(
            new Image { color = Palette.Night0.Opacity(0), sortingOrder = DuskOrder }
        );
        dusk.Rectangle.SizeOffset = new(Everywhere);
        yield return dusk.FadeTo(Darkness, Nightfall);
        // False while the song is merely lost; Revive makes it true. Once the player is leaving it
        // stays false, and the lanes remain dark.
        yield return Wait.Until(() => Game.Flow.CanBegin);
        yield return dusk.FadeTo(0, Nightfall);
        dusk.GameObject.Destroy();
    }

    private IEnumerator ShowCollapse(Action onFinish)
    {
        // No lane is to blame here, so one from 0 to 3 is drawn.
        Miss(World.Random.Next(Lanes));
        Game.Pace.BeginSlowMotion();
        yield return Wait.Seconds(1);
        GoOn();
        yield return Wait.Seconds(0.5);
        onFinish();
    }

    private IEnumerator ShowNote(BoxBase? note, bool isMissed, Action onFinish)
    {
        Game.Pace.BeginSlowMotion();
        // The note may be unset or already destroyed. Then the showing is left out, but the pace
        // is still restored and onFinish still called.
        if (note.Exists())
        {
            // It had gone out when it was missed.
            if (isMissed)
                note.SetLaneSprites(note.lane);
            // Copied only after the lane sprites are back, so that the copy does not take over the
            // faded look.
            var copy = CopyNote(note);
            if (isMissed)
                yield return copy.Transform.MoveYTo(LineFor(note), 0.2f);
            Miss(note.lane);
            yield return Throb(copy);
            Miss(note.lane);
        }
        // Ends the slow motion before the last wait. Each sequence has to pass here, or the game
        // would stay slowed.
        GoOn();
        yield return Wait.Seconds(1);
        onFinish();
    }

    private IEnumerator ShowEmptyLane(Action onFinish)
    {
        Game.Pace.BeginSlowMotion();
        var note = MakeNote(wrongTouchedLane);
        Miss(wrongTouchedLane);
        yield return Throb(note);
        Miss(wrongTouchedLane);
        GoOn();
        yield return Wait.Seconds(1);
        onFinish();
    }

    private static void GoOn()
    {
        Game.healthBar?.UpdateBar(true);
        Game.Pace.EndSlowMotion();
    }

    private static void Miss(int lane)
    {
        AudioManager2.Instance.PlaySFX("missnote1", volume: MissVolume);
        Game.mapData?.myPlayer?.MissNote(lane);
    }

    /// <summary>
    /// Only notes that come down are shifted: with PerfectLine at -3 they are shown at -4.5, rising
    /// ones at -3.
    /// </summary>
    private static float LineFor(BoxBase note) =>
        note.PerfectLine - (note.isNoteDownToUp ? 0 : BelowLine);

    /// <summary>A picture in the place of the note.</summary>
    private static GameObject CopyNote(BoxBase note)
    {
        var copy = note.icon.GameObject.Copy(Game.GameObject);
        copy.Transform.Position = note.Transform.Position;
        copy.Transform.LocalScale = note.icon.Transform.Scale;
        // Hides the real icon, so that the note is not seen twice.
        note.icon.IsEnabled = false;
        return BringForward(copy, note.lane);
    }

    private static GameObject MakeNote(int lane)
    {
        var template = Game.boxSquareTemplate.Get<BoxBase>()!;
        var copy = template.icon.GameObject.Copy(Game.GameObject);
        // Lanes wrap at four, so lane 5 takes the sprite, place and colour of lane 1.
        copy.Get<SpriteRenderer>()!.sprite = template.iconSpriteList[lane % Lanes];
        copy.Transform.Position = new(
            Game.defaulBoxPos[lane % Lanes].Position.X,
            Game.GetPerfectAreaPosition(Game.isNoteDownToUp).Y
        );
        copy.Transform.LocalScale = new(GameConfig.NOTE_SCALE_RATIO);
        return BringForward(copy, lane);
    }

    /// <summary>It shines before the dark lanes.</summary>
    private static GameObject BringForward(GameObject copy, int lane)
    {
        copy.SetActive(true);
        foreach (var part in copy.AllInChildren<SpriteRenderer>(includeInactive: true))
        {
            part.IsEnabled = true;
            part.sortingOrder += InFront;
        }
        var light = PlayPictures.Find(copy.World, "touch#light");
        // Read after the loop has raised the order, so the halo lies just behind the note yet in
        // front of the dusk.
        int behind = copy.Get<SpriteRenderer>()!.sortingOrder - 1;
        var halo = PlayPictures.Add(copy, "halo", light, behind);
        // Divides out the note's own scale: at 0.7 the halo gets 3, which the note brings back to
        // 2.1.
        halo.Transform.LocalScale = new(HaloSize / copy.Transform.LocalScale.X);
        halo.color = Palette.Lane[lane % Lanes];
        halo.material = PlayPictures.Glowing;
        return copy;
    }

    /// <summary>It beats five times, bursts and is gone.</summary>
    private static IEnumerator Throb(GameObject note)
    {
        var size = note.Transform.LocalScale;
        // Ten legs of 0.15 make five beats in 1.5 seconds. An even number ends at the starting
        // size, from which the burst grows to three times that.
        yield return note.Transform.ScaleTo(size * 1.3f, 0.15f).Yoyo(10);
        yield return note.Transform.ScaleTo(size * 3, 0.2f);
        note.Destroy();
    }
}
