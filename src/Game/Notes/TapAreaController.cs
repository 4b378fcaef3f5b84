using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Notes;

/// <summary>
/// The four targets at the hit line. The animator moves them: its triggers are named below, each with the lane behind it, and
/// those for a second tap area begin with "NoteUp".
/// </summary>
public sealed class TapAreaController : Component
{
    private const int Lanes = 4;
    private static readonly Gestures Falling = new("");
    private static readonly Gestures Rising = new("NoteUp");

    /// <summary>The one on the same object, if none is given.</summary>
    public Animator? animator;

    /// <summary>One a lane, if lanes move on their own: then no lane cuts short what another one shows.</summary>
    public Animator[] laneAnimators = [];

    /// <summary>By lane, in two layers.</summary>
    public SpriteRenderer[] sNotesLayer1 = [];

    /// <inheritdoc cref="sNotesLayer1"/>
    public SpriteRenderer[] sNotesLayer2 = [];

    /// <summary>What else belongs to the targets and goes with them, when others take their place.</summary>
    public GameObject[] parts = [];

    private int[] layer1BaseOrders = [];
    private int[] layer2BaseOrders = [];

    /// <summary>The lowest order of the layer, as it was when <see cref="PrepareSortingOrderLayer"/> looked.</summary>
    public int SortingOrderLayer1 => layer1BaseOrders.DefaultIfEmpty().Min();

    /// <inheritdoc cref="SortingOrderLayer1"/>
    public int SortingOrderLayer2 => layer2BaseOrders.DefaultIfEmpty().Min();

    public void PlayTouchAnim(int lane, bool isNoteUp) => Play(Of(isNoteUp).Touch, lane);

    public void PlayMissAnim(int lane, bool isNoteUp) => Play(Of(isNoteUp).Miss, lane);

    public void StartLongTouchAnim(int lane, bool isNoteUp)
    {
        ResetLongTouchTriggers(lane % Lanes);
        Play(Of(isNoteUp).LongTouch, lane);
    }

    public void EndLongTouchAnim(int lane, bool isNoteUp)
    {
        ResetLongTouchTriggers(lane % Lanes);
        Play(Of(isNoteUp).EndLongTouch, lane);
    }

    /// <summary>What the lane shows now is at its end at once.</summary>
    public void SkipAnswer(int lane)
    {
        if (AnimatorOf(lane) is { } target)
            target.Play(target.StateName, progress: 1);
    }

    public void UpdateTransparent(float alpha)
    {
        foreach (var sprite in sNotesLayer1)
            sprite.color = sprite.color.WithAlpha(alpha);
        foreach (var sprite in sNotesLayer2)
            sprite.color = sprite.color.WithAlpha(alpha);
    }

    /// <summary>Remembers the orders as they are, for the operations below.</summary>
    public void PrepareSortingOrderLayer()
    {
        layer1BaseOrders = [.. sNotesLayer1.Select(sprite => sprite.sortingOrder)];
        layer2BaseOrders = [.. sNotesLayer2.Select(sprite => sprite.sortingOrder)];
    }

    public void ChangeSortingOrderLayer1ByOffset(int offset) =>
        Lift(sNotesLayer1, layer1BaseOrders, offset);

    public void ChangeSortingOrderLayer2ByOffset(int offset) =>
        Lift(sNotesLayer2, layer2BaseOrders, offset);

    [Promised]
    public void ChangeLayer1(int order) =>
        Array.ForEach(sNotesLayer1, one => one.sortingOrder = order);

    [Promised]
    public void ChangeLayer2(int order) =>
        Array.ForEach(sNotesLayer2, one => one.sortingOrder = order);

    protected override void OnWake()
    {
        PrepareSortingOrderLayer();
        foreach (var sprite in sNotesLayer1.Concat(sNotesLayer2))
            sprite.Transform.LocalScale *= GameConfig.NOTE_SCALE_RATIO;
    }

    protected override void OnFirstFrame() => animator ??= Get<Animator>();

    private static Gestures Of(bool isNoteUp) => isNoteUp ? Rising : Falling;

    private static void Lift(SpriteRenderer[] sprites, int[] orders, int offset)
    {
        for (int i = 0; i < sprites.Length; i++)
            sprites[i].sortingOrder = orders[i] + offset;
    }

    private Animator? AnimatorOf(int lane) =>
        lane < laneAnimators.Length ? laneAnimators[lane] : animator;

    private void Play(string[] gesture, int lane) =>
        AnimatorOf(lane % Lanes)?.SetTrigger(gesture[lane % Lanes]);

    private void ResetLongTouchTriggers(int lane)
    {
        foreach (var gestures in (ReadOnlySpan<Gestures>)[Falling, Rising])
        {
            AnimatorOf(lane)?.ResetTrigger(gestures.LongTouch[lane]);
            AnimatorOf(lane)?.ResetTrigger(gestures.EndLongTouch[lane]);
        }
    }

    /// <summary>The names of the animator's triggers, by lane.</summary>
    private sealed class Gestures(string prefix)
    {
        public readonly string[] Touch = Name(prefix + "Touch");
        public readonly string[] Miss = Name(prefix + "Miss");
        public readonly string[] LongTouch = Name(prefix + "LongTouch");
        public readonly string[] EndLongTouch = Name(prefix + "EndLongTouch");

        private static string[] Name(string gesture) =>
            [.. Enumerable.Range(0, Lanes).Select(lane => $"{gesture}{lane}")];
    }
}
