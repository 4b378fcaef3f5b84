using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// The ball. It goes along the canal with the music, hops from platform to platform, and follows the player's finger to the
/// sides.
/// </summary>
public sealed partial class Player : Component
{
    public const string Tag = "Player";

    /// <summary>How far to the sides it can go.</summary>
    private const float Reach = 5;

    public TilesHopGameController gameController = null!;
    public LevelGenerator levelGenerator = null!;

    /// <summary>The ball itself. This object only goes along.</summary>
    public GameObject jumpingPart = null!;

    /// <summary>How high it hops, by the length of the hop.</summary>
    public float jumpHeigh = 5;

    /// <summary>Where a finger can steer.</summary>
    public uint groundLayer;
    public uint platformLayer;

    /// <summary>From one platform to the next.</summary>
    private Platform? previous;
    private Platform? target;
    private float sensitivity = HopLevelTuning.DefaultSensitivity;
    private float sideOffset;
    private float height;

    /// <summary>The place in the music in the last frame.</summary>
    private float lastTime;

    /// <summary>In units a second.</summary>
    internal float SpeedMoving { get; private set; } = 10;

    /// <summary>Of the present hop, from 0 to 1.</summary>
    internal float Progress { get; private set; }
    internal bool IsMoving { get; private set; }

    /// <summary>How far to the right the present hop goes.</summary>
    internal float Lean =>
        previous == null || target == null
            ? 0
            : target.Transform.Position.X - previous.Transform.Position.X;

    /// <summary>How far it has come.</summary>
    internal float Along => Get<Depth>()!.along;

    private RigidBody Body => jumpingPart.Get<RigidBody>()!;

    public void StartMoving()
    {
        IsMoving = true;
        sensitivity = SettingController.PlayerSensitivity;
    }

    /// <summary>Lets the ball fall.</summary>
    public void StopMoving()
    {
        if (!IsMoving)
            return;
        IsMoving = false;
        Body.isKinematic = false;
        Body.velocity = new(0, 0, SpeedMoving);
    }

    /// <summary>Puts it on the first platform.</summary>
    public void Reset()
    {
        target = struck = null;
        PutOn(levelGenerator.GetSpecificPlatform(0));
    }

    /// <summary>Puts it back where it hopped off last, and the song too.</summary>
    public void Revive()
    {
        if (previous == null)
            return;
        if (previous.Get<MovingLoop>() is { } loop)
            loop.IsEnabled = false;
        PutOn(previous);
        gameController.musicController!.SetTimePlayMusic(previous.timePlay);
    }

    public void ChangeSpeed()
    {
        var play = PresentPlay.ins;
        var difficulty = play?.Difficulty ?? GameDifficulty.normal;
        SpeedMoving =
            (HopLevelTuning.BaseSpeed + gameController.musicController!.levelData!.offsetSpeed)
            * (play?.Song?.GetSpeedMultiple(difficulty) ?? 1)
            * ActiveBoosts.GetSpeedRate();
    }

    protected override void OnFrame()
    {
        if (gameController.gameState == GameState.PAUSE)
            return;
        float side = sideOffset;
        if (gameController.isPlaying())
            Steer();
        if (IsMoving)
            Hop(side);
    }

    private void PutOn(Platform platform)
    {
        previous = platform;
        IsMoving = false;
        Body.isKinematic = true;
        jumpingPart.Get<Depth>()!.along = 0;
        sideOffset = platform.Transform.Position.X;
        (Progress, height) = (0, 0);
        GoTo(platform.Along);
    }

    /// <summary>It comes to a platform exactly when the platform's note is heard.</summary>
    /// <param name="side">Where it was in the last frame.</param>
    private void Hop(float side)
    {
        previous ??= levelGenerator.GetSpecificPlatform(0);
        target ??= levelGenerator.GetSpecificPlatform(1);
        float time = gameController.musicController!.GetCurrentTimePlay();
        StrikeInTime(time);
        float passed = (time - previous.timePlay) / (target.timePlay - previous.timePlay);
        Progress = Math.Clamp(passed, 0, 1);
        float arc = MathF.Abs(MathF.Cos((Progress - 0.5f) * MathF.PI));
        float distance = Vector3.Distance(
            previous.GameObject.GetPlace(),
            target.GameObject.GetPlace()
        );
        height = Math.Clamp(distance * jumpHeigh * arc * 0.1f, 0, 4);
        GoTo(previous.Along + (target.Along - previous.Along) * Progress);
        if (Progress >= 1)
            Land(float.Lerp(side, sideOffset, PartUntil(target.timePlay, time)));
        lastTime = time;
    }

    /// <summary>The part of the way from the last frame to this one at which the music was there.</summary>
    private float PartUntil(float moment, float now) =>
        now > lastTime ? Math.Clamp((moment - lastTime) / (now - lastTime), 0, 1) : 1;

    private void GoTo(float along)
    {
        Get<Depth>()!.along = along;
        jumpingPart.Transform.LocalPosition = new(sideOffset, height);
    }
}
