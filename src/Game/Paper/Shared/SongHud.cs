using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud.Looks;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Paper.Shared;

/// <summary>Parts of the screen of a song, for ways to play that change it.</summary>
internal static class SongHud
{
    /// <summary>The stage over the lanes, where signs hang.</summary>
    public static GameObject Theatre(this GameController game) => game.timeBar!.GameObject.Parent!;

    /// <summary>Takes away the game's own line of numbers, which would be written anew.</summary>
    public static void RemoveScoreLine(this GameController game)
    {
        var hud = game.gameUI!;
        hud.listStartGame.Remove(hud.textInfo!.GameObject);
        hud.textInfo.GameObject.Destroy();
        hud.textInfo = null;
    }

    /// <summary>Two lines of numbers on a sheet that hangs on cords.</summary>
    public static Painting AddScoreSign(this GameObject parent, string text, float width = 556)
    {
        const float height = 62;
        var sign = parent.AddPiece("score", new(width, height), new Sign());
        var label = sign.GameObject.AddLabel(text, new(20, Palette.Ink), width - 20, 0.5f);
        label.Rectangle.SizeOffset = new(width - 20, height - 8);
        return sign.At(Anchor.Top, 0, 34);
    }
}
