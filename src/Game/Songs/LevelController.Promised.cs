/*
 * Answers calls on the controller by passing them to the objects that hold the state: Catalogue
 * for song data, Songs for the list, Story for opened and cleared weeks, Play for the present song
 * and its start, and others for scores, scenes and the stage. No field is declared here, so a
 * getter asks its target anew on each read and a setter writes straight through. The static
 * members find the controller through ins; those about the story need one to exist, while the
 * jumps do nothing without it. The few members with logic of their own combine two targets, pick a
 * first entry or supply a fallback.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Content;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Songs;

/// <summary>
/// Names by which others know songs, the story and what is being played. Nothing here calls them: whoever writes something new
/// asks the class that each of them leads to.
/// </summary>
[Promised]
public partial class LevelController
{
    // csharpier-ignore-start
    public SongData? songData { get => Catalogue.Main; set => Catalogue.Main = value; }
    /// <summary>
    /// These setters make the assignment and nothing more. PrepareListSong(SongData), by contrast,
    /// sets the main catalogue and then prepares the list, links the weeks and opens the first
    /// week.
    /// </summary>
    public SongData? songDataAds { get => Catalogue.Adverts; set => Catalogue.Adverts = value; }
    public SongData? songDataCharacterTest { get => Catalogue.CharacterTest; set => Catalogue.CharacterTest = value; }
    public SongData? eventSongData { get => Catalogue.Event; set => Catalogue.Event = value; }
    public List<Song> listSongAll => Catalogue.Songs;
    public List<WeekInfo> weeksInfo => Catalogue.Weeks;
    public List<WeekRelationship> listWeekRelationships => Catalogue.WeekLinks;
    public void ClearAllCachedSongAssets() => Catalogue.DeleteDownloads();
    public void UpdateSongDataAds(SongData catalogue) => Catalogue.TakeAdverts(catalogue);
    /// <summary>
    /// Whoever calls the steps one by one should keep the order of ListSongs: prepare the list,
    /// link the weeks, then open the first week.
    /// </summary>
    public void BuildWeekRelationships() => Catalogue.LinkWeeks();
    public string GetWeekIdByWeek(int week) => Catalogue.GetWeekId(week);
    public int GetWeekByWeekId(string weekId) => Catalogue.GetWeek(weekId);
    public int CompareWeekIds(string a, string b) => Catalogue.CompareWeeks(a, b);
    /// <summary>
    /// The number is a week, not an index or an id. GetSong with a string looks up an id instead,
    /// and may return null.
    /// </summary>
    public Song GetSong(int week) => Catalogue.PickSong(week);
    public Song GetRandomSong(int lowestWeek, int highestWeek) => Catalogue.PickSong(lowestWeek, highestWeek);

    /// <summary>
    /// Only this assembly may replace the list. An index kept from before, such as currentSongId,
    /// may name another song afterwards.
    /// </summary>
    public List<Song> listSong { get => Songs.Listed; internal set => Songs.Listed = value; }
    public DateTime NewSongCreatedDate => Songs.NewSince;
    public bool needUpdateListSong => Songs.IsOutdated;
    /// <summary>Which of the banners behind the last week of our own the current week is; 0 is that week.</summary>
    public int GetWeekBannerIndex() => Play.Week - Songs.LastWeek;
    /// <summary>
    /// Without an argument only the list is prepared. The overload that takes a catalogue also
    /// links the weeks and opens the first one.
    /// </summary>
    public void PrepareListSong() => Songs.Prepare();
    public void UpdateListSong() => Songs.Update();
    public bool CanUpdateListSongInScene(string sceneName) => Songs.IsOutdatedIn(sceneName);
    public void ChangeListSongWeek(string text) => Songs.Replace(text);
    public bool IsSongInMode(Song song) => Songs.Takes(song);
    /// <summary>
    /// The exact opposite of IsSongInMode: both ask Takes, so a new rule for a mode put there
    /// reaches both.
    /// </summary>
    public bool IsSongSkippedInMode(Song song) => !Songs.Takes(song);
    /// <summary>
    /// Returns null for an id it can't find, where GetSongById throws. Use this one when the song
    /// may be absent.
    /// </summary>
    public Song? GetSong(string id) => Songs.Find(id);
    /// <exception cref="InvalidOperationException">There is none with that id, or more than one.</exception>
    public Song GetSongById(string id) => Songs.Listed.Single(song => song.id == id);
    public int GetCurrentSongIndex(string id) => Songs.IndexOfPart(id);
    public Song GetSongByIndex(int index) => Songs.At(index);
    public Song? GetSongByIndex(int week, int index) => Songs.At(week, index);
    public string? GetSongIdByIndex(int week, int index) => Songs.IdAt(week, index);
    public int GetIndexOfSongId(int week, string id) => Songs.IndexInWeek(week, id);
    public Song SetRandomSong() => Songs.PickAny();
    public string RandomInBuildMap() => Songs.PickStage();
    public List<Song> GetListSongRecommend(Song current) => Songs.Recommend(current);
    public List<Song> GetWeekSong(int week) => Songs.OfWeek(week);
    public List<Song> GetWeekSong(string weekId) => Songs.OfWeek(weekId);
    public List<Song> GetWeekSong(int week, GameMode mode) => Songs.OfWeek(week, mode);
    /// <summary>
    /// Built from the listed songs, whereas weeksInfo hands out the weeks of the catalogue; the two
    /// need not agree.
    /// </summary>
    public List<WeekInfo> GetWeekInfos() => WeekInfo.Of(Songs.Listed);
    public List<int> GetWeekNumbers() => Songs.WeekNumbers;
    public string GetWeekName(int week) => Songs.GetSinger(week);
    public List<string> GetListWeekName() => Songs.GetSingers();
    /// <summary>
    /// GetWeekBannerIndex counts from this week: if it is 7 and the current week is 9, the banner
    /// index is 2. An earlier current week gives a number below 0.
    /// </summary>
    public int GetMaxWeekLocal() => Songs.LastWeek;
    public int GetMaxWeek() => Songs.LastWeekOrBanner;
    public bool IsWeekDownloaded(string weekId) => Songs.IsWeekDownloaded(weekId);
    /// <summary>
    /// A place is a position among the weeks, not a week's number. GetWeekByWeekIndex and
    /// GetSongsByWeekIndex take a place, so convert a week number here first.
    /// </summary>
    public int GetWeekIndexByWeek(int week) => Songs.GetWeekPlace(week);
    public int GetWeekByWeekIndex(int index) => Songs.GetWeekAtPlace(index);
    public List<Song> GetSongsByWeekIndex(int index) => Songs.OfWeekAtPlace(index);
    public List<Backend.UnlockWeek> LoadUnlockWeek(IEnumerable<Backend.UnlockWeek> records) => Songs.Complete(records);

    public bool IsWeekUnlocked(GameMode mode, int week) => Story.IsOpen(mode, week);
    /// <summary>New songs never lock a week.</summary>
    public bool IsWeekInLockPeriod(int week) => false;
    public int GetMaxWeekUnlocked(GameMode mode) => Story.FindLastOpen(mode);
    /// <summary>
    /// Here the week comes before the mode, while the neighbouring methods take the mode first.
    /// </summary>
    public void UnlockWeek(int week, GameMode mode) => Story.Open(week, mode);
    public void SetWeekUnlockStatus(GameMode mode, int week, int value) => Story.SetOpen(mode, week, value);
    public bool IsWeekCompleted(GameMode mode, int week) => Story.IsCleared(mode, week);
    public void SetWeekCompleteStatus(GameMode mode, int week, int value) => Story.SetCleared(mode, week, value);
    public void UnlockFirstWeek() => Story.OpenFirstWeek();
    /// <summary>
    /// Needs a living controller: the ! only quiets the compiler, so the call throws a
    /// NullReferenceException while ins is null. The same holds for the static story methods that
    /// follow.
    /// </summary>
    public static void UnlockToWeek(int week) => ins!.Story.OpenUpTo(week);
    public static int GetCurrentWeekUnlock() => ins!.Story.Reached;
    public static void SetCurrentWeekUnlock(int week) => ins!.Story.Reached = week;
    public static void CheckAndUnlockNextWeek(int week) => ins!.Story.LeaveBehind(week);
    public static List<int> GetNextWeeks(int week) => ins!.Story.GetNext(week);
    public static List<int> GetNextWeeksCanUnlock(int week) => ins!.Story.GetOpenedBy(week);
    /// <summary>
    /// ConvertAll makes a new list with one id per week, in the same order, so changing it leaves
    /// the list of numbers alone.
    /// </summary>
    public static List<string> GetNextWeeksId(int week) => GetNextWeeks(week).ConvertAll(ins!.Catalogue.GetWeekId);
    public static List<string> GetNextWeeksIdCanUnlock(int week) =>
        GetNextWeeksCanUnlock(week).ConvertAll(ins!.Catalogue.GetWeekId);
    /// <summary>
    /// An empty list gives 0, which looks the same as a week numbered 0. Ask GetNextWeeks where the
    /// difference matters.
    /// </summary>
    public static int GetNextWeek(int week) => GetNextWeeks(week).FirstOrDefault();
    public static int GetNextWeekCanUnlock(int week) => GetNextWeeksCanUnlock(week).FirstOrDefault();
    /// <summary>
    /// Falls back to an empty string, not null, when no week follows, so callers test for
    /// emptiness.
    /// </summary>
    public static string GetNextWeekId(int week) => GetNextWeeksId(week).FirstOrDefault("");
    public static string GetNextWeekIdCanUnlock(int week) => GetNextWeeksIdCanUnlock(week).FirstOrDefault("");

    /// <summary>How the present way to play names the song in what is stored.</summary>
    public string GetSongIdKey(string songId) =>
        Play.Mode == GameMode.FreePlayShottingGame ? GameStatic.MakeKeyForShottingGameMode(songId)
        : Play.Mode == GameMode.TilesHopFreePlay ? GameStatic.MakeKeyForTilesHopMode(songId)
        : songId;
    public GameMode gameMode => Play.Mode;
    /// <summary>
    /// Setting this writes the index alone; ChangeLevel goes through JumpTo instead.
    /// </summary>
    public int currentSongId { get => Play.Index; internal set => Play.Index = value; }
    public int currentWeek { get => Play.Week; set => Play.Week = value; }
    public string eventId { get => Play.EventId; internal set => Play.EventId = value; }
    public GameDifficulty gameDifficultMode => Play.Difficulty;
    public string gameDifficultyText => Play.Difficulty.GetEnding();
    public int numRevival => Play.Revivals;
    public double timeStartLoadGame => Play.AskedAt;
    public GameMode gameModeChallenge => Play.Start.Challenge;
    public bool isSwapCharacter => Play.IsSwapped;
    public bool isSelectPlayer1 => Play.Start.IsFirstLower;
    public int currentCharacterIndex => Play.Start.Singer;
    public bool isBotPlay => Play.Start.PlaysItself;
    public bool isCustomSong => Play.Start.IsCustomised;
    public int startTimeCustom => Play.Start.From;
    public int endTimeCustom => Play.Start.To;
    public AudioClip? customAudioClip => Play.Start.OwnMusic;
    /// <summary>
    /// Null both when the start has no tracks of its own and when those tracks have no music.
    /// </summary>
    public AudioClip? customInstAudioClip => Play.Start.OwnTracks?.Music;
    public AudioClip? customVoiceAudioClip => Play.Start.OwnTracks?.Voice;
    public CloudSong? selectedCloudSong => Play.Start.Shared;
    public bool IsTryWeek => Play.Start.IsTryWeek;
    /// <summary>There is one tap area for each lane.</summary>
    public bool isSelectTapArea1 => true;
    /// <summary>
    /// The casts check no range, so the caller must pass a number that TapMode defines.
    /// </summary>
    public int tapAreaControlMode { get => (int)SettingController.TapMode; set => SettingController.TapMode = (TapMode)value; }
    public bool IsStoryMode() => Play.IsStory;
    public bool IsEventMode() => Play.IsEvent;
    public bool IsPracticeMode() => Play.IsPractice;
    public bool IsPCMode() => Play.Traits.IsLandscape;
    public bool IsIgnnoreSubCharacterInMap => Play.Mode == GameMode.Food;
    /// <summary>
    /// Compares the whole id: one that merely begins with the prefix and goes on is not a default
    /// id.
    /// </summary>
    public bool IsDefaultEventID => Play.EventId is "" or GameStatic.PREFIX_NOTE_UP;
    public bool CanCustomMusicSong() => Play.TakesOtherMusic;
    public bool CanUnlockSong() => Play.OpensSongs;
    public bool CanShowListSongRecommend() => Play.Traits.Recommends;
    public bool CanShowRecommendAdjustLatencyAudioDialog() => Play.CanAskAboutLatency;
    /// <summary>
    /// Depends only on the mode passed in, so it works without a controller. A landscape mode gives
    /// false even when it has song options.
    /// </summary>
    public static bool GameModeHasSongOption(GameMode mode) =>
        GameModes.Of(mode) is { HasSongOptions: true, IsLandscape: false };
    /// <summary>
    /// Reads PlayedTraits, as IsIgnoreHealthChangeFromTool does, whereas IsPCMode and
    /// CanShowListSongRecommend read Traits. Keep the two apart when adding a question.
    /// </summary>
    public bool HasGhostTappingItem() => Play.PlayedTraits.HasGhostTaps;
    public bool HasLuckyStarBoostItem() => Play.HasLuckyStars;
    public bool IsIgnoreHealthChangeFromTool() => Play.PlayedTraits.HasOwnHealth;
    public Song? GetCurrentSong() => Play.Song;
    public Song? GetNextSong() => Play.NextSong;
    public Song? GetNextSongInCurrentWeek() => Play.NextSongOfWeek;
    public void SetGameMode(GameMode mode) => Play.SetMode(mode);
    public void ResetCustomSong() => Play.ForgetChoices();
    public void StartGame(SongStart start) => Play.Begin(start);
    public void StartGame(GameMode mode, string levelId, bool isTryWeek = false) => Play.Begin(mode, levelId, isTryWeek);
    /// <summary>
    /// Starts from a copy of the present choices and then overrides three of them. GoesOn is set
    /// last by hand because the run must continue whatever LikeThis chose; the present start itself
    /// is not altered by the with expression.
    /// </summary>
    public void ContinueGame(GameMode mode, string levelId, bool isTryWeek = false) =>
        Play.Begin(Play.LikeThis(levelId) with { Mode = mode, IsTryWeek = isTryWeek, GoesOn = true });
    public Song? NextSong() => Play.GoOn();
    public Song? PreviousSong() => Play.GoBack();
    public Song? ReplaySong() => Play.Repeat();
    /// <summary>Nothing needs to be done.</summary>
    public void EndSong() { }
    /// <summary>
    /// Without a controller this and the other jumps quietly do nothing, unlike the static story
    /// methods, which throw.
    /// </summary>
    public static void ChangeLevel(int index) => ins?.Play.JumpTo(index);
    /// <summary>
    /// From index 4 this asks for 5. No upper bound is checked here, so on the last song JumpTo
    /// receives an index past the end.
    /// </summary>
    public static void NextLevel() => ins?.Play.JumpTo(ins.Play.Index + 1);
    public static void ChangeLevelId(string levelId) => ins?.Play.JumpTo(levelId);
    /// <summary>
    /// Jumps to the first song listed for the week. A week without songs passes an empty id on to
    /// JumpTo.
    /// </summary>
    public static void ChangeWeek(int week) => ins?.Play.JumpTo(ins.Songs.OfWeek(week).FirstOrDefault()?.id ?? "");
    public void EnterEventMode() => LiveEvent.Enter();
    public void EnterEventMode(string id) => LiveEvent.Enter(id);
    public void QuitEventMode() => LiveEvent.Quit();
    /// <summary>
    /// Only asks whether the week ends; ClearWeek is the one that acts.
    /// </summary>
    public bool IsClearWeek() => Play.EndsWeek;

    public LevelData? cloudSongLevelData => SharedSong.Chart;
    public GameObject? mapPreload => StageAhead.Stage;
    public string mapPreloadId => StageAhead.SongId;
    public string screenId => Wish.Id;
    public string screenName => Wish.Screen;
    public int currentScore => Score.Total;
    public int weekScore => Score.OfWeek;
    /// <summary>
    /// Uses the same ending as gameDifficultyText, but for any difficulty given and without a
    /// controller.
    /// </summary>
    public static string GetDifficultyText(GameDifficulty difficulty) => difficulty.GetEnding();
    public static GameDifficulty GetDifficultyByIndex(int index) => GameDifficulties.At(index);
    /// <summary>Whether the index stands for the opponent's part.</summary>
    public static bool GetCharacterByIndex(int index) => index % 2 == 1;
    public static string GetSceneGameName() => SongScenes.Game;
    public static string GetSceneGameChallengeName() => SongScenes.Challenge;
    /// <summary>
    /// The callback may be null when the caller has no need to hear of the outcome.
    /// </summary>
    public void LoadMapData(bool playMusic, Action<bool>? done) => StageAhead.Load(playMusic, done);
    public void AddScore(int score, bool skipStoring) => Score.Add(score, skipStoring);
    public int GetHighScore(int score, string songId) => Score.GetBest(score, songId);
    public void ConvertHighScoreOldToNew() => Score.ConvertOld();
    public int GetCoinBonusWhenClearWeek() => WeekBonus.Coins;
    public void ClearWeek() => WeekBonus.LeaveWeek();
    // csharpier-ignore-end
}
