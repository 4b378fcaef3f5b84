/*
 * Ties a goal to one song and its play conditions, and keeps for each challenge whether it was got
 * over. Evaluate judges a finished song by the inherited filters; those that read a play record
 * also give the live check and the texts. Results are stored under the challenge id together with
 * this goal's id, so one goal can stand differently in two challenges.
 */
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>A song to be played under conditions. What became of it is kept for each challenge that asks for it.</summary>
public sealed class ChallengeAchievement : BaseAchievement
{
    public SongFilter songFilter = new();
    public GameDifficulty difficultMode = GameDifficulty.normal;
    public GameMode[] gameModes = [];

    public override bool Show => true;
    public GameDifficulty DifficultMode => difficultMode;
    /// <summary>
    /// An empty list falls back to free play, so callers get at least one mode.
    /// </summary>
    public GameMode[] GameModes => gameModes.Length > 0 ? gameModes : [GameMode.FreePlay];

    /// <summary>Empty if the catalogue does not have the song.</summary>
    public string SongId => songFilter.TargetSong?.id ?? "";

    public string Description => string.Join("\n", filters.Select(filter => filter.Description));

    /// <summary>
    /// The song filter is a field of its own, not an entry of filters, so it must be appended here.
    /// </summary>
    public override IEnumerable<IKeywordFilter> KeyworkFilters =>
        base.KeyworkFilters.Append(songFilter);

    public IEnumerable<IPlayRecordFilter> RecordFilters => filters.OfType<IPlayRecordFilter>();

    private static Profile.IChallengeStorage Storage =>
        LocalStoreHub.Instance.GetChallengeStorage();

    /// <summary>Stores nothing: whoever asks knows for which challenge.</summary>
    public override bool Evaluate(IGameActivity? activity) =>
        activity != null && Concerns(activity) && AllHold(activity);

    /// <summary>
    /// One broken filter is enough; without record filters the answer is false.
    /// </summary>
    public bool IsBroken(GamePlayRecord record) =>
        RecordFilters.Any(filter => filter.IsBroken(record));

    public string LiveText(GamePlayRecord record) =>
        string.Join("\n", RecordFilters.Select(filter => filter.LiveText(record)));

    public string ResultText(SongPlayContext? context) =>
        string.Join("\n", RecordFilters.Select(filter => "- " + filter.ResultText(context)));

    public bool IsGotOver(string challengeId) => Storage.IsGotOver(challengeId, id);

    public bool IsGotOverByAds(string challengeId) => Storage.IsGotOverByAds(challengeId, id);

    /// <summary>By playing.</summary>
    public void SetGotOver(string challengeId)
    {
        Storage.SetGotOver(challengeId, id);
        // Playing replaces an earlier pass by ads, so that mark has to go.
        Storage.ClearGotOverByAds(challengeId, id);
    }

    public void SetGotOverByAds(string challengeId)
    {
        // Both marks are set, so IsGotOver also holds for a goal passed by ads.
        Storage.SetGotOver(challengeId, id);
        Storage.SetGotOverByAds(challengeId, id);
    }

    protected override bool Concerns(IGameActivity activity) => activity is FinishedSongActivity;
}
