namespace Lanternfall.Game.Economy;

/// <summary>What the neighbours say about each other.</summary>
internal static class Gossip
{
    private static readonly (string Who, string Says)[] All =
    [
        ("tallow", "Sister Tallow melts at slow songs."),
        ("bellows", "Old Bellows needs a breath before the chorus."),
        ("twins", "The Tin Twins agree on nothing. Not even this."),
        ("jack", "Mossy Jack bends for everybody. It's his neck."),
        ("lustre", "Madame Lustre isn't proud. She just hangs high."),
        ("nell", "Nell never misses a beat, nor a doorbell."),
        ("posy", "Posy folds up when somebody sings flat."),
        ("bobbin", "Bobbin has wheels and still comes late."),
        ("wick", "Please don't pat Wick's hair. It is fire."),
        ("umber", "Doctor Umber is very scary. He says so himself."),
        ("gale", "Gale went up. Nobody has mentioned down."),
        ("baron", "Baron Gloam has booked the whole square. Again."),
        ("skerry", "Skerry keeps a light on. The ships say thank you."),
        ("twins", "One of the Tin Twins is always right. They take turns."),
        ("posy", "Posy opens at dusk. Please knock on a petal."),
        ("bellows", "Old Bellows waits for the last train. It waits for him."),
        ("jam", "There's a whole choir in Jam. Nobody finds the lid."),
        ("tallow", "Sister Tallow was taller yesterday, she says."),
        ("lustre", "Madame Lustre is counting her candles. Shh."),
        ("jack", "Mossy Jack has a nest in his hat. It sings better."),
    ];

    /// <param name="turn">Any number; the next one brings something else.</param>
    /// <returns>Whom it is about, and what is said.</returns>
    public static (string Who, string Says) Hear(int turn) => All[turn % All.Length];

    /// <summary>Nobody talks about himself: it is the one who is talked about next.</summary>
    public static string TellerOf(int turn) => Hear(turn + 1).Who;
}
