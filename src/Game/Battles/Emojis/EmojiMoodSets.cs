/*
 * Splits the player's share of the health into four moods of the foe, each with its own names to
 * pick from, and adds a silent set for the rest. The base class asks IsFelt only at the drawn
 * length of run, and rolls its chance after that.
 */
namespace Lanternfall.Game.Battles;

public sealed class FoeDominatingMoodSet(Random random)
    : EmojiMoodSet(random, "happy", "laughing", "love", "clown")
{
    protected override bool IsFelt(float healthRate) => healthRate <= 0.25f;
}

public sealed class FoeLeadingMoodSet(Random random)
    : EmojiMoodSet(random, "happy", "cool", "eyeglass", "love", "clown")
{
    /// <summary>
    /// Exactly 0.25 belongs to the dominating mood, and an even 0.5 to none of the four.
    /// </summary>
    protected override bool IsFelt(float healthRate) => healthRate is > 0.25f and < 0.5f;
}

public sealed class FoeTrailingMoodSet(Random random)
    : EmojiMoodSet(random, "confused", "surprise", "depression", "crying")
{
    protected override bool IsFelt(float healthRate) => healthRate is > 0.5f and < 0.75f;
}

public sealed class FoeLosingMoodSet(Random random)
    : EmojiMoodSet(random, "angry", "crying", "dislike", "confused")
{
    protected override bool IsFelt(float healthRate) => healthRate >= 0.75f;
}

/// <summary>When nothing else comes to mind.</summary>
public sealed class SilentMoodSet(Random random) : EmojiMoodSet(random)
{
    /// <summary>
    /// Matches everything, so a search that takes the first match must try this set last.
    /// </summary>
    public override bool Matches(EmojiContext context) => true;

    /// <summary>
    /// The base version would fail here, as it draws from a list that is empty without names.
    /// </summary>
    public override EmojiReaction Pick() => new NoEmojiReaction();

    protected override bool IsFelt(float healthRate) => true;
}
