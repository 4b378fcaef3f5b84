using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>
/// A character made of animated pictures, one a pose, each in a renderer of its own. Until they are here it takes no pose.
/// </summary>
public sealed partial class CharacterGif : Character
{
    private const string Dance = "dance";

    /// <summary>The colour of a miss may be so dark that nobody knows the singer any more.</summary>
    private static readonly SKColorF Dim = new(0.62f, 0.58f, 0.85f);

    private GifPlayer? shown;
    private Tween returnToIdle;

    /// <summary>Shared with whoever made the character from it: the builder goes on changing it.</summary>
    public CharacterGifData? characterData { get; set; }

    public bool isLoaded { get; private set; }

    /// <summary>Whether there is anything to see of it.</summary>
    public bool HasPictures =>
        GameObject.AllInChildren<GifPlayer>(true).Exists(one => one.Length > 0);

    /// <summary>What it is seen through when it has gone out: its pictures may show it with all its light.</summary>
    internal Material Unlit => field ??= MakeUnlit();

    protected override string? PoseState => curAnim == Poses.Idle ? "idle_stop" : curAnim;

    internal override Sprite? PictureWhenOut => isLoaded ? PlayerOf(PoseWhenOut).FirstFrame : null;

    private string PoseWhenOut
    {
        get
        {
            var miss = Poses.MissNoteOn(0);
            return HasParameter(miss) && PlayerOf(miss).Length > 0 ? miss : Poses.Idle;
        }
    }

    private bool IsIdling =>
        curAnim.Equals(Poses.Idle, StringComparison.OrdinalIgnoreCase)
        || curAnim.StartsWith(Dance, StringComparison.OrdinalIgnoreCase);

    public override bool HasParameter(string name) => characterData?.Has(name) == true;

    public override bool HasAnimation(string name) => HasParameter(name);

    /// <summary>A pose that is shown already goes on.</summary>
    public override void SetTrigger(string name)
    {
        if (!isLoaded)
            return;
        if (!HasParameter(name))
        {
            DebugLog.LogWarning($"Character {characterData?.id} does not have animation {name}");
            return;
        }
        if (shown != null && curAnim == name && shown.GameObject.IsSwitchedOn)
            return;
        var next = PlayerOf(name);
        // Whoever left out the picture of a pose still wants to see the singer.
        if (next.FirstFrame == null && shown?.FirstFrame != null)
            return;
        (shown?.GameObject ?? spriteRenderer?.GameObject)?.SetActive(false);
        curAnim = name;
        shown = next;
        spriteRenderer = shown.Get<SpriteRenderer>();
        shown.GameObject.SetActive(true);
        shown.Restart();
    }

    public override void Sing(int lane)
    {
        base.Sing(lane);
        ReturnToIdle(SingTime);
    }

    public override void SingLongStart(int lane)
    {
        returnToIdle.Kill();
        base.SingLongStart(lane);
    }

    public override void SingLongEnd(int lane)
    {
        base.SingLongEnd(lane);
        ReturnToIdle(SingTime);
    }

    /// <summary>Without a picture for it, it sings in the colour of a miss.</summary>
    public override void MissNote(int lane)
    {
        if (isPlayingSpecialAnimation)
            return;
        isHoldingLongNote = false;
        int pose = MapLane(lane);
        var miss = Poses.MissNoteOn(pose);
        SetTrigger(HasParameter(miss) ? miss : Poses.SingOn(pose));
        SetMaterial(materialMiss);
        ReturnToIdle(SingTime);
    }

    /// <summary>Without a picture for it, it waits in the dark.</summary>
    public override void GoOut()
    {
        SetTrigger(PoseWhenOut);
        foreach (var part in spriteRenderers)
            part.material = Unlit;
        ReturnToIdle(SingTime);
    }

    public override void StayOut()
    {
        GoOut();
        returnToIdle.Kill();
    }

    public override void ComeBack() => ReturnToIdle(0);

    public override void Idle(int bpm)
    {
        if (!IsIdling)
            return;
        base.Idle(bpm);
        shown?.Dance(60f / bpm);
    }

    /// <summary>One play of the idle picture lasts as many beats as the character dances.</summary>
    public override void SetBpm(float bpm)
    {
        if (!isLoaded || bpm == lastBpm)
            return;
        lastBpm = bpm;
        if (!HasParameter(Poses.Idle) || PlayerOf(Poses.Idle) is not { Length: > 0 } idle)
            return;
        idle.speed = idle.Length / (60 / bpm) / danceEveryNumBeats;
        DebugLog.Log(
            $"Set speed for {idle.GameObject.Name} to {idle.speed} time : {idle.Length} bpm : {bpm} timePerBeat : {60 / bpm}"
        );
    }

    public override void PlayAnimationByName(string name)
    {
        if (HasParameter(name))
            PlayAnimationByName(name, PlayerOf(name).Length);
    }

    /// <summary>Until it is over, the character does nothing else.</summary>
    public void PlayAnimationByName(string name, float seconds)
    {
        if (!GameObject.IsActive || !HasParameter(name))
            return;
        isHoldingLongNote = false;
        isPlayingSpecialAnimation = true;
        SetTrigger(name);
        ReturnToIdle(seconds);
    }

    public override void SetColor(SKColorF tint) => spriteRenderer?.color = tint;

    /// <summary>All poses stand in the same place.</summary>
    public override void SetSortingOrder(int order)
    {
        foreach (var one in Renderers())
            one.sortingOrder = order;
    }

    protected override void OnCopied(Component original)
    {
        base.OnCopied(original);
        characterData = ((CharacterGif)original).characterData;
    }

    protected override void OnDestroyed()
    {
        DebugLog.Log("Clear gif player " + characterData?.id);
        returnToIdle.Kill();
        base.OnDestroyed();
    }

    private Material MakeUnlit()
    {
        var material = World.Resources.Load<Material>(MissMaterial)!.Copy();
        material.SetColor(Dim);
        return material;
    }

    private void ReturnToIdle(float seconds)
    {
        returnToIdle.Kill();
        returnToIdle = World.Tweens.Call(
            seconds,
            () =>
            {
                isPlayingSpecialAnimation = false;
                SetMaterial(defaultMaterial);
                SetTrigger(Poses.Idle);
            }
        );
    }

    private IEnumerable<SpriteRenderer> Renderers() =>
        GameObject.Children.Select(child => child.Get<SpriteRenderer>()).OfType<SpriteRenderer>();
}
