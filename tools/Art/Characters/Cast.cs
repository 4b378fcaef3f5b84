using Lanternfall.Art.Characters.Lanterns;

namespace Lanternfall.Art.Characters;

public static class Cast
{
    /// <summary>Players, girlfriends, then the opponents in the order of the story; rivals outside of it last.</summary>
    public static readonly Character[] All =
    [
        Wick.Character,
        Bobbin.Character,
        Gale.Character,
        Jam.Character,
        Nell.Character,
        Posy.Character,
        Skerry.Character,
        BaronGloam.Character,
        SisterTallow.Character,
        MossyJack.Character,
        OldBellows.Character,
        TinTwins.Character,
        MadameLustre.Character,
        DoctorUmber.Character,
    ];

    /// <summary>By id; fails for a stranger.</summary>
    public static Character Of(string id) =>
        All.FirstOrDefault(who => who.Id == id)
        ?? throw new InvalidDataException(
            $"Nobody is called {id}. There are {string.Join(", ", All.Select(who => who.Id))}."
        );
}
