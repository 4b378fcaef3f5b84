using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics.Choosing.Characters;

/// <summary>Lets whoever stands at its place dance to the music, and sing a few notes after every few beats.</summary>
internal sealed class Rehearsal : Component, BeatTickListener
{
    private const int Round = 12;
    private const int Rest = 6;

    private int beat;
    private int lane;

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
