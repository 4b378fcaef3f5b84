using Lanternfall.Game.Audio;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Duel;

internal sealed class DuelOutcome(TwoBrawlerGameController game) : SongOutcome(game)
{
    /// <summary>What others are told of a song is about one player.</summary>
    public override void Settle(SongResult result) { }

    public override void GoOnFromWin()
    {
        AudioManager2.Instance.PlayBGMusicTemp(game.mapData?.musicInst);
        var duel = game.duelGamePlay!;
        duel.CalculateResult();
        // Goals for songs without a miss are not for songs in which nobody was counted.
        game.Score.Take(duel.FirstPlayer.Tally + duel.SecondPlayer.Tally);
        // Notes that only went by are no song that anybody has finished.
        if (HasSung(duel.FirstPlayer) || HasSung(duel.SecondPlayer))
            RecordFinished();
        Last.twoBrawlerGamePlay = duel;
        GoToResult(SongResult.WIN);
    }

    private static bool HasSung(IDuelPlayer player) =>
        player.Tally.Hit > 0 && 2 * player.Tally.Hit >= player.TotalBoxes;

    public override void GoToResult(SongResult result) =>
        game.LoadScene(SceneController.SCENE_TWO_BRAWLER_GAME_RESULT);
}
