using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Gameplay;

/// <summary>A row of targets, which is a hit line. It answers to the player.</summary>
/// <param name="isRising">Notes come from below.</param>
internal sealed class TapArea(GameController game, bool isRising)
{
    /// <summary>What the keys of the lanes need beyond the hit line.</summary>
    private const float KeyRoom = 1.85f;

    private readonly bool[] isHeld = new bool[GameInputManager.Lanes];

    /// <summary>None where the targets are mere flipbooks.</summary>
    private TapAreaController? animated;

    /// <summary>None until the song is loaded.</summary>
    public Transform? Row { get; private set; }

    /// <summary>Where it was when the frame began.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>Where it has to be, before the layout is fitted to the screen.</summary>
    public float Height { get; set; }

    /// <summary>One a lane, for targets that nothing else moves.</summary>
    public ImageAnimate[] Flipbooks { get; private set; } = [];

    /// <summary>The wider the window, the less it shows of the lanes. The keys stay in sight.</summary>
    public float FittedHeight
    {
        get
        {
            const float edge = GameScene.Height / 2;
            float distance = Math.Abs(Height);
            float room = Math.Min(KeyRoom, edge - distance);
            float scale = game.WindowFit.Scale;
            float place = Math.Min(distance * scale, edge * scale - room);
            return MathF.CopySign(place, Height);
        }
    }

    public TapAreaController? Targets => Row.OrNone()?.GameObject.Get<TapAreaController>();

    private int Way => isRising ? 1 : -1;

    /// <summary>A line without targets.</summary>
    public void Stand(Transform line) => Row = line;

    public void Use(Transform row)
    {
        Stand(row);
        var targets = row.GameObject;
        if (game.AreLanesParted)
            WideWindow.PutInLanes(targets, game.defaulBoxPos);
        if (!isRising && game.IsWide && WideWindow.TapMode == TapMode.Buttons)
            WideWindow.HideKeys(targets);
        targets.SetActive(game.Flow.IsStarted);
        Flipbooks = [.. targets.AllInChildren<ImageAnimate>(includeInactive: true)];
        animated = targets.Get<Animator>() == null ? null : Targets;
        game.musicController?.Add(targets);
    }

    /// <summary>Other targets come in the place of these.</summary>
    public void Replace(GameObject template, bool keepsDecorations)
    {
        var old = Row!;
        var copy = template.Copy(old.GameObject.Parent);
        copy.Transform.Position = old.Position;
        copy.Transform.LocalScale = template.Transform.LocalScale;
        if (keepsDecorations)
            MoveDecorations(old, copy);
        game.musicController?.Remove(old.GameObject);
        old.GameObject.DestroyNow();
        Use(copy.Transform);
        copy.SetActive(true);
    }

    public void Remove()
    {
        if (!Row.Exists())
            return;
        game.musicController?.Remove(Row.GameObject);
        Row.GameObject.DestroyNow();
        Row = null;
    }

    /// <summary>Everything below the old targets that does not belong to them.</summary>
    public static void MoveDecorations(Transform old, GameObject to)
    {
        if (old.GameObject.Get<TapAreaController>() is not { } from)
            return;
        var targets = from.sNotesLayer1.Concat(from.sNotesLayer2).Select(one => one.GameObject);
        foreach (var child in old.GameObject.Children.Except([.. targets, .. from.parts]))
            child.SetParent(to);
    }

    /// <summary>Leads it to its place. Notes keep their time.</summary>
    public void GoToPlace(float duration)
    {
        if (!Row.Exists())
            return;
        game.World.Tweens.Kill(this);
        Row.LocalMoveYTo(FittedHeight, duration)
            .Tagged(this)
            .OnStep(game.Travel.FollowLine)
            .OnComplete(game.Travel.FollowLine);
    }

    /// <returns>How far it has gone up since it was read last.</returns>
    public float ReadPosition()
    {
        float before = Position.Y;
        Position = Row.OrNone()?.Position ?? Position;
        return Position.Y - before;
    }

    public void Tap(int lane)
    {
        if (animated != null)
            animated.PlayTouchAnim(lane, isRising);
        else
            Flipbooks.Tap(lane, Way);
    }

    public void PressInVain(int lane)
    {
        if (animated != null)
            animated.PlayMissAnim(lane, isRising);
        else
            Flipbooks.PressInVain(lane);
    }

    public void Hold(int lane)
    {
        isHeld[lane % isHeld.Length] = true;
        if (animated != null)
            animated.StartLongTouchAnim(lane, isRising);
        else
            Flipbooks.Hold(lane, Way);
    }

    public void LetGo(int lane)
    {
        isHeld[lane % isHeld.Length] = false;
        if (animated != null)
            animated.EndLongTouchAnim(lane, isRising);
        else
            Flipbooks.LetGo(lane);
    }

    /// <summary>
    /// Nobody is on any lane, and what the targets still show is over: while the song stands still, they would stay as they
    /// are.
    /// </summary>
    public void Rest()
    {
        if (!Row.Exists())
            return;
        for (int lane = 0; lane < isHeld.Length; lane++)
        {
            if (isHeld[lane])
                game.StopLoopTouchAnime(lane, isRising);
            animated?.SkipAnswer(lane);
        }
    }

    public void Dye(SKColorF[] colors)
    {
        foreach (var layer in new[] { Targets?.sNotesLayer1, Targets?.sNotesLayer2 })
        foreach (var (target, color) in (layer ?? []).Zip(colors))
            Dye(target, color);
        foreach (var (lane, color) in colors.Index())
            DyeAnswer(lane, color);
    }

    /// <summary>The note that lights up at a hit looks like the one that was hit.</summary>
    public void DyeAnswer(int lane, SKColorF color)
    {
        if (Targets?.sNotesLayer1.ElementAtOrDefault(lane)?.GameObject.Parent is { } target)
            Dye(target.Find("answer")?.Get<SpriteRenderer>(), color);
    }

    private static void Dye(SpriteRenderer? picture, SKColorF color)
    {
        if (picture == null || BoxBase.DyeFor(color) is not { } dye)
            return;
        picture.color = color.WithAlpha(picture.color.Alpha);
        picture.material = dye;
    }
}
