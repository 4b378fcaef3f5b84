namespace Lanternfall.Art.Skins;

/// <summary>A small world that players dress their songs in. They collect its sets one by one and may mix them.</summary>
/// <param name="Id">Names its folder, and its sets in the collections of the game.</param>
public sealed record Theme(
    string Id,
    NoteSet Notes,
    TouchSet Touch,
    BarSet Bar,
    WordSet Words,
    CountdownSet Countdown,
    PauseSet Pause,
    FrameSet Frame
)
{
    private SkinSet[] Sets => [Notes, Touch, Bar, Words, Countdown, Pause, Frame];

    public IEnumerable<Action<string>> Albums =>
        Sets.Select(set => new Action<string>(content => set.Save(content, Id)));
}
