using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Battles;

/// <summary>Both players bring whom they sing with. For those who have chosen nobody, the song's own singers stand in.</summary>
public sealed partial class BattleGameController
{
    /// <summary>The player has the opponent's place on the stage.</summary>
    private static bool IsSwapped => Battle.IsSwapCharacter == 1;

    private static string FoesCharacter =>
        Battle.Foe is { IsSelectedCharacter: true } foe ? foe.favoriteCharacter : "";

    public override IEnumerator LoadMyPlayer(MapData? donor) =>
        Battle.IsTrainingMatch
            ? base.LoadMyPlayer(donor)
            : LoadSinger(
                CharacterType.Boyfriend,
                IsSwapped ? FoesCharacter : Player.FavoriteCharacter
            );

    public override IEnumerator LoadOPPlayer(MapData? donor) =>
        Battle.IsTrainingMatch
            ? base.LoadOPPlayer(donor)
            : LoadSinger(
                CharacterType.Opponent,
                IsSwapped ? Player.FavoriteCharacter : FoesCharacter
            );

    /// <summary>Whichever part the player sings, his singer stands under his name.</summary>
    public override void ApplyCharacterSwap(Song song)
    {
        base.ApplyCharacterSwap(song);
        if (!IsSwapped || mapData is not { myPlayer: { } own, opPlayer: { } foes })
            return;
        mapData.SwapCharacter(own, foes, rescale: true);
        own.SetSwapDirection(CharacterType.Boyfriend);
        foes.SetSwapDirection(CharacterType.Opponent);
    }

    /// <summary>The computer does not sing as somebody who stands on the stage already.</summary>
    private bool MayJoin(Character singer, CharacterType place)
    {
        bool isFoes = (place == CharacterType.Opponent) != IsSwapped;
        return !isFoes
            || !MadeUpFoe.IsOne(Battle.Foe)
            || !Enum.GetValues<CharacterType>()
                .Any(other => other != place && InPlace(other).OrNone()?.icon == singer.icon);
    }

    /// <param name="id">Empty for the song's own singer.</param>
    private IEnumerator LoadSinger(CharacterType place, string id)
    {
        if (InPlace(place).OrNone() is not { } present)
            yield break;
        if (id != "" && mapData!.isAllowChangeCharacter && mapData.IsValidCharacterFormat(present))
        {
            var chosen = SelectedCharacterResource.Instance.GetBoyfriend(id);
            foreach (var step in chosen.Load(this).Steps())
                if (step is not LoadedObjectResult { Object: Character found })
                    yield return step;
                else if (mapData.IsValidCharacterFormat(found) && MayJoin(found, place))
                    yield return Install(found.GameObject, place, chosen);
        }
        InPlace(place).OrNone()?.GameObject.SetActive(true);
    }
}
