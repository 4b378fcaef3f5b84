using Lanternfall.Art.Pictures;

namespace Lanternfall.Art.Skins;

/// <summary>What is said about a touch, and the digits of the combo.</summary>
public abstract class WordSet : SkinSet
{
    private const float WordSize = 60;
    private const float DigitSize = 74;

    private static readonly string[] Judgements = ["Perfect", "Good", "Cool", "Bad", "Miss"];

    /// <summary>The colours of the judgements are the same in every set: they are read before the word is.</summary>
    private static readonly Tone[] Tones =
    [
        new("#FFF6CF", "#FFB23E", "#8A2A3F"),
        new("#E4FFEA", "#5FD893", "#12575C"),
        new("#E2F6FF", "#5CBCF5", "#1F3F96"),
        new("#FFE3EA", "#FF7F9D", "#7A1F4F"),
        new("#E9E1FA", "#A898D2", "#3A2A80"),
    ];

    protected sealed override string Kind => "words";

    protected virtual SKTypeface Face => Fonts.Title;

    protected sealed override void Fill(Album album)
    {
        foreach (var (rank, word) in Judgements.Index())
            album.Add(word.ToLowerInvariant(), canvas => Draw(canvas, word, WordSize, Tones[rank]));
        AddDigits(album);
    }

    /// <summary>Digits in one piece: those of the sheet end where the next one begins.</summary>
    public void DrawNumber(SKCanvas canvas, string number) =>
        Draw(canvas, number, DigitSize, Tones[0]);

    /// <param name="letters">Around 0, 0.</param>
    /// <param name="size">Their height; a word may be 250 wide, with all that is about it.</param>
    protected abstract void Draw(SKCanvas canvas, SKPath letters, float size, Tone tone);

    private void Draw(SKCanvas canvas, string text, float size, Tone tone)
    {
        using var letters = Words.Outline(text, 0, 0, size, Face, .5f);
        Draw(canvas, letters, size, tone);
    }

    /// <summary>All equally wide, so that numbers stand still while they count.</summary>
    private void AddDigits(Album album)
    {
        const string digits = "0123456789";
        float half = digits.Max(digit => Words.Width($"{digit}", DigitSize, Face)) / 2 + 9;
        var frame = new SKRect(-half, -DigitSize * .62f, half, DigitSize * .68f);
        foreach (char digit in digits + "×")
            album.Add(
                $"combo-{(digit == '×' ? 'x' : digit)}",
                frame,
                canvas => Draw(canvas, $"{digit}", DigitSize, Tones[0])
            );
    }
}
