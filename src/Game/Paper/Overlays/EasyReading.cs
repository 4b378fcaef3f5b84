using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Lets no text be too small to be read with ease: in a small wide window, screens have a narrow column.</summary>
internal sealed class EasyReading : Component
{
    /// <summary>In pixels.</summary>
    private const float Least = 13.5f;

    /// <summary>In units, as is the width of the column. Larger ones would not have the room that screens give them.</summary>
    private const float Most = 22;
    private const float Column = 640;

    public static void Add(World world)
    {
        var holder = new GameObject("easy reading");
        holder.KeepAcrossScenes();
        holder.Add<EasyReading>();
    }

    protected override void OnWake() => Follow();

    protected override void OnFrame() => Follow();

    private void Follow()
    {
        float width = World.Screen.UprightArea.Width;
        World.TextFont.LeastSize = width > 0 ? MathF.Min(Most, Least * Column / width) : 0;
    }
}
