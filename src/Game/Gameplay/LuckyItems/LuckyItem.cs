using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Waits to be taken, and then helps for a while. Afterwards the same object can come again.</summary>
public abstract class LuckyItem : Component
{
    /// <summary>How far from it a press takes it, in units.</summary>
    public float offsetTouchX = 2;

    /// <inheritdoc cref="offsetTouchX"/>
    public float offsetTouchY = 2;

    protected LuckyItemInfo info = new();
    private bool isActivated;
    private double activateTime;

    /// <summary>It waits to be taken.</summary>
    public bool IsStarted { get; protected set; }
    public float ScoreBoostRate => info.scoreBoostRate;
    public bool IsNotLoseHpWhenTouchWrong => info.isNotLoseHpWhenTouchWrong;
    public bool IsNoteLoseHpWhenMissNote => info.isNotLoseHPWhenMissNote;

    public bool IsTouched(Vector2 point)
    {
        var distance = Vector2.Abs(point - Transform.Position);
        return distance.X <= offsetTouchX && distance.Y <= offsetTouchY;
    }

    public virtual void Init(LuckyItemInfo info)
    {
        this.info = info;
        IsStarted = true;
        isActivated = false;
    }

    [Promised]
    public virtual bool CanActivate() => true;

    /// <summary>The player has taken it.</summary>
    public void OnActivate()
    {
        if (isActivated)
            return;
        IsStarted = false;
        isActivated = true;
        activateTime = Clock.RealTime;
        ShowTaken();
    }

    /// <summary>It helps.</summary>
    public virtual bool IsActivating() =>
        isActivated && activateTime + info.timeActivating > Clock.RealTime;

    /// <summary>It goes without having been taken.</summary>
    public virtual void End()
    {
        IsStarted = false;
        GameObject.SetActive(false);
    }

    protected abstract void ShowTaken();

    protected virtual void OnFinishActivating()
    {
        World.Tweens.Kill(GameObject);
        GameObject.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (!isActivated || IsActivating())
            return;
        isActivated = false;
        OnFinishActivating();
    }
}
