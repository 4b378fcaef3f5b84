using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.WordGame;

/// <summary>Finds the word for players who let the game play their notes.</summary>
internal sealed class SelfSpelling : Component
{
    private const float SecondsALetter = 0.7f;

    public required TextGameController game;

    private float waited;

    protected override void OnFrame()
    {
        waited = game.IsOpen && GameController.IsSelfPlaying ? waited + Clock.FrameTime : 0;
        if (waited < SecondsALetter)
            return;
        waited = 0;
        game.TapLetter(game.currentWord[game.nextLetterIndex]);
    }
}

/// <summary>The letters can be typed too. Meanwhile no key plays a lane: some are letters, and there are no notes.</summary>
/// <remarks>Runs before the time is counted, as taps do: what was pressed before its end comes in time.</remarks>
[RunOrder(frame: -1)]
internal sealed class TypedSpelling : Component
{
    public required TextGameController game;

    private bool hasKeys;

    protected override void OnFrame()
    {
        if (GameStatic.Game is not { } song)
            return;
        // Only when it opens and closes: the emojis of a battle want the keys too.
        if (hasKeys != game.IsOpen)
            song.AreLanesCovered = hasKeys = game.IsOpen;
        // While a paused song is counted in again too, as fingers may.
        if (!game.IsOpen || !song.Flow.IsSung)
            return;
        foreach (var key in World.Input.Keys.Pressed)
            if (key is >= Key.A and <= Key.Z)
                game.TapLetter((char)('A' + (key - Key.A)));
    }
}
