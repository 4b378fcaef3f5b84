using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

public sealed class CountDownStartGameResource : CustomObjectResource;

public sealed class CountDownStartGameCollection
    : BaseCustomObjectCollection<CountDownStartGameResource>;

/// <summary>The countdown before a song.</summary>
public sealed class SelectedCountDownStartGameResource
    : SelectedSkinResource<
        SelectedCountDownStartGameResource,
        CountDownStartGameCollection,
        CountDownStartGameResource
    >
{
    [Promised]
    public CountDownStartGameCollection? CountDownStartGameCollection => Skins;

    protected override SkinKind<SelectedCountDownStartGameResource> Kind => SkinKinds.Countdowns;

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    [Promised]
    public IEnumerator GetCountDownStartGame() => LoadInUse();
}

/// <summary>What counts a song in, again and again.</summary>
public sealed class CountDownStartGameListController()
    : BaseObjectListController(SkinKinds.Countdowns)
{
    private const float Pause = 3.4f;

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        LaneTargets.Raise(shown);
        if (shown.Get<IntroData>() is { } countdown)
            shown.Add(new Repeating { seconds = Pause, act = () => countdown.Preview() });
    }
}
