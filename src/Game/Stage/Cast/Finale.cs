using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Stage;

/// <summary>How every screen begins after something has ended: with the stage, those who sang, and a title in lights.</summary>
internal static class Finale
{
    /// <summary>Where the bill begins that tells the rest.</summary>
    public const float BillTop = 476;

    private const float StageHeight = 560;
    private const float Floor = 456;

    private const string Player = "wick";
    private const string Friend = "nell";
    private const string Foe = "baron";

    /// <summary>The player stands in front, between his friend and his foe. Whoever has lost has gone out.</summary>
    /// <param name="player">Who has just sung. The usual ones stand in for those who are none.</param>
    /// <param name="title">None for the ordinary one.</param>
    /// <returns>The title.</returns>
    public static Label AddFinale(
        this GameObject canvas,
        string week,
        Character? player,
        Character? friend,
        Character? foe,
        Outcome outcome,
        string? title = null
    )
    {
        var stage = canvas.AddStagePicture(week, StageHeight);
        if (outcome == Outcome.Loss)
            stage.color = new(0.62f, 0.58f, 0.85f);
        canvas.AddNightfall(StageHeight, 230);
        var screen = canvas.SafeArea();
        var cast = SmallCast.Add(screen);
        AddSinger(Invite(friend, Friend, 1.05f), -200, Floor - 30, outcome);
        AddSinger(Invite(foe, Foe, 0.98f), 196, Floor - 30, Opposite(outcome));
        AddSinger(Invite(player, Player, 1.5f), 0, Floor, outcome);
        var (text, light) = outcome switch
        {
            Outcome.Win => ("VICTORY", LetterLight.Cheer),
            Outcome.Draw => ("DRAW", LetterLight.Title),
            _ => ("LOSE", LetterLight.Cold),
        };
        var style = TextStyle.Title with { Size = 92, Look = InterfaceFonts.Shine(light) };
        var lights = screen.AddText(title ?? text, style, 590, 0.5f).At(Anchor.Top, 0, 34);
        if (outcome == Outcome.Win)
            Confetti.Add(screen);
        return lights;

        Dancer Invite(Character? singer, string usual, float size) =>
            singer == null
                ? cast.AddDancerOnStage(usual, size)
                : cast.AddGuestOnStage(singer, size);
    }

    private static Outcome Opposite(Outcome outcome) => (Outcome)(Outcome.Loss - outcome);

    private static void AddSinger(Dancer singer, float x, float y, Outcome outcome)
    {
        singer.At(Anchor.Top, x, y);
        if (outcome == Outcome.Win)
            singer.Cheer();
        else if (outcome == Outcome.Loss)
            singer.GoOut();
    }
}
