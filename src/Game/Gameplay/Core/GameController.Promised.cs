/*
 * Offers the abilities of a play under fixed names and passes each call on to the concern that
 * does the work, such as StageCamera, Travel, Outcome or Health. Hardly anything is decided here:
 * a few members join two flags, round a bonus, choose between two ways on or store a result. State
 * lies with the concerns, so a change of behaviour belongs there, while a changed name or
 * parameter here breaks those who call it. Members that return an IEnumerator hand the caller a
 * routine to run.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Names by which others know what a song can do. Nothing here calls them: who reads how a song runs can leave them out, and who
/// writes something new asks the concern that does the work.
/// </summary>
[Promised]
public partial class GameController
{
    // csharpier-ignore-start
    public const int SCORE_NOTE_SINGLE = 1;
    public const int SCORE_NOTE_BONUS = 5;
    public const int NUMBER_NOTE_GEN_BEFORE = 5;
    public const int NEXT_ROUND_STATE = 1;
    public const int NEXT_BONUS_TIME = 2;
    public const int PREVIEW_MODE = 99;
    public const float DEFAULT_BOX_SIZE_OF_NOTE_SINGLE = 2.8f;
    public const float TIME_CHECK_GEN_NOTE = 0.2f;
    public const float TIME_RESET_DELAY = 0.25f;
    /// <summary>
    /// Can be null, so callers have to check it, as DebugSkipTimeStatic does.
    /// </summary>
    public static GameController? THIS => GameStatic.Game;
    public void SetCameraZoom(float zoom, float duration, Easing ease = Easing.Linear) =>
        StageCamera.SetZoom(zoom, duration, ease);
    /// <summary>
    /// The same call that Add_Camera_Zoom events end in, with zoom, display zoom and duration in
    /// that order.
    /// </summary>
    public void AddCameraZoom(float zoom, float hudZoom, float duration) => StageCamera.Bump(zoom, hudZoom, duration);
    public void NudgeMapCamera(int lane) => CameraNudge.Begin(lane);
    public IEnumerator StartBackgroundZoom() => StagePulse.Run();
    /// <summary>
    /// The zoom is an amount to grow by and not a size to reach: it goes to the same Grow that
    /// Add_Map_Zoom events use, where a negative amount is possible.
    /// </summary>
    public void SetMapZoom(float zoom, float duration) => StageSize.Grow(zoom, duration);
    public void UpdateMapSize() => StageSize.Update();
    public void SetMainCamZoom46(float size, float duration) => LaneCamera.SetSize(size, duration);
    public void AddCameraHudZoom55(float zoom, float duration, Easing ease) => DisplayZoom.Bump(zoom, duration, ease);
    /// <summary>
    /// Has a second duration for the way back, which AddCameraHudZoom55 does not take.
    /// </summary>
    public void AddCameraHudZoom54(float zoom, float duration, float returnDuration, Easing ease) =>
        DisplayZoom.Swell(zoom, duration, returnDuration, ease);
    public void SetCameraHudZoom54(float scale, float duration, Easing ease) => DisplayZoom.Set(scale, duration, ease);
    public void FocusCharacter(Character? character) => StageFocus.TurnTo(character);
    public void FocusObject(GameObject one) => StageFocus.Follow(one);
    public void SetTimeCameraFocusObject(float seconds) => StageFocus.FollowFor(seconds);
    public void CheckFocusCharacterChange(BoxBase box) => StageFocus.Notice(box);
    public void LockFocusCharacter() => StageFocus.Lock();
    public void UnlockFocusCharacter() => StageFocus.Unlock();
    public void replay() => Jumps.Restart();
    /// <summary>
    /// At the end of a week the clear screen comes first, and its button goes on through
    /// OnBtnClearWeekClick. Otherwise, and also when there is no PresentPlay, the next level
    /// follows at once.
    /// </summary>
    public void OnBtnNextClick()
    {
        if (PresentPlay.ins?.EndsWeek == true)
            gameUI?.ShowWeekClearScreen();
        else
            NextLevel();
    }
    public void OnBtnClearWeekClick()
    {
        // The week is left first, so that NextLevel already finds it closed.
        LevelController.ins?.WeekBonus.LeaveWeek();
        NextLevel();
    }
    public void NextLevelCorFinish() => AllowActiveScene();
    /// <summary>
    /// The lambda is static and captures nothing; it works on the play that is handed to it.
    /// </summary>
    public void PreviousLevel() => WayOut.Begin(static play => play.GoBack());
    public void PlayLoseSequence() => Loss.CloseStage();
    public void CheckAndShowRevivalPopup() => Loss.OfferRevival();
    public void gameOver() => Loss.Accept();
    public void GoToWinResult() => Outcome.GoOnFromWin();
    public void GoToResultScreen(SongResult result) => Outcome.GoToResult(result);
    public void FillResultData(SongResult result) => Outcome.Settle(result);
    public void FillGameRecord() => Outcome.FillRecord();
    public void RecordFinishedGame() => Outcome.RecordFinished();
    public void PushFinishedGameActivity() => Outcome.TellFinished();
    public void PushLostGameActivity() => Outcome.TellLost();
    public void GrantSongCoins(SongResult result) => Outcome.Pay(result);
    /// <summary>
    /// Only asks for the number of coins; GrantSongCoins is the one that pays.
    /// </summary>
    public int GetSongCoinBonus(SongResult result) => Outcome.CoinsFor(result);
    public int GetDefaultCoinBonus(GameDifficulty difficulty) => Outcome.UsualCoins(difficulty);
    public void GrantGachaRewards(SongResult result) => SongGifts.Grant(this, result);
    /// <summary>
    /// Returns nothing: the points replace the playerPP of the shared data, and are not added to
    /// it, so whoever needs them reads them there afterwards.
    /// </summary>
    public void ComputePlayerPP(SongResult result) => DataTransaction.Instance.playerPP = RankingPoints.Earn(result);
    public float GetPPSpeedValue() => RankingPoints.FindSpeed();
    /// <summary>
    /// Takes the place in the song to go to, whereas DebugSkipTime takes how many seconds to skip.
    /// </summary>
    public void SeekToTime(float time) => Jumps.Seek(time);
    /// <param name="deviceWasChanged">Whatever the reason is, the song has to be found again.</param>
    public void OnAudioOutputChanged(bool deviceWasChanged) => Interruptions.ChangeSpeakers();
    public void ResumeGameAndGetReward() => Interruptions.GoOnWithReward();
    /// <summary>
    /// Means the pace of the whole game, of which 1 is the usual, and not the speed of the notes as
    /// in ChangeSpeed. The answer is that of Pace.
    /// </summary>
    public bool changeGameSpeed(float speed) => Pace.ChangeSpeed(speed);
    /// <summary>
    /// Belongs together with FinishSlowMotion; SetSlowMotionInTime takes a number of seconds
    /// instead.
    /// </summary>
    public void StartSlowMotion() => Pace.BeginSlowMotion();
    public void FinishSlowMotion() => Pace.EndSlowMotion();
    public void SetSlowMotionInTime(int seconds) => Pace.SlowDown(seconds);
    /// <summary>
    /// Needs a StopLoopTouchEffect with the same lane and the same isSecond, since both together
    /// say which effect is meant.
    /// </summary>
    public void StartLoopTouchEffect(int lane, bool isSecond) => TouchEffects.Hold(lane, isSecond);
    public void StopLoopTouchEffect(int lane, bool isSecond) => TouchEffects.LetGo(lane, isSecond);
    public void addTouchEffect(BoxBase box, Vector2 position, int index, GameObject? template, bool isRemembered) =>
        TouchEffects.Burst(box, position, index, template, isRemembered);
    public ObjectPool GetTouchEffectPool(GameObject template) => TouchEffects.PoolOf(template);
    /// <summary>
    /// Gives the flipbooks of the falling area only, not those of the rising one.
    /// </summary>
    public ImageAnimate[] GetListTouchEffect() => TapAreas.Falling.Flipbooks;
    public ObjectPool GetTextScoreBonusEffectPool(GameObject? template) => JudgementTexts.PoolOf(template);
    public void DecreaseHP(float amount, int floor) => Health.Lose(amount, floor);
    public void ResetHpReduceWhenMissNote(GameDifficulty difficulty) => Health.ResetLostByMiss(difficulty);
    public void ResetHPReduceWhenPressWrongNote(GameDifficulty difficulty) => Health.ResetLostByWrongPress(difficulty);
    public void OnUpdateHealthBar() => Health.TellStage();
    public void ShowPlayerCombo200Effect() => Combos.ShowPlayerCombo200Effect();
    public float GetAccuracy() => Score.Tally.Accuracy;
    public string GetAccuracyRating() => Score.Tally.Rating;
    public string GetRatingFC() => Score.Tally.FullComboRating;
    /// <summary>
    /// The share is taken of the notes that have passed so far, so it can be asked for in mid-song.
    /// </summary>
    public float GetPerfectPercent() => Score.Tally.PerfectPercent(Score.Passed);
    public int GetTopPercent() => Score.TopPercent;
    public int GetScoreTouchedBonus(JudgementState state) => Score.BonusFor(state);
    /// <summary>
    /// Only speed above the default counts, and the fraction is cut off: 1.8 above it gives 1,
    /// while the default or anything slower gives 0.
    /// </summary>
    public int GetScoreBonusBySpeed() => (int)MathF.Max(Travel.Speed - GameConfig.DEFAULT_BOX_SPEED, 0);
    /// <summary>
    /// A tenth of extra pace is worth one point, cut toward zero: 1.25 gives 2, 1 gives 0 and 0.75
    /// gives -2.
    /// </summary>
    public int GetScoreBonusByGameSpeed() => (int)((Pace.Speed - 1) * 10);
    public void OnUpdateAccuracy() => Score.TellStage();
    public GameObject GetBoxsContainer(bool isRising) => LanesFor(isRising).Notes;
    /// <summary>
    /// Reads the position at the moment of the call, so a stored result grows old as the container
    /// moves.
    /// </summary>
    public Vector2 GetBoxesContainerPosition(bool isRising) => LanesFor(isRising).Notes.Transform.Position;
    public ObjectPool GetBoxPool(string noteTag, bool isLong) => NotePools.Of(noteTag, isLong);
    public GameObject GetBoxFromPool(float length, int noteId, string noteTag, bool isPlayer) =>
        NotePools.Take(length, noteId, noteTag, isPlayer);
    /// <summary>
    /// Passes everything on in the same order. startTime, length and size are neighbouring floats,
    /// and isStackedOnLast and isShown neighbouring bools, so two of them exchanged by mistake
    /// would still compile.
    /// </summary>
    public BoxBase SpawnBox(BoxBaseData note, float startTime, float length, float size, bool isPlayer,
        int noteId, bool isStackedOnLast, bool isShown, string noteTag, int midi) =>
        Spawner.SpawnBox(note, startTime, length, size, isPlayer, noteId, isStackedOnLast, isShown, noteTag, midi);
    public void resetSpeed() => Travel.Reset();
    public void ChangeSpeed(float speed) => Travel.ChangeSpeed(speed);
    /// <summary>
    /// Takes a factor, where AddScrollSpeed takes a difference and ChangeSpeed a speed; only the
    /// two scroll calls have a duration.
    /// </summary>
    public void ChangeScrollSpeed(float multiplier, float duration) => Travel.ChangeScrollSpeed(multiplier, duration);
    public void AddScrollSpeed(float delta, float duration) => Travel.AddScrollSpeed(delta, duration);
    public void CalculateDistanceMoving() => Travel.Measure();
    public void RecomputeTravelTime() => Travel.FollowLine();
    public void MoveBoxesContainer() => Travel.Carry();
    public void PlaceBoxesContainer() => Travel.PlaceAll();
    /// <summary>How far the notes' clock is ahead of the chart's, in seconds.</summary>
    public float GetNoteClockLag() => NoteClock.Delay;
    public void LoadNoteTimeDelayConfig() => NoteClock.ReadPlayersDelay();
    public float GetCurrentTimePlayNote() => NoteClock.Time;
    /// <summary>
    /// Past is the distance gone beyond a height in the note's own direction, so one test serves
    /// falling and rising notes, and a note exactly at the end, with 0, counts as there.
    /// </summary>
    public bool isTriggerEnterBottom1(BoxBase box) => box.Past(EndOf(box)) >= 0;
    /// <summary>Nobody asks how many there are.</summary>
    public void countBoxInScreen() { }
    public void BindPerfectArea() => TapAreas.BindHitLine();
    public void SetTapAreaTransparent() => TapAreas.SetTransparent();
    public void LoadTapAreaPositionConfig() => TapAreas.ReadHeights();
    public void UnloadOtherAssets() => StageChoice.UnloadOthers();
    public IEnumerator LoadIntroAsset(MapData stage) => Skins.WearCountdown(stage);
    public IEnumerator LoadCustomTouchEffect() => Skins.WearTouchEffect();
    public IEnumerator LoadCustomComboText(MapData stage) => Skins.WearWords(stage);
    public IEnumerator PreloadVideos() => StageMotion.Films.Preload();
    public void SetLayerRecursively(GameObject root, string layer, HashSet<GameObject>? exclusions = null) =>
        StageLayers.SetLayerRecursively(root, layer, exclusions);
    public void ApplyMissPenalty(int lane, int damage, string noteTag) => Mistakes.Pay(lane, damage, noteTag);
    /// <summary>
    /// Strictness wins over allowTouched: notes already touched count only when allowTouched is
    /// true and isStrict is false. With both true, BoxFinder is told false.
    /// </summary>
    public bool IsTouchOnBox(Vector2 point, BoxBase box, bool allowTouched, bool isStrict) =>
        BoxFinder.IsOn(point, box, allowTouched && !isStrict);
    /// <summary>
    /// Joins the two flags as IsTouchOnBox does, so both have to change together.
    /// </summary>
    public bool IsTouchNearBox(Vector2 point, BoxBase box, bool allowTouched, bool isStrict) =>
        BoxFinder.IsNear(point, box, allowTouched && !isStrict);
    public bool IsPointInColliders(List<BoxCollider> colliders, Vector2 point) => LaneFingers.IsIn(colliders, point);
    public bool HasPlayerBoxInTouchZone() => BoxFinder.IsAnyInLanes();
    public bool HasPassedUntouchedBox(Vector2 point) => BoxFinder.HasPassed(point);
    /// <summary>
    /// Blockers for touching down and for letting go are kept apart, so one that is in both needs
    /// RemoveObjectPreventTouchUp as well.
    /// </summary>
    public void RemoveObjectPreventTouchDown(BoxCollider blocker) => Fingers.touchDownBlockers.Remove(blocker);
    public void RemoveObjectPreventTouchUp(BoxCollider blocker) => Fingers.touchUpBlockers.Remove(blocker);
    /// <summary>
    /// The value is the time a move takes, so a larger one makes the camera slower.
    /// </summary>
    public void SetCameraSpeed55(float seconds) => StageFocus.MoveTime = seconds;
    /// <summary>
    /// Adds to the present time, so calls add up: 0.5 and then 0.2 more gives 0.7, and a negative
    /// number shortens the move.
    /// </summary>
    public void AddCameraSpeed55(float seconds) => StageFocus.MoveTime += seconds;
    /// <summary>
    /// Takes events away: those at touches and misses get the type NONE. The events have to be
    /// loaded before, or there is nothing to change.
    /// </summary>
    public void PrepareNoteEvents() => ChartEvents.LeaveOutPresses();
    public bool IsSecondLaneSetBox(BoxBase box) => box.isNoteDownToUp;
    /// <summary>
    /// The order is worked out from the speed at the start, so later changes of scroll speed have
    /// no part in it.
    /// </summary>
    public void PrepareNoteSortingOrder(LevelData chart) => chart.CalculateOffsetSortingOrderForEachNote(GetStartSpeed());
    /// <summary>
    /// The map has to be loaded before this is called, since mapData is passed on without a check
    /// for null.
    /// </summary>
    public IEnumerator LoadComboTextEachTurn() => Skins.WearTurnText(mapData!);
    /// <summary>
    /// Does nothing itself, so an override loses nothing by leaving out the call to base.
    /// </summary>
    public virtual void HandleEndTouchSuccessNote(BoxBase box) { }
    /// <summary>
    /// Uses the top's present height in the world, so it stays right when the top is moved; a note
    /// exactly there counts as entered.
    /// </summary>
    public virtual bool isTriggerEnterTop(BoxBase box) => box.Past(topTransform.Position.Y) >= 0;
    public void DebugChangeCharacter() => Shortcuts.ChangeSingers();
    public void DebugSwapCharacter() => Shortcuts.SwapSides();
    public void DebugFreePlayGame() => Shortcuts.PlayAs(GameMode.FreePlay);
    public void DebugNoteUpGame() => Shortcuts.PlayAs(GameMode.FreePlayNoteUp);
    public void DebugLandscapeGame() => Shortcuts.PlayAs(GameMode.FreePlayLandscape);
    public void DebugShootingGame() => Shortcuts.PlayAs(GameMode.FreePlayShottingGame);
    public void DebugTwoBrawlerGame() => Shortcuts.PlayAs(GameMode.TwoBrawler);
    /// <summary>
    /// Can be called without a controller at hand, and does nothing while there is no play.
    /// </summary>
    public static void DebugSkipTimeStatic(int seconds) => THIS?.DebugSkipTime(seconds);
    public void DebugSkipTime(float seconds) => Shortcuts.Skip(seconds);
    public void DebugSkipToNextEvent() => Shortcuts.SkipToNextEvent();
    // csharpier-ignore-end
}
