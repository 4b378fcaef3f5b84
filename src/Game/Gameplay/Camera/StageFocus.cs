using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Brings whoever sings to the middle of the screen. The camera stands still: it is the stage that moves.</summary>
internal class StageFocus(GameController game)
{
    internal const float DEFAULT_TIME_CAM_FOCUS_ANIMATION = 0.5f;
    private const float FocusZoom = 1.4f;
    private const float FocusBeats = 2.5f;
    private readonly ObjectFocus objectFocus = new(game);
    private float timeSinceFocusChange;

    /// <summary>Seconds after which the other side gets its turn.</summary>
    private float focusChangeInterval;
    private bool isStartFocusLocked;

    /// <summary>On the clock of the scene.</summary>
    private float lastNoteFocusTime;

    public Character? focusedCharacter { get; protected set; }

    public bool isFocusOnOpponent { get; private set; } = true;

    /// <summary>Seconds that a move of the stage takes.</summary>
    public float cameraMoveTime { get; set; } = DEFAULT_TIME_CAM_FOCUS_ANIMATION;

    /// <summary>Since a note has last moved the focus.</summary>
    public float TimeSinceNote => SceneTime - lastNoteFocusTime;

    protected GameController Game => game;

    protected bool isFocusLocked { get; private set; }

    private float SceneTime => (float)game.World.Clock.TimeInScene;

    /// <summary>None brings the stage back to the middle.</summary>
    public virtual void FocusCharacter(Character? character)
    {
        if (!game.TurnsToSingers || objectFocus.isFocusingObject || !game.background.Exists())
            return;
        timeSinceFocusChange = 0;
        game.World.Tweens.Kill(game.background);
        var background = game.background.Transform;
        if (!character.Exists() || isFocusLocked)
        {
            background.MoveXTo(0, cameraMoveTime);
            return;
        }
        focusedCharacter = character;
        var point =
            character.GetFocusTransform()?.Position ?? new Vector2(InnerEdge(character).X, 0);
        var place = background.Position - point;
        background.MoveTo(point.Y == 0 ? place with { Y = 0 } : place, cameraMoveTime);
    }

    /// <inheritdoc cref="ObjectFocus"/>
    public virtual void FocusObject(GameObject one) => objectFocus.FocusObject(one);

    /// <param name="seconds">-1 until told otherwise.</param>
    public void SetTimeCameraFocusObject(float seconds) =>
        objectFocus.focusObjectDuration = seconds;

    /// <inheritdoc cref="ObjectFocus.FollowFocusedObject"/>
    public void FollowFocusedObject(float frameTime) => objectFocus.FollowFocusedObject(frameTime);

    /// <summary>The stage stays in the middle from now on.</summary>
    public void LockFocusCharacter()
    {
        isFocusLocked = true;
        FocusCharacter(null);
    }

    public void UnlockFocusCharacter() => isFocusLocked = false;

    /// <summary>The camera starts near the singers and leaves them for its place. Once in a scene.</summary>
    public IEnumerator LockFocusAtStart()
    {
        if (isStartFocusLocked || game.musicController is not { bpm: > 0 } clock)
            yield break;
        isFocusLocked = isStartFocusLocked = true;
        float zoom = game.StageCamera.Zoom;
        game.StageCamera.SetCameraZoom(FocusZoom, 0);
        yield return Wait.EndOfFrame;
        float duration = FocusBeats * 60 / clock.bpm;
        game.StageCamera.SetCameraZoom(zoom, duration);
        yield return Wait.Seconds(duration);
        isFocusLocked = false;
    }

    /// <summary>A note has reached the hit line: whoever sings it may get the focus.</summary>
    public void CheckFocusCharacterChange(BoxBase box)
    {
        if (game.mapData is not { } stage)
            return;
        if (
            stage.isUseGfSection
            && box.boxBaseData is { gfSection: true } hers
            && stage.girlFriendPlayer.Exists()
        )
        {
            FocusOnSinger(stage.GetGirlFriendPlayer(hers.note_tag));
            return;
        }
        isFocusOnOpponent = IsOpponent(stage, focusedCharacter);
        if (!IsOtherSinger(stage, box) && isFocusOnOpponent == box.isOpponent)
            return;
        if (TimeSinceNote > GameConfig.MIN_TIME_CHANGE_FOCUS)
            TurnTo(box.isOpponent, box.noteTag);
    }

    /// <param name="noteTag">Of a note: it says who of that side sings it.</param>
    public void TurnTo(bool isOpponent, string noteTag)
    {
        var stage = game.mapData;
        FocusOnSinger(isOpponent ? stage?.GetOpPlayer(noteTag) : stage?.GetMyPlayer(noteTag));
        isFocusOnOpponent = isOpponent;
    }

    /// <summary>To be called when the tempo of a new song is known.</summary>
    public void TakeTempo(int bpm)
    {
        focusChangeInterval = GameConfig.NUM_BPM_CHANGE_FOCUS_CHARACTER * 60f / bpm;
        DebugLog.Log(
            $" time change focus num {GameConfig.NUM_BPM_CHANGE_FOCUS_CHARACTER} + bpm {bpm} "
        );
    }

    /// <summary>Somebody has hit a note: he keeps the focus a little longer.</summary>
    public void KeepTurn() => timeSinceFocusChange = 0;

    /// <summary>When nobody has hit a note for a while, the sides take turns.</summary>
    public void TakeTurns(float frameTime)
    {
        timeSinceFocusChange += frameTime;
        if (timeSinceFocusChange > focusChangeInterval)
            FocusCharacter(
                focusedCharacter == game.mapData?.myPlayer
                    ? game.mapData?.opPlayer
                    : game.mapData?.myPlayer
            );
    }

    private static bool IsOpponent(MapData stage, Character? character) =>
        character != null && (character == stage.opPlayer || stage.opPlayers.Contains(character));

    /// <summary>Whether the one in focus goes by another name than the one whom the note is for.</summary>
    private bool IsOtherSinger(MapData stage, BoxBase box) =>
        focusedCharacter.Exists()
        && stage.GetPlayer(box.GameObject.Tag) is [var singer, ..]
        && singer.tag != focusedCharacter.tag;

    private void FocusOnSinger(List<Character>? singers)
    {
        FocusCharacter(singers?.FirstOrDefault());
        lastNoteFocusTime = SceneTime;
    }

    /// <summary>The side of a character that faces the other one.</summary>
    private Vector2 InnerEdge(Character character)
    {
        var other =
            character == game.mapData?.myPlayer ? game.mapData?.opPlayer
            : character == game.mapData?.opPlayer ? game.mapData?.myPlayer
            : null;
        return other.Exists() && character.GetCenterPosition().X > other.GetCenterPosition().X
            ? character.GetLeftPosition()
            : character.GetRightPosition();
    }
}
