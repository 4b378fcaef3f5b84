using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>The poses of notes. Lanes above 3 fall back to those below where the art has no pose of their own.</summary>
public partial class Character
{
    private const float SingShare = 0.33f;
    private const float StepWithoutMusic = 0.5f;

    /// <summary>The saddest part of a miss.</summary>
    private const float OutPart = 0.3f;

    /// <summary>The same for a picture that stands still, in seconds.</summary>
    private const float OutTime = 0.15f;

    /// <summary>The length of a pose, in steps.</summary>
    public float singDuration = 4;

    /// <summary>Left and right poses change places, because it stands where its art does not face.</summary>
    public bool isSwapCharacter;

    protected bool isHoldingLongNote;
    private int holdLane;
    private float holdTimer;
    private float singTimeCache;

    /// <summary>How often the pose of a held note is taken again, in seconds. The first answer given while one is held stays.</summary>
    public float SingTime =>
        singTimeCache != 0 ? singTimeCache : singDuration * SingShare * GetStepCrochet();

    /// <summary>The length of a step, a quarter beat, in seconds.</summary>
    public static float GetStepCrochet() =>
        GameStatic.Game is { musicController: { } clock } ? clock.stepCrochet : StepWithoutMusic;

    public virtual void Sing(int lane)
    {
        if (isPlayingSpecialAnimation)
            return;
        isHoldingLongNote = false;
        var pose = Poses.SingOn(MapLane(lane));
        if (!HasParameter(pose) && lane > 3)
        {
            Sing(lane & 3);
            return;
        }
        SetTrigger(pose);
        SetMaterial(defaultMaterial);
    }

    public virtual void SingLongStart(int lane)
    {
        if (isPlayingSpecialAnimation)
            return;
        ResetLongNoteTriggers();
        holdLane = lane;
        isHoldingLongNote = true;
        var pose = Poses.SingLongStartOn(MapLane(lane));
        if (!HasParameter(pose) && lane > 3)
        {
            SingLongStart(lane & 3);
            return;
        }
        SetTrigger(pose);
        SetMaterial(defaultMaterial);
    }

    public virtual void SingLongEnd(int lane)
    {
        if (isPlayingSpecialAnimation)
            return;
        ResetLongNoteTriggers();
        isHoldingLongNote = false;
        var pose = Poses.SingLongEndOn(MapLane(lane));
        if (HasParameter(pose))
            SetTrigger(pose);
        else if (lane > 3)
            SingLongEnd(lane & 3);
    }

    /// <summary>Here no lane falls back to another; the colour of a miss shows in any case.</summary>
    public virtual void MissNote(int lane)
    {
        if (isPlayingSpecialAnimation)
            return;
        isHoldingLongNote = false;
        SetTrigger(Poses.MissNoteOn(MapLane(lane)));
        SetMaterial(materialMiss);
    }

    /// <summary>Whoever has lost stands there without a light. While he still sings, it has to be asked for in each frame.</summary>
    public virtual void GoOut() => animator?.Play(Poses.MissNoteOn(0), OutPart);

    /// <summary>He goes out and stays so until he comes back.</summary>
    public virtual void StayOut()
    {
        GoOut();
        animator?.speed = 0;
    }

    public virtual void ComeBack() => animator?.speed = 1;

    /// <summary>How he looks without his light.</summary>
    internal virtual Sprite? PictureWhenOut =>
        animator
            ?.Animation?.Clips.FirstOrDefault(clip =>
                clip.Name.EndsWith(Poses.MissNoteOn(0), StringComparison.Ordinal)
            )
            ?.PictureAt(OutTime);

    /// <summary>The lane as the art shows it.</summary>
    public virtual int MapLane(int lane) =>
        !isSwapCharacter
            ? lane
            : lane switch
            {
                0 => 3,
                3 => 0,
                4 => 7,
                7 => 4,
                _ => lane,
            };

    /// <summary>Tells it where it stands, so that left and right are right.</summary>
    public void SetSwapDirection(CharacterType position) =>
        isSwapCharacter = position switch
        {
            CharacterType.Opponent => isBoyfriendTemplate,
            CharacterType.Girlfriend => false,
            _ => !isBoyfriendTemplate,
        };

    public void ResetLongNoteTriggers()
    {
        for (int lane = 0; lane < Poses.Lanes; lane++)
        {
            animator?.ResetTrigger(Poses.SingLongStartOn(lane));
            animator?.ResetTrigger(Poses.SingLongEndOn(lane));
        }
        holdTimer = 0;
    }

    public void ResetAllTriggers()
    {
        ResetLongNoteTriggers();
        for (int lane = 0; lane < 4; lane++)
            animator?.ResetTrigger(Poses.SingOn(lane));
        animator?.ResetTrigger(Poses.Idle);
    }

    private void KeepHolding(float frameTime)
    {
        if (!isHoldingLongNote)
            return;
        holdTimer += frameTime;
        if (holdTimer <= SingTime)
            return;
        singTimeCache = SingTime;
        SingLongStart(holdLane);
    }
}
