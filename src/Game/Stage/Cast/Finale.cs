using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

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

    private delegate Dancer Entry(GameObject stage, float size);

    /// <summary>Reads the player and his usual friend in the background.</summary>
    public static void Preload(World world)
    {
        Dancer.Preload(world, Player);
        Dancer.Preload(world, Friend);
    }

    /// <summary>The player stands in front, between his friend and his foe. Whoever has lost has gone out.</summary>
    /// <param name="title">None for the ordinary one.</param>
    /// <returns>The title.</returns>
    public static Label AddFinale(
        this GameObject canvas,
        string week,
        string foe,
        Outcome outcome,
        string? title = null
    ) => canvas.AddFinale(week, Cast(Player), Cast(Friend), Cast(foe), outcome, title);

    /// <summary>With those who have just sung.</summary>
    /// <param name="friend">None for the player's usual one.</param>
    /// <inheritdoc cref="AddFinale(GameObject, string, string, Outcome, string)"/>
    public static Label AddFinale(
        this GameObject canvas,
        string week,
        Character player,
        Character? friend,
        Character foe,
        Outcome outcome
    ) =>
        canvas.AddFinale(
            week,
            Cast(player),
            friend == null ? Cast(Friend) : Cast(friend),
            Cast(foe),
            outcome,
            title: null
        );

    private static Label AddFinale(
        this GameObject canvas,
        string week,
        Entry player,
        Entry friend,
        Entry foe,
        Outcome outcome,
        string? title
    )
    {
        var stage = canvas.AddStagePicture(week, StageHeight);
        if (outcome == Outcome.Loss)
            stage.color = new(0.62f, 0.58f, 0.85f);
        canvas.AddNightfall(StageHeight, 230);
        var screen = canvas.SafeArea();
        AddSinger(friend(screen, 1.05f), -200, Floor - 30, outcome);
        AddSinger(foe(screen, 0.98f), 196, Floor - 30, Opposite(outcome));
        AddSinger(player(screen, 1.5f), 0, Floor, outcome);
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
    }

    private static Entry Cast(string who) => (stage, size) => stage.AddDancerOnStage(who, size);

    private static Entry Cast(Character who) => (stage, size) => stage.AddDancerOnStage(who, size);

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
