using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

public sealed class CustomPauseResource : CustomObjectResource;

public sealed class CustomPauseCollection : BaseCustomObjectCollection<CustomPauseResource>;

/// <summary>What a pause looks like: the pause itself hangs over the stage, as it will in a song.</summary>
public sealed class CustomPauseListController() : BaseObjectListController(SkinKinds.Pauses)
{
    private const float Size = 0.84f;
    private const float Beyond = 70;

    protected override IEnumerator WaitAndUseCell(CharacterResource one)
    {
        yield return base.WaitAndUseCell(one);
        LocalStoreHub.Instance.GetPlayerDataStorage().SetCustomGamePause(one.Id);
    }

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        // It stays whole between the buttons of this screen, and its dusk still reaches the edges.
        shown.Transform.Rectangle!.Fill(new(-Beyond));
        shown.Transform.LocalScale = new(Size);
        shown.Add(new AlphaGroup { IsUsable = false });
        // The town and the neighbours beyond this stage stay awake.
        shown.InChildren<Veil>(includeInactive: true)?.IsEnabled = false;
    }
}
