namespace Lanternfall.Game.Gameplay;

/// <summary>From the last health to a revival or the result.</summary>
public partial class GameController
{
    /// <summary>Health is used up.</summary>
    public virtual void PreGameOver() { }

    public virtual void PlayLoseSequence() { }

    public virtual IEnumerator PlayLoseAnimations()
    {
        yield break;
    }

    public virtual void ShowGameOver() { }

    public void CheckAndShowRevivalPopup() { }

    public virtual void Revival(bool halfHealth) { }

    /// <summary>No revival: the song is lost.</summary>
    public virtual void gameOver() { }
}
