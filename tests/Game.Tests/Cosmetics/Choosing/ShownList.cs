using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;

namespace Lanternfall.Game.Tests.Cosmetics.Choosing;

/// <summary>A list of things to wear without a screen around it.</summary>
internal sealed class ShownList : CharacterSelect
{
    public List<CharacterResource> things = [];

    public IEnumerable<string> Shown => shownResources.Select(one => one.Id);

    /// <summary>Presses a thing, and waits until it is shown.</summary>
    public void Press(string id)
    {
        var cell = new GameObject("cell").Add(new CharacterSelectCell { BGSelect = this });
        cell.Show(things.First(one => one.Id == id));
        cell.OnClick();
    }

    protected override List<CharacterResource> LoadCollection() => things;

    protected override IEnumerator RunPreview(CharacterResource one)
    {
        yield break;
    }
}

/// <summary>On the device from a moment on that the test decides.</summary>
internal sealed class Arriving : CharacterResource
{
    public bool isHere = true;

    public override bool IsCached() => isHere;
}
