using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Battles;

/// <summary>Both players bring whom they sing with. For those who have chosen nobody, the song's own singers stand in.</summary>
public sealed partial class BattleGameController
{
    private static string FoesCharacter =>
        Battle.Foe is { IsSelectedCharacter: true } foe ? foe.favoriteCharacter : "";

    public override IEnumerator LoadMyPlayer(MapData? donor) =>
        Battle.IsTrainingMatch
            ? base.LoadMyPlayer(donor)
            : LoadSinger(CharacterType.Boyfriend, Player.FavoriteCharacter);

    public override IEnumerator LoadOPPlayer(MapData? donor) =>
        Battle.IsTrainingMatch
            ? base.LoadOPPlayer(donor)
            : LoadSinger(CharacterType.Opponent, FoesCharacter);

    /// <summary>Whichever part the player sings, he stands under his name as everybody knows him from the lobby.</summary>
    internal bool KeepsPlaces => !Battle.IsTrainingMatch;

    public override void ApplyCharacterSwap(Song song)
    {
        if (!KeepsPlaces)
            base.ApplyCharacterSwap(song);
    }

    /// <summary>The computer does not sing as somebody who stands on the stage already.</summary>
    private bool MayJoin(Character singer, CharacterType place) =>
        place != CharacterType.Opponent
        || !MadeUpFoe.IsOne(Battle.Foe)
        || !Enum.GetValues<CharacterType>()
            .Any(other => other != place && LooksLike(singer, mapData!.InPlace(other).OrNone()));

    /// <summary>Either may have been read anew since the other came.</summary>
    private static bool LooksLike(Character one, Character? other) =>
        one.icon?.Picture.Name == other?.icon?.Picture.Name;

    /// <param name="id">Empty for the song's own singer.</param>
    private IEnumerator LoadSinger(CharacterType place, string id)
    {
        if (mapData!.InPlace(place).OrNone() is not { } present)
            yield break;
        if (id != "" && mapData!.isAllowChangeCharacter && mapData.IsValidCharacterFormat(present))
        {
            var chosen = SelectedCharacterResource.Instance.GetBoyfriend(id);
            foreach (var step in chosen.Load(this).Steps())
                if (step is not LoadedObjectResult { Object: Character found })
                    yield return step;
                else if (mapData.IsValidCharacterFormat(found) && MayJoin(found, place))
                    yield return Singers.Install(found.GameObject, place, chosen);
        }
        Singers.Show(place);
    }
}
