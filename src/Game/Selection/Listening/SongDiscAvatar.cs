using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Selection;

/// <summary>Pictures for the records of songs that bring none, such as another version of a song of ours.</summary>
public sealed class SongDiscAvatar : Component
{
    private static SongDiscAvatar? instance;

    /// <summary>What stands in the names of the songs that have the picture at the same place.</summary>
    public string[] listId = [];
    public Sprite[] listAvatar = [];

    static SongDiscAvatar() => ProcessState.OnReset(() => instance = null);

    /// <summary>None where nobody has listened to a song.</summary>
    public static SongDiscAvatar? ins => instance.OrNone();

    /// <summary>The first picture is for all songs that none is meant for.</summary>
    public Sprite? getAvatar(string songId)
    {
        int place = Array.FindIndex(listId, songId.Contains);
        return listAvatar.ElementAtOrDefault(Math.Max(0, place));
    }

    protected override void OnWake() => instance = this;
}
