/*
 * Runs the end of a duel on the screen. Show picks one of the two replay buttons, cheers unless it
 * is a draw, and starts Reveal, which fills the label and cards and then switches the parts on in
 * turn. Both replay buttons end in Replay, one of them by way of a rewarded advert, and neither
 * does anything while the controller's isOnTheWay is set. The public fields must be filled before
 * Show is called.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Duel;

/// <summary>Says who has won a duel, and what both have sung, one thing after the other.</summary>
public sealed class TwoBrawlerGameResult : Component
{
    public TwoBrawlerGameResultController controller = null!;

    /// <summary>The winner.</summary>
    public Label gameResult = null!;
    public DuelCard firstPlayer = null!;
    public DuelCard secondPlayer = null!;

    /// <summary>Winner and buttons, between the cards.</summary>
    public GameObject middle = null!;
    public GameObject buttonContainer = null!;
    public GameObject btnReplay = null!;

    /// <summary>In its place for a song that is still locked.</summary>
    public GameObject btnUnlockAndReplay = null!;

    /// <summary>Between two things that appear.</summary>
    public float animTime = 0.5f;

    private static PresentPlay Play => PresentPlay.ins!;

    public void Show(IDuelGamePlay gamePlay)
    {
        DebugLog.Log("FIRST PLAYER RESULT: " + gamePlay.FirstPlayer);
        DebugLog.Log("SECOND PLAYER RESULT: " + gamePlay.SecondPlayer);
        // Without a song this is false, so the advert button is the one that shows.
        bool isOpen =
            Play.Song is { } song && LocalProgressStore.IsSongUnlocked(GameMode.TwoBrawler, song);
        btnReplay.SetActive(isOpen);
        btnUnlockAndReplay.SetActive(!isOpen);
        if (gamePlay.Result != DuelResult.Draw)
            AudioManager2.Instance.PlayCheers();
        StartRoutine(Reveal(gamePlay));
    }

    public void OnClickBtnReplay()
    {
        if (!controller.isOnTheWay)
            StartRoutine(Replay());
    }

    /// <summary>The song is played after every advert, also when more of them are needed to open it for good.</summary>
    public void OnClickBtnUnlockAndReplay()
    {
        // The song is taken before the advert starts, so the advert counts for the song that was
        // there at the press.
        if (controller.isOnTheWay || Play.Song is not { } song)
            return;
        RewardedAd.Ask(() =>
        {
            SongPurchase.CountAdvert(GameMode.TwoBrawler, song);
            StartRoutine(Replay());
        });
    }

    private IEnumerator Replay()
    {
        // The buttons go first, so that they cannot be pressed again during the wait below.
        buttonContainer.SetActive(false);
        controller.StartLoadNextLevel();
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        controller.ReplayLevel();
    }

    private IEnumerator Reveal(IDuelGamePlay duel)
    {
        gameResult.Say(() => TellWinner(duel));
        firstPlayer.Show(duel.FirstPlayer, EndFor(duel, DuelResult.FirstPlayerWin));
        secondPlayer.Show(duel.SecondPlayer, EndFor(duel, DuelResult.SecondPlayerWin));
        bool isFirstLower = Play.Start.IsFirstLower;
        // A taller lower card pushes the middle up by half the difference, a taller upper one
        // pushes it down. With the first player lower, heights of 300 and 240 give 30; with him
        // above, -30.
        float rise = firstPlayer.Height - secondPlayer.Height;
        middle.At(Anchor.Middle, 0, (isFirstLower ? rise : -rise) / 2);
        var steps = new[]
        {
            gameResult.GameObject,
            firstPlayer.container,
            secondPlayer.container,
            buttonContainer,
        };
        // The wait follows each step, so the winner comes at once. With animTime at 0.5 the cards
        // follow after 0.5 and 1 second, and the buttons after 1.5.
        foreach (var one in steps)
        {
            one.SetActive(true);
            AudioManager2.Instance.PlaySFX("clickText");
            yield return Wait.Seconds(animTime);
        }
    }

    private static string TellWinner(IDuelGamePlay duel) =>
        duel.Result switch
        {
            DuelResult.FirstPlayerWin => $"{"WIN".Translated()}: {duel.FirstPlayer.ShortName}",
            DuelResult.SecondPlayerWin => $"{"WIN".Translated()}: {duel.SecondPlayer.ShortName}",
            _ => "DRAW".Translated(),
        };

    /// <summary>
    /// Sees the end from one side: victory is the result that this player needs. After
    /// FirstPlayerWin the first card gets Win and the second Loss.
    /// </summary>
    private static Outcome EndFor(IDuelGamePlay duel, DuelResult victory) =>
        duel.Result == DuelResult.Draw ? Outcome.Draw
        : duel.Result == victory ? Outcome.Win
        : Outcome.Loss;
}
