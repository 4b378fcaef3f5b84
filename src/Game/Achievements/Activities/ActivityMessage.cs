namespace Lanternfall.Game.Achievements;

/// <summary>Base of all news. Each piece has an id of its own, whatever it tells.</summary>
public abstract class ActivityMessage : IGameActivity
{
    public string Id { get; } = Guid.NewGuid().ToString();

    public virtual bool DropWhenUnhandled => false;

    public abstract IActivityContext CreateContext();
}
