using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.TilesHop;

/// <summary>What the ball lands on. When it comes down beside, the water there flashes from bank to bank.</summary>
public sealed class Platform : Component
{
    public const string Moving = "Moving";

    private const float FlashTime = 0.1f;
    private const int Flashes = 3;
    private const double LongAgo = -1000;

    /// <summary>When the ball lands here, in seconds of the song.</summary>
    internal float timePlay;

    /// <summary>From 0 at the left to 4.</summary>
    internal int currentLane;

    /// <summary>None before the first note and after the last one.</summary>
    internal NoteData? noteData;

    /// <summary>On the clock of the game.</summary>
    internal double SpawnedAt { get; private set; }

    /// <inheritdoc cref="SpawnedAt"/>
    internal double HitAt { get; private set; }

    /// <summary>It was hit in its middle.</summary>
    internal bool IsPerfect { get; private set; }

    /// <summary>How bright the water is, from 0 to 1.</summary>
    internal float Flash { get; private set; }

    internal int noteID => noteData?.noteID ?? 0;
    internal bool IsMoving => GameObject.Tag == Moving;
    internal float Along => GameObject.GetPlace().Z;

    public void Spawn() => SpawnedAt = Clock.GameTime;

    public void Hit(bool isPerfect) => (HitAt, IsPerfect) = (Clock.GameTime, isPerfect);

    public void PlayFailEff()
    {
        World.Tweens.Kill(this);
        World.Tweens.Number(0, 1, FlashTime, value => Flash = value).Yoyo(2 * Flashes).Tagged(this);
    }

    /// <summary>Makes it as good as new.</summary>
    public void Reset()
    {
        World.Tweens.Kill(this);
        Flash = 0;
        SpawnedAt = HitAt = LongAgo;
        IsPerfect = false;
        noteData = null;
        if (Get<MovingLoop>() is { } loop)
            loop.IsEnabled = true;
    }
}
