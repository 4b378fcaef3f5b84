using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;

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
