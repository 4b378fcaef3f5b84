using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// A place on the stage. Whoever stands there dances to the music, and sings a few notes after every few beats.
/// </summary>
internal sealed class Rehearsal : Component, BeatTickListener
{
    public const int InFront = 3000;
    private const int Round = 12;
    private const int Rest = 6;
    private const float Hop = 0.45f;

    private int beat;
    private int lane;

    /// <summary>Puts somebody there who lies below this object already.</summary>
    /// <param name="isTurned">Whether he looks to the other side than his pictures do.</param>
    /// <param name="onReady">All of him is there.</param>
    public void Welcome(
        Character singer,
        Func<Character, bool> isTurned,
        Action<Character>? onReady = null
    )
    {
        // One made of moving pictures knows only then how large he is and where he stands.
        bool isMade = singer is not CharacterGif;
        if (isMade)
            Enter();
        StartRoutine(Complete());

        void Enter()
        {
            singer.ResetScale(isTurned(singer));
            singer.SetPosition(Transform.Position);
            singer.SetSortingOrder(InFront);
            singer.Transform.LocalJumpTo(singer.Transform.LocalPosition, Hop, Hop).Unscaled();
        }

        IEnumerator Complete()
        {
            yield return singer.LoadCharacterResource();
            if (!singer.Exists())
                yield break;
            if (!isMade)
                Enter();
            onReady?.Invoke(singer);
        }
    }

    public void Tick(int bpm)
    {
        if (GameObject.InChildren<Character>() is not { } singer)
            return;
        if (beat++ % Round < Rest)
        {
            singer.Tick(bpm);
            return;
        }
        lane = (lane + 1 + World.Random.Next(3)) % 4;
        singer.Sing(lane);
    }
}
