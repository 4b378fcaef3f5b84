using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Notes;

/// <summary>Shows how many notes of a turn were hit.</summary>
public sealed class ComboTextEffect : Component
{
    private const float GrowTime = 0.2f;
    private const float ShowTime = 0.5f;

    /// <summary>Comes and goes by its size.</summary>
    public Transform container = null!;

    /// <summary>The places of the digits, from left to right.</summary>
    public List<SpriteRenderer> numSprites = [];

    /// <summary>The digits from 0 to 9.</summary>
    public List<Sprite> numSpritesSource = [];

    /// <summary>Carries the digits, if short numbers are to stand in the middle too.</summary>
    public Transform? row;

    /// <summary>Takes the digits that go with the words of praise, if they have some.</summary>
    public void Match(TextScoreBonusEffect? words)
    {
        if (words?.turnDigits.Count > 0)
            numSpritesSource = words.turnDigits;
    }

    public void ShowComboText(int count)
    {
        Write(count);
        World.Tweens.Kill(container);
        container.ScaleTo(1, GrowTime);
        container.ScaleTo(0, 0).Delay(GrowTime + ShowTime);
    }

    public void Preview(int count)
    {
        Write(count);
        World.Tweens.Kill(container);
        container.LocalScale = default;
        container.ScaleTo(1, GrowTime);
    }

    /// <summary>To the right; of a number that is too long, its end.</summary>
    private void Write(int count)
    {
        int digits = Math.Clamp(1 + (int)MathF.Log10(MathF.Max(count, 1)), 1, numSprites.Count);
        for (int place = numSprites.Count - 1; place >= 0; place--, count /= 10)
        {
            numSprites[place].GameObject.SetActive(place >= numSprites.Count - digits);
            numSprites[place].sprite = numSpritesSource[count % 10];
        }
        if (row != null)
            row.LocalPosition = new(-MiddleOf(digits) * row.LocalScale.X, row.LocalPosition.Y);
    }

    private float MiddleOf(int digits) =>
        (numSprites[^digits].Transform.LocalPosition.X + numSprites[^1].Transform.LocalPosition.X)
        / 2;
}
