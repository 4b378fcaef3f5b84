using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Writes a number with pictures of its digits. One that is too long for it shows as all nines.</summary>
public sealed class NumberSprite : Component, IClipTarget
{
    private static readonly ClipCalls<NumberSprite> Calls = new ClipCalls<NumberSprite>().OnInteger(
        nameof(SetNumber),
        static (one, number) => one.SetNumber(number)
    );

    /// <summary>From 0 to 9.</summary>
    public Sprite?[] numberSprites = [];

    /// <summary>From left to right.</summary>
    public Image[] numberImages = [];

    ClipCalls IClipTarget.ClipCalls => Calls;

    /// <summary>Nothing is seen of 0 and of what lies below.</summary>
    public void SetNumber(int number)
    {
        if (numberImages.Length == 0)
            Log.Error("NumberSprite: numberImages is empty");
        else if (numberSprites.Length == 0)
            Log.Error("NumberSprite: numberSprites is empty");
        else
            Write(number > 0 ? number.ToString(CultureInfo.InvariantCulture) : "");
    }

    private void Write(string digits)
    {
        if (digits.Length > numberImages.Length)
            digits = new string('9', numberImages.Length);
        for (int i = 0; i < numberImages.Length; i++)
        {
            bool isSeen = i < digits.Length;
            numberImages[i].GameObject.SetActive(isSeen);
            if (isSeen)
                numberImages[i].Sprite = numberSprites.ElementAtOrDefault(digits[i] - '0');
        }
    }
}
