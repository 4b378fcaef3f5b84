using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Faces of those who are still locked come from the network.</summary>
public sealed partial class CustomCharacterListController
{
    /// <summary>Those whose face was asked for.</summary>
    private readonly HashSet<string> asked = [];

    /// <summary>Asks for it when it is first needed. The list shows it as soon as it is there.</summary>
    public override Sprite? PictureOf(CharacterResource one)
    {
        if (one.Icon == null && asked.Add(one.Id))
            one.FetchFace(_ => ShowFace(one));
        return one.Icon;
    }

    private void ShowFace(CharacterResource one)
    {
        if (IsDestroyed)
            return;
        scroller?.Reload(keepPosition: true);
        OnDownloaded(one);
    }
}
