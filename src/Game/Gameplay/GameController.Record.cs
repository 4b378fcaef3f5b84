namespace Lanternfall.Game.Gameplay;

/// <summary>What is told to achievements and rankings.</summary>
public partial class GameController
{
    public virtual void PushFinishedGameActivity() { }

    public virtual void PushLostGameActivity() { }
}
