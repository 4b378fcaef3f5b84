/*
 * Stands for one emoji in the panel. EmojiCollectionController copies a hidden prefab and calls
 * Show on each copy, which sets the picture, reveals it and ties the button to the choice.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

/// <summary>One emoji to choose.</summary>
internal sealed class EmojiController : Component
{
    public Painting emoji = null!;
    public Button button = null!;

    public void Show(Emoji shown, Action<Emoji> chosen)
    {
        GameObject.Name = shown.ToString();
        emoji.Artwork = new EmojiLantern(shown);
        GameObject.SetActive(true);
        // Each call adds a handler, so Show belongs once to each copy.
        button.Clicked.Add(() => chosen(shown));
    }

    public void Hide() => GameObject.SetActive(false);
}
