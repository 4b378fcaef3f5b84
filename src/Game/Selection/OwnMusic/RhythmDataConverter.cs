using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Lets a player sing to music of his own, on the stage and with the notes of one of ours.</summary>
public sealed class RhythmDataConverter : Component
{
    private const float Sensitivity = 5;

    public RhythmAnalyser analyzer = new();

    /// <summary>Where the player chooses a singer before the song.</summary>
    public CharacterSelect? characterSelect;

    /// <summary>None until it is read.</summary>
    public AudioClip? Music { get; private set; }

    /// <param name="file">With the music.</param>
    /// <param name="onFail">It is none that the game can play.</param>
    public IEnumerator Take(string file, Action onFail)
    {
        AlphaLoading.Instance.StartLoading();
        AudioClip? clip = null;
        yield return LoadClip(file, found => clip = found);
        if (clip != null)
            yield return AnalyseClip(clip);
        else
        {
            AlphaLoading.Instance.EndLoading();
            onFail();
        }
    }

    /// <param name="address">On the web, or a file on this computer.</param>
    /// <param name="onComplete">Gets none if it could not be read.</param>
    public IEnumerator LoadClip(string address, Action<AudioClip?> onComplete)
    {
        if (File.Exists(address))
        {
            var reading = AudioClip.LoadAsync(address);
            yield return Wait.Until(() => reading.IsCompleted);
            onComplete(reading.Result);
        }
        else
            yield return Download(address, onComplete);
    }

    private IEnumerator Download(string address, Action<AudioClip?> onComplete)
    {
        var file = Path.GetTempFileName();
        try
        {
            var transfer = World.Web.Fetch(address, file);
            yield return transfer;
            if (transfer.Failure != null)
            {
                Log.Info("File load error.\n" + transfer.Failure);
                onComplete(null);
                yield break;
            }
            var reading = AudioClip.LoadAsync(file);
            yield return Wait.Until(() => reading.IsCompleted);
            onComplete(reading.Result);
        }
        finally
        {
            File.Delete(file);
        }
    }

    /// <summary>Keeps the clip for the song, and lets the player choose who sings.</summary>
    public IEnumerator AnalyseClip(AudioClip clip)
    {
        AlphaLoading.Instance.StartLoading();
        analyzer.Analyse(clip, Sensitivity);
        yield return Wait.Until(IsAnalysisDone);
        Log.Info($"Onset count {analyzer.Onsets.Count}");
        Music = clip;
        AudioManager2.Instance.PlaySFX("confirmMenu");
        characterSelect?.Open(ContinueAfterAd);
        AlphaLoading.Instance.EndLoading();
        SceneLoading.Instance.EndLoading();
        AnalyticsService.Instance.SendDesignEvent("DataConvert:end-load-data");
    }

    public bool IsAnalysisDone() => analyzer.IsDone;

    public void ContinueAfterAd() => RewardedAd.Ask(OnAdWatched);

    private void OnAdWatched()
    {
        StartRoutine(StartGameRoutine(GameMode.FreePlay, isTryWeek: false));
        AnalyticsService.Instance.SendDesignEvent("DataConvert:start-game");
    }

    private IEnumerator StartGameRoutine(GameMode mode, bool isTryWeek)
    {
        AudioManager2.Instance.PlaySFX("confirmMenu");
        SceneLoading.Instance.StartLoading();
        yield return Wait.Seconds(1);
        PresentPlay.ins!.Begin(new(mode, ChooseMap()) { OwnMusic = Music, IsTryWeek = isTryWeek });
        GameEntrance.GoOn(this);
    }

    /// <summary>The player's chosen stage, else any; that one then stays.</summary>
    private string ChooseMap()
    {
        var stages = SkinKinds.Stages;
        if (stages.InUse == stages.DefaultId)
            stages.InUse = LevelController.ins!.Songs.PickAny().id;
        return stages.InUse;
    }
}

/// <summary>For players of some experience: how many seconds lie between two changes of the lane, by the number of lanes.</summary>
public sealed class DNBChangeLaneConfig
{
    public int exp_from;

    /// <summary>Not included.</summary>
    public int exp_to;
    public float time_change_4_lane;
    public float time_change_3_lane;
    public float time_change_2_lane;
    public float time_change_1_lane;
}
