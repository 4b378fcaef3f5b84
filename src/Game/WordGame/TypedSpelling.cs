using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.WordGame;

/// <summary>The letters can be typed too. Meanwhile no key plays a lane: some are letters, and there are no notes.</summary>
internal sealed class TypedSpelling : Component
{
    public required TextGameController game;

    protected override void OnFrame()
    {
        if (GameStatic.ins?.gameController.OrNone() is not { } song)
            return;
        song.AreLanesCovered = game.IsOpen;
        if (!game.IsOpen || !song.isPlaying())
            return;
        for (char letter = 'A'; letter <= 'Z'; letter++)
            if (World.Input.Keys.WasPressed(Key.A + (letter - 'A')))
                game.TapLetter(letter);
    }
}
