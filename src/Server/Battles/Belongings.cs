using Lanternfall.Game.Backend;
using Lanternfall.Game.Songs;
using Lanternfall.Serving.Players;

namespace Lanternfall.Serving.Battles;

/// <summary>
/// What players own beside what is on their devices. Nobody gets anything for another player, nor what no event has promised.
/// </summary>
/// <param name="promised">The singers of all events that have begun.</param>
internal sealed class Belongings(Func<IEnumerable<SongCharacter>> promised)
{
    public static GetGameResourceResponse Of(KnownPlayer player, string type) =>
        new() { resources = [.. player.resources.Where(one => one.type == type)] };

    /// <summary>Null for what is not his. Who has it already keeps it once.</summary>
    public AddGameResourceResponse? Add(KnownPlayer player, AddCharacterResourceRequest asked)
    {
        if (promised().FirstOrDefault(one => one.Id == asked.character?.id) is not { } singer)
            return null;
        if (!player.resources.Exists(one => one.id == singer.Id))
            player.resources.Add(GameResources.Character(singer.Id, singer.name, isCloud: true));
        return new AddGameResourceResponse { success = true };
    }
}
