namespace Lanternfall.Game.Chart;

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
