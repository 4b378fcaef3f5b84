namespace Lanternfall.Game.Battles;

/// <summary>
/// What a foe may call while the battle stands in a certain way. It comes to mind in the middle of the player's runs of
/// notes, at a length of run that is drawn once a battle, and not every time.
/// </summary>
public abstract class EmojiMoodSet(Random random, params string[] names)
{
    private readonly List<EmojiReaction> emojis =
    [
        .. names.Select(name => new EmojiReaction(name)),
    ];
    private readonly int triggerRun = random.Next(3, 8);

    public virtual bool Matches(EmojiContext context) =>
        context.playerBoxRun == triggerRun && IsFelt(context.healthRate) && RollChance();

    /// <summary>Between a quarter and half of all times.</summary>
    public virtual bool RollChance()
    {
        int threshold = random.Next(250, 500);
        return random.Next(1000) < threshold;
    }

    public virtual EmojiReaction Pick() => emojis[random.Next(emojis.Count)];

    /// <param name="healthRate">The player's share: the less, the better for the foe.</param>
    protected abstract bool IsFelt(float healthRate);
}
