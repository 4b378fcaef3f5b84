using Lanternfall.Game.Hud;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Duel;

/// <summary>Leads the scene after a duel. The song itself has told of its end already.</summary>
public sealed class TwoBrawlerGameResultController : GameResultSceneController
{
    public TwoBrawlerGameResult twoBrawlerGameResult = null!;

    protected override void ShowResult()
    {
        if (DataTransaction.Instance.twoBrawlerGamePlay is { } duel)
            twoBrawlerGameResult.Show(duel);
        else
            OnBtnHomeClick();
    }

    protected override void TellOfSong() { }
}
