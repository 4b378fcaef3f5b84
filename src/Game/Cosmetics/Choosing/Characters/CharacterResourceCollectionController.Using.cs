/*
 * Puts the chosen character into the role of the list it was chosen from, once the base steps for
 * using it have ended. Singers and drummers also raise a counter in the local store, and the new
 * count is posted with the character's id. Opponents are neither counted nor posted.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Whoever is chosen sings from now on. The back end hears who is the player's favourite.</summary>
public partial class CharacterResourceCollectionController
{
    protected override IEnumerator WaitAndUseCell(CharacterResource one)
    {
        yield return base.WaitAndUseCell(one);
        var singers = SelectedCharacterResource.Instance;
        if (IsBoyfriendList)
        {
            singers.Boyfriend = SelectedResourceLoader.ForBoyfriend(one);
            // The count belongs to the role, not to the character: with 4 stored, the next choice
            // stores and posts 5, whoever it is.
            int count = LocalProgressStore.GetBFSelectCount() + 1;
            LocalProgressStore.SetBFSelectCount(count);
            PostFavourite(PlayerInfoType.FavoriteCharacterBF, one.Id, count);
        }
        else if (IsGirlfriendList)
        {
            singers.Girlfriend = SelectedResourceLoader.ForGirlfriend(one);
            int count = LocalProgressStore.GetGFSelectCount() + 1;
            LocalProgressStore.SetGFSelectCount(count);
            PostFavourite(PlayerInfoType.FavoriteCharacterGF, one.Id, count);
        }
        else if (IsOpponentList)
            singers.Opponent = SelectedResourceLoader.ForOpponent(one);
    }

    private static void PostFavourite(PlayerInfoType kind, string id, int count)
    {
        var role = kind == PlayerInfoType.FavoriteCharacterBF ? "BF" : "GF";
        var row = new PlayerInfoRowData
        {
            type = kind,
            subData = id,
            score = count,
        };
        // Nothing waits for the answer: either outcome is only logged, and a failed post leaves
        // the stored count raised.
        ApplicationClient.Instance.PlayerInfoClient.PostPlayerInfo(
            new PlayerInfoRowRequest(row),
            _ => DebugLog.Log($"Post player favorite {role} character success {id}"),
            () => DebugLog.Log($"Post player favorite {role} character failed")
        );
    }
}
