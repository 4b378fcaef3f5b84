using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.TilesHop;

/// <summary>Whoever sings is seen in the gate.</summary>
public partial class TilesHopGameController
{
    /// <summary>A note is heard. Before the other side begins, the stage looks there.</summary>
    public virtual void OnBoxTriggerPrefectLine(NoteData note)
    {
        if (note.isTriggerPerfect)
            return;
        note.isTriggerPerfect = true;
        bool isRested = SceneTime - lastNoteFocusTime > GameConfig.MIN_TIME_CHANGE_FOCUS;
        bool isHandedOver = note.nextNote is { } next && next.mustHit != note.mustHit && isRested;
        if (isHandedOver || note.previousNote == null)
            LookTo((note.nextNote ?? note).mustHit, note.tag);
        else if (isFocusOnOpponent == note.mustHit && isRested)
            LookTo(note.mustHit, note.tag);
    }

    public override void FocusCharacter(Character? character)
    {
        if (isFocusingObject || !background.Exists())
            return;
        focusedCharacter = character;
        World.Tweens.Kill(background);
        if (!character.Exists() || isFocusLocked)
        {
            background.Transform.LocalMoveTo(default, DEFAULT_TIME_CAM_FOCUS_ANIMATION);
            return;
        }
        var point = character.GetCenterPosition() with { Y = character.GetFootPosition().Y };
        background.Transform.MoveTo(
            background.Transform.Position - point,
            DEFAULT_TIME_CAM_FOCUS_ANIMATION
        );
    }

    /// <summary>The gate shows singers alone.</summary>
    public override void FocusObject(GameObject one) { }

    private void LookTo(bool isPlayer, string tag)
    {
        var singers = isPlayer ? mapData!.GetMyPlayer(tag) : mapData!.GetOpPlayer(tag);
        FocusCharacter(singers.FirstOrDefault());
        isFocusOnOpponent = !isPlayer;
        lastNoteFocusTime = SceneTime;
    }
}
