using Lanternfall.Game.Content;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Who sang the song that was played last, for scenes that bring them back after it. They are to be copied.</summary>
internal static class LastSingers
{
    /// <summary>None where nobody sang in this place, or the song's stage is gone.</summary>
    public static Character? Find(CharacterType role) => FindGuest(role) ?? FindHost(role);

    /// <summary>Whom the player brought along.</summary>
    private static Character? FindGuest(CharacterType role) =>
        DataTransaction.Instance.guests.GetValueOrDefault(role)?.Get<Character>();

    private static Character? FindHost(CharacterType role) =>
        (DataTransaction.Instance.otherStage ?? PresentPlay.ins?.Song) is { } song
            ? AssetDeliveryDownload.Instance.GetMap(song)?.Get<MapData>()?.InPlace(role)
            : null;
}
