using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>What charts and stages ask of the cameras.</summary>
public partial class GameController
{
    internal StageFocus StageFocus => field ??= MakeStageFocus();

    /// <inheritdoc cref="StageFocus.FocusCharacter"/>
    public void FocusCharacter(Character? character) => StageFocus.FocusCharacter(character);

    /// <inheritdoc cref="StageFocus.FocusObject"/>
    public void FocusObject(GameObject one) => StageFocus.FocusObject(one);

    /// <inheritdoc cref="StageFocus.SetTimeCameraFocusObject"/>
    public void SetTimeCameraFocusObject(float seconds) =>
        StageFocus.SetTimeCameraFocusObject(seconds);

    /// <inheritdoc cref="StageFocus.CheckFocusCharacterChange"/>
    public void CheckFocusCharacterChange(BoxBase box) => StageFocus.CheckFocusCharacterChange(box);

    /// <inheritdoc cref="StageFocus.LockFocusCharacter"/>
    public void LockFocusCharacter() => StageFocus.LockFocusCharacter();

    public void UnlockFocusCharacter() => StageFocus.UnlockFocusCharacter();

    public void SetCameraSpeed55(float seconds) => StageFocus.cameraMoveTime = seconds;

    public void AddCameraSpeed55(float seconds) => StageFocus.cameraMoveTime += seconds;

    /// <inheritdoc cref="StageFocus.LockFocusAtStart"/>
    public virtual IEnumerator LockFocusAtStart() => StageFocus.LockFocusAtStart();

    /// <summary>The stage moves, so that whoever sings is in the middle.</summary>
    internal virtual bool TurnsToSingers => true;

    private protected virtual StageFocus MakeStageFocus() => new(this);
}
