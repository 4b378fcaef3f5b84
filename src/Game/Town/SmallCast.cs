using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Town;

/// <summary>Singers on a screen's own small stage. They go as long as a large one is seen beside the screen.</summary>
internal sealed class SmallCast : Component
{
    public required GameObject singers;

    /// <returns>Where the singers are to be put.</returns>
    public static GameObject Add(GameObject stage)
    {
        var place = new GameObject("small cast", stage);
        place.Add<Rectangle>().Fill();
        var singers = new GameObject("singers", place);
        singers.Add<Rectangle>().Fill();
        place.Add(new SmallCast { singers = singers });
        return singers;
    }

    protected override void OnEnabled() => Follow();

    protected override void OnFrame() => Follow();

    private void Follow() => singers.SetActive(!StageBeside.HasRoom(World));
}
