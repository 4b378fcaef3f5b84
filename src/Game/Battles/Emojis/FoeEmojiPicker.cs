namespace Lanternfall.Game.Battles;

/// <summary>The moods of a foe that nobody sits behind. It never calls twice within a few notes.</summary>
public sealed class FoeEmojiPicker(Random random)
{
    private readonly EmojiMoodSet[] moodSets =
    [
        new FoeDominatingMoodSet(random),
        new FoeLeadingMoodSet(random),
        new FoeTrailingMoodSet(random),
        new FoeLosingMoodSet(random),
        new SilentMoodSet(random),
    ];

    /// <summary>In notes.</summary>
    private int cooldown;

    public EmojiReaction PickEmoji(EmojiContext context)
    {
        var reaction = moodSets.First(mood => mood.Matches(context)).Pick();
        cooldown--;
        if (cooldown >= 1)
            return new NoEmojiReaction();
        if (reaction is not NoEmojiReaction)
            cooldown = random.Next(5, 10);
        return reaction;
    }
}
