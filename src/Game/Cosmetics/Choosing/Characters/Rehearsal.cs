using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics.Choosing.Characters;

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
    public void Welcome(Character singer, bool isTurned)
    {
        StartRoutine(singer.LoadCharacterResource());
        singer.ResetScale(isTurned);
        singer.SetPosition(Transform.Position);
        singer.SetSortingOrder(InFront);
        var place = singer.Transform.LocalPosition;
        singer.Transform.LocalJumpTo(place, Hop, Hop).Unscaled();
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
