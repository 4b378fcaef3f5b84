using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Achievements;

/// <summary>
/// Carries news from play to those who react to it, once a frame and in order. It outlives every scene, so that the
/// result scene hears of what happened in the song.
/// </summary>
public sealed class GameActivityCenter : Singleton<GameActivityCenter>
{
    private readonly List<IGameActivity> activities = [];

    /// <summary>Replaced when somebody leaves, so that whoever walks it still meets everybody.</summary>
    private List<IGameActivityHandler> handlers = [];

    public void PushActivity(IGameActivity activity)
    {
        if (!activities.Exists(queued => queued.Id == activity.Id))
            activities.Add(activity);
    }

    public void Register(IGameActivityHandler handler)
    {
        if (!handlers.Exists(known => known.Id == handler.Id))
            handlers.Add(handler);
    }

    public void Unregister(IGameActivityHandler handler) =>
        handlers = handlers.FindAll(known => known.Id != handler.Id);

    protected override void OnFrame()
    {
        if (activities.Count > 0 && handlers.Count > 0)
            DeliverAll();
    }

    /// <summary>Apart from the frame's handler, which would allocate for the lambda even with no news.</summary>
    private void DeliverAll()
    {
        var done = activities.ToArray().Where(Deliver).Select(one => one.Id).ToHashSet();
        activities.RemoveAll(one => done.Contains(one.Id));
    }

    /// <summary>Whether the news need not wait any longer.</summary>
    private bool Deliver(IGameActivity activity)
    {
        var interested = handlers.FindAll(one => ActivityHandlesAttribute.Accepts(one, activity));
        foreach (var handler in interested)
            Guard.Run(handler.Handle, activity);
        return interested.Count > 0 || activity.DropWhenUnhandled;
    }
}
