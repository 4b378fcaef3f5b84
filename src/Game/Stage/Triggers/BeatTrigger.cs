using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>
/// Fires on every so many beats, steps and sections of the song, from the first on: those with number 0 pass silently.
/// </summary>
public sealed class BeatTrigger : Component
{
    public int numSection = 1;

    /// <summary>What is left of the number of a section that fires, when it is divided by <see cref="numSection"/>.</summary>
    public int numSectionOffset;
    public DoTrigger?[] OnSectionTrigger = [];
    public int numBeat = 1;

    /// <inheritdoc cref="numSectionOffset"/>
    public int numBeatOffset;
    public DoTrigger?[] OnBeatTrigger = [];
    public int numStep = 1;

    /// <inheritdoc cref="numSectionOffset"/>
    public int numStepOffset;
    public DoTrigger?[] OnStepTrigger = [];

    private int lastSection;
    private int lastBeat;
    private int lastStep;

    public void CheckAndTrigger()
    {
        if (GameStatic.Game?.musicController is not { } clock)
            return;
        var (section, beat, step) = (clock.currentSection, clock.currentBeat, clock.currentStep);
        Check(beat, ref lastBeat, numBeat, numBeatOffset, OnBeatTrigger);
        Check(step, ref lastStep, numStep, numStepOffset, OnStepTrigger);
        Check(section, ref lastSection, numSection, numSectionOffset, OnSectionTrigger);
    }

    protected override void OnEnabled() => BeatTriggerManager.instance?.AddObject(this);

    protected override void OnDisabled() => BeatTriggerManager.instance?.RemoveObject(this);

    private static void Check(int now, ref int last, int every, int offset, DoTrigger?[] triggers)
    {
        if (now <= last || every == 0 || now % every != offset)
            return;
        triggers.TriggerAll();
        last = now;
    }
}
