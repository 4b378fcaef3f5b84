namespace Lanternfall.Game.Settings;

/// <summary>Where fingers play a song in a window that lies on its side. The numbers are stored.</summary>
internal enum TapMode
{
    /// <summary>On the lanes, which stand together.</summary>
    Lanes = 1,

    /// <summary>On the lanes, of which each thumb has two at its edge of the window.</summary>
    PartedLanes = 2,

    /// <summary>Anywhere: each lane has a quarter of the window.</summary>
    Columns = 3,

    /// <summary>On buttons, of which each thumb has two in its corner.</summary>
    Buttons = 4,
}
