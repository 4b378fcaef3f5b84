using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Gameplay;

/// <summary>After something else has had the player's attention, the song goes on a little earlier.</summary>
internal sealed class Interruptions(GameController game)
{
    /// <summary>The player has other speakers now, and time to put them on.</summary>
    public void ChangeSpeakers()
    {
        if (!game.NoteClock.IsRunning || !game.Flow.Pause())
            return;
        game.Countdown.Stop();
        game.musicController?.PauseMusic();
        var translator = TextTranslator.Instance;
        CommonPopup.ins.Show(
            "",
            translator.GetCurrentLanguageTextByContentDefault(
                "You have just changed audio device output, please wait a moment to continue"
            ),
            translator.GetCurrentLanguageTextByContentDefault("OK"),
            GoOnWithOtherSpeakers,
            close: false
        );
    }

    /// <summary>A pause is over in which the player has earned something.</summary>
    public void GoOnWithReward()
    {
        game.canTouchedNote = true;
        LuckyItemManager.ins?.GenerateLuckyItem(LuckyItemType.LuckyStarItemBoost);
        if (game.Turned.Follow(GameState.PAUSE))
            return;
        if (game.Flow.Resume())
            game.Jumps.GoBack();
        else
            game.StageMotion.GoOn();
    }

    private void GoOnWithOtherSpeakers()
    {
        CommonPopup.ins.Hide();
        if (!game.Turned.Follow(GameState.PAUSE) && game.Flow.Resume())
            game.Jumps.GoBack();
    }
}
