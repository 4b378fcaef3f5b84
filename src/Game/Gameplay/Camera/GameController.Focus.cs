using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Brings whoever sings to the middle of the screen. The camera stands still: it is the stage that moves.</summary>
public partial class GameController
{
    internal const float DEFAULT_TIME_CAM_FOCUS_ANIMATION = 0.5f;

    /// <summary>Seconds that a move of the stage takes.</summary>
    internal float cameraMoveTime = DEFAULT_TIME_CAM_FOCUS_ANIMATION;
    internal Character? focusedCharacter;
    internal float timeSinceFocusChange;

    /// <summary>Seconds after which the other side gets its turn.</summary>
    private float focusChangeInterval;
    internal bool isFocusLocked;
    internal bool isStartFocusLocked;

    /// <summary>On the clock of the scene.</summary>
    internal float lastNoteFocusTime;
    internal bool isFocusOnOpponent = true;

    private ObjectFocus ObjectFocus => field ??= new(this);
    private protected bool isFocusingObject => ObjectFocus.isFocusingObject;

    /// <summary>None brings the stage back to the middle.</summary>
    public virtual void FocusCharacter(Character? character)
    {
        if (isFocusingObject || !background.Exists())
            return;
        timeSinceFocusChange = 0;
        World.Tweens.Kill(background);
        if (!character.Exists() || isFocusLocked)
        {
            background.Transform.MoveXTo(0, cameraMoveTime);
            return;
        }
        focusedCharacter = character;
        var point =
            character.GetFocusTransform()?.Position ?? new Vector2(InnerEdge(character).X, 0);
        var place = background.Transform.Position - point;
        background.Transform.MoveTo(point.Y == 0 ? place with { Y = 0 } : place, cameraMoveTime);
    }

    /// <inheritdoc cref="Gameplay.ObjectFocus"/>
    public virtual void FocusObject(GameObject one) => ObjectFocus.FocusObject(one);

    public void SetTimeCameraFocusObject(float seconds) =>
        ObjectFocus.focusObjectDuration = seconds;

    /// <inheritdoc cref="ObjectFocus.FollowFocusedObject"/>
    internal void FollowFocusedObject(float frameTime) =>
        ObjectFocus.FollowFocusedObject(frameTime);

    /// <summary>A note has reached the hit line: whoever sings it may get the focus.</summary>
    public virtual void CheckFocusCharacterChange(BoxBase box)
    {
        if (mapData == null)
            return;
        if (
            mapData.isUseGfSection
            && box.boxBaseData is { gfSection: true } hers
            && mapData.girlFriendPlayer.Exists()
        )
        {
            FocusOnSinger(mapData.GetGirlFriendPlayer(hers.note_tag));
            return;
        }
        isFocusOnOpponent = IsOpponent(mapData, focusedCharacter);
        if (!IsOtherSinger(mapData, box) && isFocusOnOpponent == box.isOpponent)
            return;
        if (SceneTime - lastNoteFocusTime <= GameConfig.MIN_TIME_CHANGE_FOCUS)
            return;
        FocusOnSinger(
            box.isOpponent ? mapData.GetOpPlayer(box.noteTag) : mapData.GetMyPlayer(box.noteTag)
        );
        isFocusOnOpponent = box.isOpponent;
    }

    /// <summary>The stage stays in the middle from now on.</summary>
    public void LockFocusCharacter()
    {
        isFocusLocked = true;
        FocusCharacter(null);
    }

    public void UnlockFocusCharacter() => isFocusLocked = false;

    public void SetCameraSpeed55(float seconds) => cameraMoveTime = seconds;

    public void AddCameraSpeed55(float seconds) => cameraMoveTime += seconds;

    protected float SceneTime => (float)Clock.TimeInScene;

    private static bool IsOpponent(MapData stage, Character? character) =>
        character != null && (character == stage.opPlayer || stage.opPlayers.Contains(character));

    /// <summary>Whether the one in focus goes by another name than the one whom the note is for.</summary>
    private bool IsOtherSinger(MapData stage, BoxBase box) =>
        focusedCharacter.Exists()
        && stage.GetPlayer(box.GameObject.Tag) is [var singer, ..]
        && singer.tag != focusedCharacter.tag;

    private void FocusOnSinger(List<Character> singers)
    {
        FocusCharacter(singers.FirstOrDefault());
        lastNoteFocusTime = SceneTime;
    }

    /// <summary>The side of a character that faces the other one.</summary>
    private Vector2 InnerEdge(Character character)
    {
        var other =
            character == mapData?.myPlayer ? mapData?.opPlayer
            : character == mapData?.opPlayer ? mapData?.myPlayer
            : null;
        return other.Exists() && character.GetCenterPosition().X > other.GetCenterPosition().X
            ? character.GetLeftPosition()
            : character.GetRightPosition();
    }
}
