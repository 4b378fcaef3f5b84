/*
 * Ties two modes to one unlock week: ACappellaModeLocker inherits UnlockWeek and replaces only the
 * warning, so a change to the week here moves both. Each warning goes through Translated with its
 * {0} still unfilled.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Simulator;

public class CharacterTestModeLocker : ModeLocker
{
    protected override int UnlockWeek => GameConfig.CHARACTER_TEST_MODE_UNLOCK_WEEK;

    protected override string Warning =>
        "Clear {0} in STORY MODE to unlock.\n----------------\n<color=#1AA200>Play test your character</color>".Translated();
}

/// <summary>For songs without their band, which open together with the character test.</summary>
public sealed class ACappellaModeLocker : CharacterTestModeLocker
{
    protected override string Warning =>
        "Clear {0} in STORY MODE to unlock.\n----------------\n<color=#1AA200>Sing without the band.</color>".Translated();
}
