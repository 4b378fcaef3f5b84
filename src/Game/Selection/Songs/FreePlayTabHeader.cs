using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Cosmetics;

namespace Lanternfall.Game.Selection;

/// <summary>A tab that opens a part of the song list.</summary>
public sealed class FreePlayTabHeader : TabHeader
{
    public Image? icon;

    /// <summary>In place of a picture, in the colour of the words.</summary>
    public Graphic? sign;

    /// <summary>Such as <see cref="ListSongController.ALL_SONGS"/>.</summary>
    public int type;

    /// <summary>The pack whose songs it opens; empty for other tabs.</summary>
    public string modId = "";

    /// <summary>Without a picture it keeps the one that it has.</summary>
    public void SetIcon(Sprite? picture) => icon?.Sprite = picture ?? icon.Sprite;

    public override void SetActive(bool isOpen)
    {
        base.SetActive(isOpen);
        SkiaSharp.SKColorF color = isOpen ? Paper.Palette.Ink : Paper.Palette.Lilac;
        text?.color = color;
        sign?.color = color;
    }
}
