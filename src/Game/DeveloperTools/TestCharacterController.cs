/*
 * Turns key presses into poses of the first character in the scene, so that its animations can be
 * tried without a song. Each frame reads the mode keys first, then presses, then releases, then
 * the special keys. The two mode flags decide which of the character's methods a lane key calls.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>Drives a character's poses: the arrows are its lanes, and 0, 1 and 2 choose between held, short and missed notes.</summary>
public sealed class TestCharacterController : Component
{
    private static readonly Key[] Lanes =
    [
        Key.LeftArrow,
        Key.DownArrow,
        Key.UpArrow,
        Key.RightArrow,
    ];

    /// <summary>Plays the special animations where there is no character.</summary>
    public Animator? animator;
    public string[] specialAnims = ["jump"];

    /// <summary>For <see cref="specialAnims"/>, in their order.</summary>
    public Key[] specialKeys = [Key.Space];

    /// <summary>
    /// Looked for once, on the first frame. It stays null in a scene without a character; the
    /// arrows then do nothing and special animations go to the animator.
    /// </summary>
    public Character? character { get; private set; }
    public bool isShortNoteMode { get; private set; }
    public bool isMissMode { get; private set; }

    private Keyboard Keyboard => World.Input.Keys;

    protected override void OnFirstFrame()
    {
        character = World.FindFirst<Character>();
        Get<BPMTick>()?.Add(character?.GameObject);
    }

    protected override void OnFrame()
    {
        // Comes first, so that a digit and an arrow pressed in the same frame already use the new
        // mode.
        ChooseMode();
        for (int lane = 0; lane < Lanes.Length; lane++)
            if (Keyboard.WasPressed(Lanes[lane]))
                Press(lane);
        // Only a held note has an end to report; short and missed ones are done with the press.
        for (int lane = 0; lane < Lanes.Length; lane++)
            if (Keyboard.WasReleased(Lanes[lane]) && !isShortNoteMode && !isMissMode)
                character?.SingLongEnd(lane);
        // Pairs by position and stops at the shorter list, so a key without an animation is
        // ignored.
        foreach (var (key, animation) in specialKeys.Zip(specialAnims))
            if (Keyboard.WasPressed(key))
                PlaySpecial(animation);
    }

    private void ChooseMode()
    {
        // Both flags are set together, so at most one is true; neither means held notes, as at the
        // start. If several digits come in one frame, the highest wins.
        if (Keyboard.WasPressed(Key.Alpha0))
            (isShortNoteMode, isMissMode) = (false, false);
        if (Keyboard.WasPressed(Key.Alpha1))
            (isShortNoteMode, isMissMode) = (true, false);
        if (Keyboard.WasPressed(Key.Alpha2))
            (isShortNoteMode, isMissMode) = (false, true);
    }

    private void Press(int lane)
    {
        if (isShortNoteMode)
            character?.Sing(lane);
        else if (isMissMode)
            character?.MissNote(lane);
        else
            character?.SingLongStart(lane);
    }

    private void PlaySpecial(string animation)
    {
        if (character != null)
            character.PlayAnimationByName(animation);
        else
            animator?.Play(animation);
    }
}
