using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>The targets at the hit line: which ones, and where.</summary>
public partial class GameController
{
    /// <summary>One a lane, for targets without a controller.</summary>
    internal ImageAnimate[] listTouchEffect = [];

    /// <summary>The same of the second tap area.</summary>
    internal ImageAnimate[] listNoteTargetEffect = [];
    internal TapAreaController? tapAreaController;
    internal TapAreaController? tapAreaController2;

    /// <summary>Before the layout is fitted to the screen.</summary>
    internal float tapAreaPositionY;

    /// <inheritdoc cref="tapAreaPositionY"/>
    internal float perfectLinePositionY;

    /// <summary>The player's own, in milliseconds: notes come later by so much.</summary>
    internal float noteTimeDelay;

    public virtual IEnumerator SetupTapAreas()
    {
        yield break;
    }

    /// <summary>Whether there is a second tap area.</summary>
    public virtual bool IsNoteUpLayout() => isNoteDownToUp || isTwoBrawlerMode;

    public virtual void LoadTapAreaPositionConfig() { }

    public virtual float CalculateTapAreaPositionY() => 0;

    /// <summary>Leads the tap areas to their places. Notes keep their time.</summary>
    public virtual void UpdateTapAreaPosition(float duration) { }

    public virtual void RefreshTapAreaPosition() { }

    /// <summary>Replaces the targets while the song runs.</summary>
    public virtual void ChangeTapArea(GameObject template) { }

    public virtual void SetTapAreaTransparent() { }

    public virtual void LoadNoteTimeDelayConfig() { }
}
