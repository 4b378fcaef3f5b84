using Lanternfall.Art.Characters;
using Lanternfall.Art.Sheets;

namespace Lanternfall.Art.Acting;

/// <summary>The clips of a character as pictures. Each pose is drawn once, however many clips show it.</summary>
public sealed class Film
{
    private readonly Dictionary<Frame, string> names = [];

    public Film(Character who, IReadOnlyList<Clip> clips)
    {
        Clips = clips;
        var stature = Stature.Of(who);
        var poses = clips.SelectMany(clip => clip.Frames).Select(frame => frame.Pose).Distinct();
        var pictures = poses.ToDictionary(pose => pose, pose => stature.Cut(who.Figure, pose));
        foreach (var clip in clips)
            for (int i = 0; i < clip.Frames.Length; i++)
                if (names.TryAdd(clip.Frames[i], $"{clip.Name}_{i:00}"))
                    Sprites.Add((names[clip.Frames[i]], Hung(pictures, clip.Frames[i])));
    }

    public IReadOnlyList<Clip> Clips { get; }
    public List<(string Name, Cutout Cutout)> Sprites { get; } = [];

    /// <summary>The name of the sprite that shows a frame.</summary>
    public string this[Frame frame] => names[frame];

    private static Cutout Hung(Dictionary<Pose, Cutout> pictures, Frame frame) =>
        pictures[frame.Pose].Moved(frame.Right, frame.Up);
}
