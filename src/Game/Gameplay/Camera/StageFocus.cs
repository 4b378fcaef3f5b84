using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Brings whoever sings to the middle of the screen. The camera stands still: it is the stage that moves.</summary>
internal class StageFocus(GameController game)
{
    internal const float UsualMoveTime = 0.5f;
    private const float FirstZoom = 1.4f;
    private const float FirstBeats = 2.5f;
    private readonly ObjectFocus objectFocus = new(game);
    private float timeOfTurn;

    /// <summary>Seconds after which the other side gets its turn.</summary>
    private float longestTurn;
    private bool hasLeftSingers;

    /// <summary>On the clock of the scene.</summary>
    private float lastNote;

    public Character? Singer { get; protected set; }

    public bool IsOnOpponent { get; private set; } = true;

    /// <summary>Seconds that a move of the stage takes.</summary>
    public float MoveTime { get; set; } = UsualMoveTime;

    /// <summary>Since a note has last moved the focus.</summary>
    public float TimeSinceNote => SceneTime - lastNote;

    protected GameController Game => game;

    protected bool IsLocked { get; private set; }

    private float SceneTime => (float)game.World.Clock.TimeInScene;

    /// <summary>None brings the stage back to the middle.</summary>
    public virtual void TurnTo(Character? character)
    {
        if (!game.TurnsToSingers || objectFocus.IsActive || !game.background.Exists())
            return;
        timeOfTurn = 0;
        game.World.Tweens.Kill(game.background);
        var background = game.background.Transform;
        if (!character.Exists() || IsLocked)
        {
            background.MoveXTo(0, MoveTime);
            return;
        }
        Singer = character;
        var point =
            character.GetFocusTransform()?.Position ?? new Vector2(InnerEdge(character).X, 0);
        var place = background.Position - point;
        background.MoveTo(point.Y == 0 ? place with { Y = 0 } : place, MoveTime);
    }

    /// <inheritdoc cref="ObjectFocus"/>
    public virtual void Follow(GameObject one) => objectFocus.Begin(one);

    /// <param name="seconds">-1 until told otherwise.</param>
    public void FollowFor(float seconds) => objectFocus.Duration = seconds;

    /// <inheritdoc cref="ObjectFocus.GoOn"/>
    public void GoOnFollowing(float frameTime) => objectFocus.GoOn(frameTime);

    /// <summary>The stage stays in the middle from now on.</summary>
    public void Lock()
    {
        IsLocked = true;
        TurnTo(null);
    }

    public void Unlock() => IsLocked = false;

    /// <summary>The camera starts near the singers and leaves them for its place. Once in a scene.</summary>
    public IEnumerator LeaveSingers()
    {
        if (hasLeftSingers || game.musicController is not { bpm: > 0 } clock)
            yield break;
        IsLocked = hasLeftSingers = true;
        float zoom = game.StageCamera.Zoom;
        game.StageCamera.SetZoom(FirstZoom, 0);
        yield return Wait.EndOfFrame;
        float duration = FirstBeats * 60 / clock.bpm;
        game.StageCamera.SetZoom(zoom, duration);
        yield return Wait.Seconds(duration);
        IsLocked = false;
    }

    /// <summary>A note has reached the hit line: whoever sings it may get the focus.</summary>
    public void Notice(BoxBase box)
    {
        if (game.mapData is not { } stage)
            return;
        if (
            stage.isUseGfSection
            && box.boxBaseData is { gfSection: true } hers
            && stage.girlFriendPlayer.Exists()
        )
        {
            TurnToFirst(stage.GetGirlFriendPlayer(hers.note_tag));
            return;
        }
        IsOnOpponent = IsOpponent(stage, Singer);
        if (!IsOtherSinger(stage, box) && IsOnOpponent == box.isOpponent)
            return;
        if (TimeSinceNote > GameConfig.MIN_TIME_CHANGE_FOCUS)
            TurnTo(box.isOpponent, box.noteTag);
    }

    /// <param name="noteTag">Of a note: it says who of that side sings it.</param>
    public void TurnTo(bool isOpponent, string noteTag)
    {
        var stage = game.mapData;
        TurnToFirst(isOpponent ? stage?.GetOpPlayer(noteTag) : stage?.GetMyPlayer(noteTag));
        IsOnOpponent = isOpponent;
    }

    /// <summary>To be called when the tempo of a new song is known.</summary>
    public void TakeTempo(int bpm)
    {
        longestTurn = GameConfig.NUM_BPM_CHANGE_FOCUS_CHARACTER * 60f / bpm;
        DebugLog.Log(
            $" time change focus num {GameConfig.NUM_BPM_CHANGE_FOCUS_CHARACTER} + bpm {bpm} "
        );
    }

    /// <summary>Somebody has hit a note: he keeps the focus a little longer.</summary>
    public void KeepTurn() => timeOfTurn = 0;

    /// <summary>When nobody has hit a note for a while, the sides take turns.</summary>
    public void TakeTurns(float frameTime)
    {
        timeOfTurn += frameTime;
        if (timeOfTurn > longestTurn)
            TurnTo(
                Singer == game.mapData?.myPlayer ? game.mapData?.opPlayer : game.mapData?.myPlayer
            );
    }

    private static bool IsOpponent(MapData stage, Character? character) =>
        character != null && (character == stage.opPlayer || stage.opPlayers.Contains(character));

    /// <summary>Whether the one in focus goes by another name than the one whom the note is for.</summary>
    private bool IsOtherSinger(MapData stage, BoxBase box) =>
        Singer.Exists()
        && stage.GetPlayer(box.GameObject.Tag) is [var singer, ..]
        && singer.tag != Singer.tag;

    private void TurnToFirst(List<Character>? singers)
    {
        TurnTo(singers?.FirstOrDefault());
        lastNote = SceneTime;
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
