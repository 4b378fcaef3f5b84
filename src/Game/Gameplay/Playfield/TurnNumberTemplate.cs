/*
 * Furnishes a given root with a row of three digit renderers and the ten digit pictures, and hands
 * both to a ComboTextEffect. The number object carries the position and the digits object inside
 * it the scale, so the effect gets them as separate transforms.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Gameplay;

/// <summary>The number of notes that were hit in a turn, in the digits of a theme.</summary>
internal static class TurnNumberTemplate
{
    /// <summary>Where songs find that which everybody has.</summary>
    public const string Usual =
        "ComboTextEachTurns/" + PlayerDataStorage.DefaultComboTextEachTurnId;

    private const int Order = 60;
    /// <summary>
    /// Measured before scaling: 0.32 times 1.7 puts neighbouring digits 0.544 apart.
    /// </summary>
    private const float DigitWidth = 0.32f;
    private const float Size = 1.7f;

    /// <param name="folder">Of its pictures.</param>
    public static void Build(GameObject root, string folder)
    {
        root.Layer = Layers.Named("Map");
        var number = new GameObject("number", root);
        number.Transform.LocalPosition = new(0, 2.1f);
        var digits = new GameObject("digits", number);
        digits.Transform.LocalScale = new(Size);
        root.Add(
            new ComboTextEffect
            {
                container = number.Transform,
                row = digits.Transform,
                numSprites = [.. Enumerable.Range(0, 3).Select(AddPlace)],
                numSpritesSource = [.. Enumerable.Range(0, 10).Select(Find)],
            }
        );

        SpriteRenderer AddPlace(int place) =>
            PlayPictures.Add(digits, "digit", Find(0), Order, new((place - 1.5f) * DigitWidth, 0));

        // The folder is joined to the name without a separator, so "a/" and 7 give
        // "a/words#combo-7". Sprites are loaded from 0 to 9, which makes a digit its own index in
        // numSpritesSource.
        Sprite Find(int digit) =>
            root.World.Resources.Load<Sprite>($"{folder}words#combo-{digit}")!;
    }
}
