using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Chart;

/// <summary>Something that a stage does when something happens in the song.</summary>
public class EventItem
{
    public string name = "";
    public EventItemType eventType;
    public Signal onTrigger = new();

    /// <summary>Seconds to wait before acting.</summary>
    public float delayTime;
}

/// <summary>What an event item of a stage answers.</summary>
public enum EventItemType
{
    /// <summary>A note is about to be spawned.</summary>
    GENERATE_NOTE = 0,

    /// <summary>The player touched a note.</summary>
    TOUCHED_NOTE = 1,

    /// <summary>An event of the chart is due.</summary>
    DATA_MUSIC_TRIGGER = 2,

    /// <summary>The player missed a note.</summary>
    MISS_NOTE = 3,
    NONE = 4,
}

/// <summary>What the game does when a timed event reaches its item. Charts name them with spaces in place of "_".</summary>
public enum EventTriggerType
{
    None = 0,
    Add_Camera_Zoom = 1,
    Play_Animation = 2,
    Change_Character = 3,
    Lyric = 4,
    Screen_Shake = 5,
    Change_Scroll_Speed = 6,
    Add_Map_Zoom = 7,
    Set_Cam_Zoom = 8,
    Chat_Overlay = 9,
}
