/*
 * Offers the looks of the pause screen and stores the chosen one in the player's data. The preview
 * is the pause itself, stretched over its parent.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics.Choosing.Skins;

/// <summary>What a pause looks like: the pause itself hangs over the stage, as it will in a song.</summary>
public sealed class CustomPauseListController : BaseObjectListController<CustomPauseResource>
{
    private const string CollectionPath = "CustomPause/CustomPauseResourceCollection";

    public CustomPauseListController() => selectId = CHARACTER_SELECT_ID_PAUSE;

    protected override ICustomObjectCollection<CustomPauseResource>? Collection =>
        World.Resources.Load<CustomPauseCollection>(CollectionPath);

    protected override IEnumerator WaitAndUseCell(CharacterResource one)
    {
        // The choice is stored only after the base routine has run to its end; if that is stopped
        // early, the stored pause stays as it was.
        yield return base.WaitAndUseCell(one);
        LocalStoreHub.Instance.GetPlayerDataStorage().SetCustomGamePause(one.Id);
    }

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        shown.Transform.Rectangle!.Fill();
        // The pause is only to be looked at here, so its controls must not react.
        shown.Add(new AlphaGroup { IsUsable = false });
    }
}
