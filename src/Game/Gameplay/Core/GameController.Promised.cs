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
public partial class GameController
{
    [Promised]
    public const int SCORE_NOTE_SINGLE = 1;

    [Promised]
    public const int SCORE_NOTE_BONUS = 5;

    [Promised]
    public const int NUMBER_NOTE_GEN_BEFORE = 5;

    [Promised]
    public const int NEXT_ROUND_STATE = 1;

    [Promised]
    public const int NEXT_BONUS_TIME = 2;

    [Promised]
    public const int PREVIEW_MODE = 99;

    [Promised]
    public const float DEFAULT_BOX_SIZE_OF_NOTE_SINGLE = 2.8f;

    [Promised]
    public const float TIME_CHECK_GEN_NOTE = 0.2f;

    [Promised]
    public const float TIME_RESET_DELAY = 0.25f;

    [Promised]
    public static GameController? THIS => GameStatic.Game;

    [Promised]
    public void SetCameraZoom(float zoom, float duration, Easing ease = Easing.Linear) =>
        StageCamera.SetZoom(zoom, duration, ease);

    [Promised]
    public void AddCameraZoom(float zoom, float hudZoom, float duration) =>
        StageCamera.Bump(zoom, hudZoom, duration);

    [Promised]
    public void NudgeMapCamera(int lane) => CameraNudge.Begin(lane);

    [Promised]
    public IEnumerator StartBackgroundZoom() => StagePulse.Run();

    [Promised]
    public void SetMapZoom(float zoom, float duration) => StageSize.Grow(zoom, duration);

    [Promised]
    public void UpdateMapSize() => StageSize.Update();

    [Promised]
    public void SetMainCamZoom46(float size, float duration) => LaneCamera.SetSize(size, duration);

    [Promised]
    public void AddCameraHudZoom55(float zoom, float duration, Easing ease) =>
        DisplayZoom.Bump(zoom, duration, ease);

    [Promised]
    public void AddCameraHudZoom54(float zoom, float duration, float returnDuration, Easing ease) =>
        DisplayZoom.Swell(zoom, duration, returnDuration, ease);

    [Promised]
    public void SetCameraHudZoom54(float scale, float duration, Easing ease) =>
        DisplayZoom.Set(scale, duration, ease);

    [Promised]
    public void FocusCharacter(Character? character) => StageFocus.TurnTo(character);

    [Promised]
    public void FocusObject(GameObject one) => StageFocus.Follow(one);

    [Promised]
    public void SetTimeCameraFocusObject(float seconds) => StageFocus.FollowFor(seconds);

    [Promised]
    public void CheckFocusCharacterChange(BoxBase box) => StageFocus.Notice(box);

    [Promised]
    public void LockFocusCharacter() => StageFocus.Lock();

    [Promised]
    public void UnlockFocusCharacter() => StageFocus.Unlock();

    [Promised]
    public void replay() => Jumps.Restart();

    [Promised]
    public void OnBtnNextClick()
    {
        if (LevelController.ins?.IsClearWeek() == true)
            gameUI?.ShowWeekClearScreen();
        else
            NextLevel();
    }

    [Promised]
    public void OnBtnClearWeekClick()
    {
        LevelController.ins?.ClearWeek();
        NextLevel();
    }

    [Promised]
    public void NextLevelCorFinish() => AllowActiveScene();

    [Promised]
    public void PreviousLevel() => WayOut.Begin(static level => level.PreviousSong());

    [Promised]
    public void PlayLoseSequence() => Loss.CloseStage();

    [Promised]
    public void CheckAndShowRevivalPopup() => Loss.OfferRevival();

    [Promised]
    public void gameOver() => Loss.Accept();

    [Promised]
    public void GoToWinResult() => Outcome.GoOnFromWin();

    [Promised]
    public void GoToResultScreen(SongResult result) => Outcome.GoToResult(result);

    [Promised]
    public void FillResultData(SongResult result) => Outcome.Settle(result);

    [Promised]
    public void FillGameRecord() => Outcome.FillRecord();

    [Promised]
    public void RecordFinishedGame() => Outcome.RecordFinished();

    [Promised]
    public void PushFinishedGameActivity() => Outcome.TellFinished();

    [Promised]
    public void PushLostGameActivity() => Outcome.TellLost();

    [Promised]
    public void GrantSongCoins(SongResult result) => Outcome.Pay(result);

    [Promised]
    public int GetSongCoinBonus(SongResult result) => Outcome.CoinsFor(result);

    [Promised]
    public int GetDefaultCoinBonus(GameDifficulty difficulty) => Outcome.UsualCoins(difficulty);

    [Promised]
    public void GrantGachaRewards(SongResult result) => SongGifts.Grant(this, result);

    [Promised]
    public void ComputePlayerPP(SongResult result) =>
        DataTransaction.Instance.playerPP = RankingPoints.Earn(result);

    [Promised]
    public float GetPPSpeedValue() => RankingPoints.FindSpeed();

    [Promised]
    public void SeekToTime(float time) => Jumps.Seek(time);

    /// <param name="deviceWasChanged">Whatever the reason is, the song has to be found again.</param>
    [Promised]
    public void OnAudioOutputChanged(bool deviceWasChanged) => Interruptions.ChangeSpeakers();

    [Promised]
    public void ResumeGameAndGetReward() => Interruptions.GoOnWithReward();

    [Promised]
    public bool changeGameSpeed(float speed) => Pace.ChangeSpeed(speed);

    [Promised]
    public void StartSlowMotion() => Pace.BeginSlowMotion();

    [Promised]
    public void FinishSlowMotion() => Pace.EndSlowMotion();

    [Promised]
    public void SetSlowMotionInTime(int seconds) => Pace.SlowDown(seconds);

    [Promised]
    public void StartLoopTouchEffect(int lane, bool isSecond) => TouchEffects.Hold(lane, isSecond);

    [Promised]
    public void StopLoopTouchEffect(int lane, bool isSecond) => TouchEffects.LetGo(lane, isSecond);

    [Promised]
    public void addTouchEffect(
        BoxBase box,
        Vector2 position,
        int index,
        GameObject? template,
        bool isRemembered
    ) => TouchEffects.Burst(box, position, index, template, isRemembered);

    [Promised]
    public ObjectPool GetTouchEffectPool(GameObject template) => TouchEffects.PoolOf(template);

    [Promised]
    public ImageAnimate[] GetListTouchEffect() => TapAreas.Falling.Flipbooks;

    [Promised]
    public ObjectPool GetTextScoreBonusEffectPool(GameObject? template) =>
        JudgementTexts.PoolOf(template);

    [Promised]
    public void DecreaseHP(float amount, int floor) => Health.Lose(amount, floor);

    [Promised]
    public void ResetHpReduceWhenMissNote(GameDifficulty difficulty) =>
        Health.ResetLostByMiss(difficulty);

    [Promised]
    public void ResetHPReduceWhenPressWrongNote(GameDifficulty difficulty) =>
        Health.ResetLostByWrongPress(difficulty);

    [Promised]
    public void OnUpdateHealthBar() => Health.TellStage();

    [Promised]
    public void ShowPlayerCombo200Effect() => Combos.ShowPlayerCombo200Effect();

    [Promised]
    public float GetAccuracy() => Score.Tally.Accuracy;

    [Promised]
    public string GetAccuracyRating() => Score.Tally.Rating;

    [Promised]
    public string GetRatingFC() => Score.Tally.FullComboRating;

    [Promised]
    public float GetPerfectPercent() => Score.Tally.PerfectPercent(Score.Passed);

    [Promised]
    public int GetTopPercent() => Score.TopPercent;

    [Promised]
    public int GetScoreTouchedBonus(JudgementState state) => Score.BonusFor(state);

    [Promised]
    public int GetScoreBonusBySpeed() =>
        (int)MathF.Max(Travel.Speed - GameConfig.DEFAULT_BOX_SPEED, 0);

    [Promised]
    public int GetScoreBonusByGameSpeed() => (int)((Pace.Speed - 1) * 10);

    [Promised]
    public void OnUpdateAccuracy() => Score.TellStage();

    [Promised]
    public GameObject GetBoxsContainer(bool isRising) => LanesFor(isRising).Notes;

    [Promised]
    public Vector2 GetBoxesContainerPosition(bool isRising) =>
        LanesFor(isRising).Notes.Transform.Position;

    [Promised]
    public ObjectPool GetBoxPool(string noteTag, bool isLong) => NotePools.Of(noteTag, isLong);

    [Promised]
    public GameObject GetBoxFromPool(float length, int noteId, string noteTag, bool isPlayer) =>
        NotePools.Take(length, noteId, noteTag, isPlayer);

    [Promised]
    public BoxBase SpawnBox(
        BoxBaseData note,
        float startTime,
        float length,
        float size,
        bool isPlayer,
        int noteId,
        bool isStackedOnLast,
        bool isShown,
        string noteTag,
        int midi
    ) =>
        Spawner.SpawnBox(
            note,
            startTime,
            length,
            size,
            isPlayer,
            noteId,
            isStackedOnLast,
            isShown,
            noteTag,
            midi
        );

    [Promised]
    public void resetSpeed() => Travel.Reset();

    [Promised]
    public void ChangeSpeed(float speed) => Travel.ChangeSpeed(speed);

    [Promised]
    public void ChangeScrollSpeed(float multiplier, float duration) =>
        Travel.ChangeScrollSpeed(multiplier, duration);

    [Promised]
    public void AddScrollSpeed(float delta, float duration) =>
        Travel.AddScrollSpeed(delta, duration);

    [Promised]
    public void CalculateDistanceMoving() => Travel.Measure();

    [Promised]
    public void RecomputeTravelTime() => Travel.FollowLine();

    [Promised]
    public void MoveBoxesContainer() => Travel.Carry();

    [Promised]
    public void PlaceBoxesContainer() => Travel.PlaceAll();

    /// <summary>How far the notes' clock is ahead of the chart's, in seconds.</summary>
    [Promised]
    public float GetNoteClockLag() => NoteClock.Delay;

    [Promised]
    public void LoadNoteTimeDelayConfig() => NoteClock.ReadPlayersDelay();

    [Promised]
    public float GetCurrentTimePlayNote() => NoteClock.Time;

    [Promised]
    public bool isTriggerEnterBottom1(BoxBase box) => box.Past(EndOf(box)) >= 0;

    /// <summary>Nobody asks how many there are.</summary>
    [Promised]
    public void countBoxInScreen() { }

    [Promised]
    public void BindPerfectArea() => TapAreas.BindHitLine();

    [Promised]
    public void SetTapAreaTransparent() => TapAreas.SetTransparent();

    [Promised]
    public void LoadTapAreaPositionConfig() => TapAreas.ReadHeights();

    [Promised]
    public void UnloadOtherAssets() => StageChoice.UnloadOthers();

    [Promised]
    public IEnumerator LoadIntroAsset(MapData stage) => Skins.WearCountdown(stage);

    [Promised]
    public IEnumerator LoadCustomTouchEffect() => Skins.WearTouchEffect();

    [Promised]
    public IEnumerator LoadCustomComboText(MapData stage) => Skins.WearWords(stage);

    [Promised]
    public IEnumerator PreloadVideos() => StageMotion.Films.Preload();

    [Promised]
    public void SetLayerRecursively(
        GameObject root,
        string layer,
        HashSet<GameObject>? exclusions = null
    ) => StageLayers.SetLayerRecursively(root, layer, exclusions);

    [Promised]
    public void ApplyMissPenalty(int lane, int damage, string noteTag) =>
        Mistakes.Pay(lane, damage, noteTag);

    [Promised]
    public bool IsTouchOnBox(Vector2 point, BoxBase box, bool allowTouched, bool isStrict) =>
        BoxFinder.IsOn(point, box, allowTouched && !isStrict);

    [Promised]
    public bool IsTouchNearBox(Vector2 point, BoxBase box, bool allowTouched, bool isStrict) =>
        BoxFinder.IsNear(point, box, allowTouched && !isStrict);

    [Promised]
    public bool IsPointInColliders(List<BoxCollider> colliders, Vector2 point) =>
        LaneFingers.IsIn(colliders, point);

    [Promised]
    public bool HasPlayerBoxInTouchZone() => BoxFinder.IsAnyInLanes();

    [Promised]
    public bool HasPassedUntouchedBox(Vector2 point) => BoxFinder.HasPassed(point);

    [Promised]
    public void RemoveObjectPreventTouchDown(BoxCollider blocker) =>
        Fingers.touchDownBlockers.Remove(blocker);

    [Promised]
    public void RemoveObjectPreventTouchUp(BoxCollider blocker) =>
        Fingers.touchUpBlockers.Remove(blocker);

    [Promised]
    public void SetCameraSpeed55(float seconds) => StageFocus.MoveTime = seconds;

    [Promised]
    public void AddCameraSpeed55(float seconds) => StageFocus.MoveTime += seconds;

    [Promised]
    public void PrepareNoteEvents() => ChartEvents.LeaveOutPresses();

    [Promised]
    public bool IsSecondLaneSetBox(BoxBase box) => box.isNoteDownToUp;

    [Promised]
    public void PrepareNoteSortingOrder(LevelData chart) =>
        chart.CalculateOffsetSortingOrderForEachNote(GetStartSpeed());

    [Promised]
    public IEnumerator LoadComboTextEachTurn() => Skins.WearTurnText(mapData!);

    [Promised]
    public virtual void HandleEndTouchSuccessNote(BoxBase box) { }

    [Promised]
    public virtual bool isTriggerEnterTop(BoxBase box) => box.Past(topTransform.Position.Y) >= 0;

    [Promised]
    public void DebugChangeCharacter() => Shortcuts.ChangeSingers();

    [Promised]
    public void DebugSwapCharacter() => Shortcuts.SwapSides();

    [Promised]
    public void DebugFreePlayGame() => Shortcuts.PlayAs(GameMode.FreePlay);

    [Promised]
    public void DebugNoteUpGame() => Shortcuts.PlayAs(GameMode.FreePlayNoteUp);

    [Promised]
    public void DebugLandscapeGame() => Shortcuts.PlayAs(GameMode.FreePlayLandscape);

    [Promised]
    public void DebugShootingGame() => Shortcuts.PlayAs(GameMode.FreePlayShottingGame);

    [Promised]
    public void DebugTwoBrawlerGame() => Shortcuts.PlayAs(GameMode.TwoBrawler);

    [Promised]
    public static void DebugSkipTimeStatic(int seconds) => THIS?.DebugSkipTime(seconds);

    [Promised]
    public void DebugSkipTime(float seconds) => Shortcuts.Skip(seconds);

    [Promised]
    public void DebugSkipToNextEvent() => Shortcuts.SkipToNextEvent();
}
