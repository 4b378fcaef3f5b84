using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>Parts of the screen of a song, for ways to play that change it.</summary>
internal static class SongHud
{
    /// <summary>The stage over the lanes, where signs hang.</summary>
    public static GameObject Theatre(this GameController game) => game.timeBar!.GameObject.Parent!;

    /// <summary>Takes away the game's own numbers, which would be written anew. The combo moves beside the pause button.</summary>
    public static void RemoveScoreLine(this GameController game)
    {
        var hud = game.gameUI!;
        var signs = game.Theatre().AllInChildren<NumberSign>(includeInactive: true);
        GameObject[] numbers = [hud.textInfo!.GameObject, .. signs.Select(sign => sign.GameObject)];
        foreach (var one in numbers)
        {
            hud.listStartGame.Remove(one);
            one.Destroy();
        }
        hud.textInfo = null;
        hud.listStartGame.Add(ComboCounter.Add(hud.buttonPause!.Parent!, game));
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
