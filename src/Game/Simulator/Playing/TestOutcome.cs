/*
 * Settles what a tried-out song brings: TestOutcome works out the coins, and VoiceTestOutcome also
 * stores the score under a key made from character and song.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Simulator;

/// <summary>Trying out a singer pays the same for every singer.</summary>
internal class TestOutcome(GameController game) : SongOutcome(game)
{
    public override int CoinsFor(SongResult result)
    {
        // Set before the early return, so a lost song resets it too.
        Last.xCoinTimes = 1;
        if (result != SongResult.WIN || PresentPlay.ins is not { } play)
            return 0;
        int coins = play.GetCoins(GameConfig.NUM_COIN_BONUS_EACH_SONG_CHARACTER_TEST);
        // The cast drops the fraction: a product of 22.5 pays 22.
        return (int)(GameConfig.REWARD_COIN_BOOST_RATIO * coins);
    }
}

/// <summary>Each voice has its own best score of a song.</summary>
internal sealed class VoiceTestOutcome(CharacterTestSimulatorGameController game)
    : TestOutcome(game)
{
    public override void Settle(SongResult result)
    {
        base.Settle(result);
        // The score is offered whatever the result was, and replaces the stored one only if it is
        // higher.
        LocalProgressStore.SetHighScoreIfHigher(
            GameMode.CharacterTest,
            CharacterTestSongUI.KeyOf(game.currentCharacter, game.songID),
            game.Score.Points
        );
    }
}
