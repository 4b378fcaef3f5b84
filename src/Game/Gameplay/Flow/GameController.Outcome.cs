namespace Lanternfall.Game.Gameplay;

/// <summary>What others ask of a song that is over.</summary>
public partial class GameController
{
    internal SongOutcome Outcome => field ??= MakeOutcome();
    internal RankingPoints RankingPoints => field ??= new(this);
    internal LastWords LastWords => field ??= new(this);

    public virtual void ShowGameOver() => Loss.ShowScreen();

    private protected virtual SongOutcome MakeOutcome() => new(this);
}
