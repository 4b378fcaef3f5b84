using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>How things are won whose records leave that open.</summary>
internal static class UnlockRules
{
    private const int NoCoinLimit = 99999999;
    private const int NoGemLimit = 100;

    /// <summary>By their places in the list: gems, coins and adverts take turns, and the further down the dearer.</summary>
    /// <param name="needsPrice">A record that asks for coins or gems but not for how many counts as open.</param>
    public static void Assign(IReadOnlyList<CharacterResource> things, bool needsPrice = false)
    {
        for (int place = 0; place < things.Count; place++)
        {
            var thing = things[place];
            if (!thing.CanUnlockByAds)
                thing.UnlockTypeRuntime = ResourceUnlockType.BY_EVENT;
            else if (IsDecided(thing, needsPrice))
                thing.UnlockTypeRuntime = thing.unlockType;
            else
                Assign(thing, place);
        }
    }

    /// <summary>Belongs to everybody: its record names no way to win it.</summary>
    public static bool IsFree(CharacterResource thing) =>
        !thing.CanUnlockByAds
        && thing.unlockType == ResourceUnlockType.NONE
        && thing.avaiableInEventId.Length == 0;

    /// <summary>What an event gives is there while that runs.</summary>
    public static bool IsOffered(CharacterResource thing) =>
        thing.avaiableInEventId.Length == 0
        || thing.IsAvaiable
            && LevelController.ins!.eventService.FindRunningEvent(thing.avaiableInEventId) != null;

    /// <summary>
    /// A downloaded record that names no way to win it is for an event only, unless the game itself gives the thing to
    /// everybody.
    /// </summary>
    public static void CloseDownloaded(
        IEnumerable<CharacterResource>? downloaded,
        IEnumerable<CharacterResource>? own
    )
    {
        string[] free = [.. (own ?? []).Where(IsFree).Select(one => one.Id)];
        foreach (var one in downloaded ?? [])
            if (IsFree(one) && !free.Contains(one.Id))
                one.unlockType = ResourceUnlockType.BY_EVENT;
    }

    /// <param name="rank">How many that cost coins come before it.</param>
    public static int CoinPrice(int rank)
    {
        int more = rank * GameConfig.NUM_COIN_INCREASE_FOR_EACH_CHARACTER_NEED_UNLOCK;
        int limit = Limit(GameConfig.MAX_COIN_NEED_TO_UNLOCK_CHARACTER, NoCoinLimit);
        return Math.Min(GameConfig.NUM_COIN_UNLOCK_CHARACTER_DEFAULT + more, limit);
    }

    private static bool IsDecided(CharacterResource thing, bool needsPrice) =>
        thing.unlockType switch
        {
            ResourceUnlockType.NONE => false,
            ResourceUnlockType.BY_COIN or ResourceUnlockType.BY_GEM => !needsPrice
                || thing.Price > 0,
            _ => true,
        };

    private static void Assign(CharacterResource thing, int place)
    {
        switch (place % 3)
        {
            case 0:
                thing.UnlockTypeRuntime = ResourceUnlockType.BY_GEM;
                thing.Price = GemPrice(place);
                break;
            case 1:
                thing.UnlockTypeRuntime = ResourceUnlockType.BY_COIN;
                thing.Price = CoinPrice(place / 3);
                break;
            default:
                thing.UnlockTypeRuntime = ResourceUnlockType.BY_ADS;
                break;
        }
    }

    private static int GemPrice(int place)
    {
        int more = place * GameConfig.NUM_GEM_INCREASE_FOR_EACH_CHARACTER_NEED_UNLOCK / 3;
        int limit = Limit(GameConfig.MAX_GEM_NEED_TO_UNLOCK_CHARACTER, NoGemLimit);
        return Math.Min(GameConfig.NUM_GEM_UNLOCK_CHARACTER_DEFAULT + more, limit);
    }

    private static int Limit(int configured, int none) => configured < 1 ? none : configured;
}
