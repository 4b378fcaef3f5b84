using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Faces of those who are still locked come from the network.</summary>
public sealed partial class CustomCharacterListController
{
    /// <summary>Those whose face was asked for.</summary>
    private readonly HashSet<string> asked = [];

    /// <summary>Asks for it when it is first needed. The list shows it as soon as it is there.</summary>
    public override Sprite? PictureOf(CharacterResource one)
    {
        if (
            one.Icon == null
            && one.gifCharacterData is { health_icon_url: { Length: > 0 } address }
            && asked.Add(one.Id)
        )
            ApplicationClient.Instance.StartRoutine(
                BuiltPictures.FetchStill(address, picture => Show(one, Faces.Cut(picture)[0]))
            );
        return one.Icon;
    }

    private void Show(CharacterResource one, Sprite face)
    {
        one.iconSprite = face;
        if (IsDestroyed)
            return;
        scroller?.Reload(keepPosition: true);
        OnDownloaded(one);
    }
}
