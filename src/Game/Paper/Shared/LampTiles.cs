using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Switches in a grid.</summary>
internal static class LampTiles
{
    /// <param name="top">From the upper edge of the card.</param>
    /// <returns>How high they are.</returns>
    public static float Add(
        GameObject card,
        float width,
        int columns,
        float top,
        params Switch[] switches
    )
    {
        float cell = width / columns;
        foreach (var (i, one) in switches.Index())
        {
            var tile = LampTile.AddTo(card, one.Icon, one.English, cell - 6, one.IsOn);
            float x = (i % columns - (columns - 1) / 2f) * cell;
            tile.At(Anchor.Top, x, top + i / columns * LampTile.Step);
            one.Part?.SetActive(one.IsOn);
            tile.Changed.Bind(isOn =>
            {
                one.Click();
                one.Part?.SetActive(isOn);
            });
        }
        return (switches.Length + columns - 1) / columns * LampTile.Step;
    }

    /// <param name="Click">Turns over what it stands for.</param>
    /// <param name="Part">What it shows and hides beside it.</param>
    public sealed record Switch(
        Icon Icon,
        string English,
        bool IsOn,
        Action Click,
        GameObject? Part = null
    );
}
