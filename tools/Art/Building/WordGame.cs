namespace Lanternfall.Art.Building;

/// <summary>A word that the player has to spell in the middle of a song, one of several.</summary>
/// <param name="Start">In seconds of the song.</param>
public sealed record WordGame(float Start, int Seconds, string[] Words)
{
    private const string Name = "word-game";

    /// <summary>In seconds: it does not leave at once when it is over.</summary>
    private const float Farewell = 1.5f;

    /// <summary>How much somebody is healed who finds the word.</summary>
    private const int Health = 25;

    public static bool Is(string[] happening) => happening[0] == "Word Game";

    public static WordGame Read((int Time, string[] Values) happening) =>
        new(happening.Time / 1000f, int.Parse(happening.Values[1]), happening.Values[2].Split(' '));

    /// <summary>The object on the stage. It does nothing where the player has notes to sing.</summary>
    public object Describe()
    {
        object moment = new
        {
            type = "TimeMusicTrigger",
            timeTrigger = Start,
            listTrigger = new[] { Name },
        };
        object rest = new
        {
            type = "RestTrigger",
            seconds = Seconds + Farewell,
            OnTrigger = Call("ShowTextGameController", Seconds),
        };
        return new
        {
            name = Name,
            components = new[] { new { type = "AnimationTool" }, moment, rest },
            children = new[] { DescribeHouse() },
        };
    }

    private object DescribeHouse()
    {
        object words = new
        {
            time = Seconds,
            percent = 1,
            listText = Words,
        };
        object game = new
        {
            type = "TextGameController",
            dataConfig = new[] { words },
            reward = Health,
            onCompleteText = Call("ChangeMainPlayerHealth", Health),
        };
        return new
        {
            template = "maps/WordGame",
            name = "house",
            components = new[] { game },
        };
    }

    private static object[] Call(string hook, int integer) =>
        [
            new
            {
                on = Name,
                name = hook,
                integer,
            },
        ];
}
