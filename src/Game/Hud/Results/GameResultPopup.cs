/*
 * Presents the outcome held in DataTransaction.Instance on the popup's first frame. OnFirstFrame
 * sets up buttons and boards, then either celebrates at once or lets the clear percentage count up
 * first and celebrates when the count ends. Celebrate chooses the win or lose group, the mark and
 * the music. Last, Level and Scene are looked up anew at each use; Level is taken to exist, while
 * Scene may be null.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Tells how a song went, and offers the ways on. All that the song earned is stored already. What a scene does not bring is
/// passed over.
/// </summary>
public partial class GameResultPopup : Component
{
    private const float NormalAccuracy = 50;
    private const float PerfectAccuracy = 90;

    /// <summary>How much of the song was cleared, for a moment.</summary>
    public NumberRunning? accuracyNumberRunning;
    public GameObject? groupWin;
    public GameObject? groupLose;

    /// <summary>One of these, by how good it was.</summary>
    public GameObject? groupPerfect;

    /// <inheritdoc cref="groupPerfect"/>
    public GameObject? groupExcellent;

    /// <inheritdoc cref="groupPerfect"/>
    public GameObject? groupGreat;

    /// <inheritdoc cref="groupPerfect"/>
    public GameObject? groupGood;

    /// <inheritdoc cref="groupPerfect"/>
    public GameObject? groupPoor;
    public AudioClip? bgmPerfect;
    public AudioClip? bgmNormal;
    public AudioClip? bgmPoor;

    private static DataTransaction Last => DataTransaction.Instance;
    private static LevelController Level => LevelController.ins!;
    private static GameResultSceneController? Scene => GameResultSceneController.ins;

    protected override void OnFirstFrame()
    {
        // Has to come first: the buttons, boards and celebration below work from this data, so
        // default data is filled in before they read it.
        if (Last.IsDefault())
            Last.InitDataForTestCase();
        AppOpenAdsManager.Instance.lastTimeShowAppOpenAd = Clock.RealTime;
        ShowButtons();
        ShowBoards();
        if (accuracyNumberRunning == null)
            Celebrate();
        else
            CountClearPercent(accuracyNumberRunning);
    }

    private void CountClearPercent(NumberRunning counter)
    {
        counter.setPrefix($"<size=45%>{"COMPLETE".Translated()}</size>\n");
        // Runs from 0 to the clear percentage over the counter's own timeRun. The groups, mark and
        // music wait for the callback.
        counter.startRun(0, Last.ClearPercent(), counter.timeRun, () => EndCount(counter));
    }

    private void EndCount(NumberRunning counter)
    {
        Celebrate();
        AudioManager2.Instance.PlaySFX("confirmMenu");
        // The counter is switched off only when its punch has completed, so it stays visible as
        // the celebration begins.
        counter
            .Transform.PunchScale(new(1.1f), 0.5f)
            .OnComplete(() => counter.GameObject.SetActive(false));
    }

    private void Celebrate()
    {
        bool isWin = Last.IsWin();
        (isWin ? groupWin : groupLose)?.SetActive(true);
        // A loss shows no mark, whatever its rating.
        if (isWin)
            ChooseMark()?.SetActive(true);
        if (ChooseMusic(isWin) is { } music)
            AudioManager2.Instance.PlayBGMusic(music);
    }

    /// <summary>
    /// Both perfect ratings share one mark, and a rating not listed falls to groupPoor.
    /// </summary>
    private GameObject? ChooseMark() =>
        Last.ratingLevel switch
        {
            Rating.Good => groupGood,
            Rating.Great => groupGreat,
            Rating.Excellent => groupExcellent,
            Rating.Perfect or Rating.PerfectGold => groupPerfect,
            _ => groupPoor,
        };

    /// <summary>
    /// A loss, or a win without a recorder, counts as 0 and gets bgmPoor. The bounds are inclusive:
    /// a win at 90 gets bgmPerfect, at 50 bgmNormal, at 49 bgmPoor.
    /// </summary>
    private AudioClip? ChooseMusic(bool isWin) =>
        (isWin ? Last.matchRecorder?.accuracy ?? 0 : 0) switch
        {
            >= PerfectAccuracy => bgmPerfect,
            >= NormalAccuracy => bgmNormal,
            _ => bgmPoor,
        };
}
