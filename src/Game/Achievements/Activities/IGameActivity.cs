namespace Lanternfall.Game.Achievements;

/// <summary>News of something that happened in play.</summary>
public interface IGameActivity
{
    string Id { get; }

    /// <summary>Whether it is forgotten when nobody wants it. Other news waits until somebody does.</summary>
    bool DropWhenUnhandled { get; }

    /// <summary>A new view of the news for those who judge it.</summary>
    IActivityContext CreateContext();
}
