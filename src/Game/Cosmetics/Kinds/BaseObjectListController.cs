using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The skins of one kind. They show themselves as they will be in a song, also while they are locked.</summary>
public abstract class BaseObjectListController : CharacterSelect
{
    private readonly SkinKind kind;

    protected BaseObjectListController(SkinKind kind) =>
        (this.kind, selectId) = (kind, kind.Prefix);

    protected override List<CharacterResource> LoadCollection()
    {
        List<CharacterResource> skins = [.. kind.All];
        UnlockRules.Assign(skins);
        listSpriteDefault = [.. skins.Where(UnlockRules.IsFree).Select(one => one.Id)];
        return skins;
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
