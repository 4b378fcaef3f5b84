using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Notes;

/// <summary>One note on its lane.</summary>
public partial class BoxBase : PoolItemComponent
{
    /// <summary>The song's running number of boxes, from 1.</summary>
    public int boxID;
    public bool isTouched;

    /// <summary>In seconds; above 0 the note is held.</summary>
    public float lengthNote;

    /// <summary>The note is being held.</summary>
    public bool canTouchLong;

    /// <summary>How much of the lane it covers, in units.</summary>
    public float sizeY;
    public string noteTag = "";
    public float noteStartTime;
    public int noteId = -1;
    public int lane;
    public bool isOpponent;

    /// <summary>A hidden note travels and is sung like any other.</summary>
    public bool isShowNote = true;
    public bool isLastBox;
    public bool isNoteDownToUp;

    /// <summary>It cannot be missed.</summary>
    public bool ignoreTouch;

    /// <summary>Only touches right on it count.</summary>
    public bool isMustTouchExactly;

    /// <summary>Of several notes under one finger, the lowest number is meant.</summary>
    public int priorityCheckTouch = 10;
    public BoxBase? previousBox;
    public BoxBase? nextBox;

    /// <summary>The chart's note; shared, not a copy.</summary>
    public BoxBaseData boxBaseData = new();
    public GameController? controller;
}
