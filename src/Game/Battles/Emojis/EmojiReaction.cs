namespace Lanternfall.Game.Battles;

/// <summary>What a foe calls across the stage.</summary>
public record EmojiReaction(string emojiName);

/// <summary>The foe keeps its thoughts to itself.</summary>
public sealed record NoEmojiReaction() : EmojiReaction("");
