using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The skins of one kind. They show themselves as they will be in a song, also while they are locked.</summary>
public abstract class BaseObjectListController<T> : CharacterSelect
    where T : CustomObjectResource
{
    /// <summary>In a collection of its own, or of the newest one that was downloaded.</summary>
    protected abstract ICustomObjectCollection<T>? Collection { get; }

    protected override List<CharacterResource> LoadCollection()
    {
        var skins = Collection?.Collection ?? [];
        UnlockRules.Assign(skins);
        listSpriteDefault = [.. skins.Where(UnlockRules.IsFree).Select(one => one.Id)];
        return [.. skins];
    }

    /// <summary>Large pictures are read first, in the background: the frame never waits for them.</summary>
    protected override IEnumerator ShowCharacterPreview(CharacterResource one)
    {
        var reading = LookPictures.ReadSkins(World);
        yield return Wait.Until(() => reading.IsCompleted);
        foreach (var step in base.ShowCharacterPreview(one).Steps())
            yield return step;
    }
}
