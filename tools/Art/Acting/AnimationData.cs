namespace Lanternfall.Art.Acting;

/// <summary>Clips as the game's animator reads them.</summary>
public static class AnimationData
{
    /// <summary>What the game asks of whoever watches a rating being stamped, and the clips that show it.</summary>
    private static readonly (string State, string Clip)[] Opinions =
    [
        ("Prepare", "idle_stop"),
        ("Ehh", "MissNote1"),
        ("Yay", "cheer"),
    ];

    /// <param name="shown">The place of the object that shows the flipbooks.</param>
    /// <param name="sprite">The path of the sprite that shows a frame there.</param>
    /// <param name="curves">What else moves in a clip.</param>
    public static object Of(
        IReadOnlyList<Clip> clips,
        string shown,
        Func<Frame, string> sprite,
        Func<Clip, IEnumerable<object>>? curves = null
    ) =>
        new
        {
            start = "idle_stop",
            numbers = clips
                .Select(clip => clip.Speed)
                .OfType<string>()
                .Distinct()
                .ToDictionary(name => name, _ => 1),
            triggers = clips
                .SelectMany(clip => clip.Triggers.Select(trigger => (trigger, clip.Name)))
                .ToDictionary(pair => pair.trigger, pair => pair.Name),
            states = clips
                .Select(clip => (State: clip.Name, Played: clip))
                .Concat(
                    Opinions.Join(
                        clips,
                        one => one.Clip,
                        clip => clip.Name,
                        (one, clip) => (one.State, Played: clip)
                    )
                )
                .ToDictionary(
                    one => one.State,
                    one => new
                    {
                        clip = one.Played.Name,
                        speed = one.Played.Speed,
                        next = one.Played.Next,
                    }
                ),
            clips = clips.ToDictionary(
                clip => clip.Name,
                clip => new
                {
                    length = Math.Round(clip.Length, 4),
                    loop = clip.Loops,
                    flipbook = new
                    {
                        path = shown,
                        rate = Clip.Rate,
                        sprites = clip.Frames.Select(sprite).ToArray(),
                    },
                    curves = curves?.Invoke(clip),
                }
            ),
        };
}
