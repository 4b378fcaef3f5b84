namespace Lanternfall.Game.Achievements;

/// <summary>What a condition judges. It knows the kinds that concern it, and reads what they hold.</summary>
public interface IActivityContext;
