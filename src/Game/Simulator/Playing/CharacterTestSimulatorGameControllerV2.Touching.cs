using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Simulator;

/// <summary>The player's voice, and the notes that call for it.</summary>
public sealed partial class CharacterTestSimulatorGameControllerV2
{
    private readonly NextNoteFingers fingers;

    /// <summary>The player sings, so there is something to hear.</summary>
    internal bool IsHeard { get; private set; }

    /// <summary>When the player's last note is over, in the music.</summary>
    private float lastPlayerNoteEnd;

    public CharacterTestSimulatorGameControllerV2() => fingers = new(this, Press);

    public override void HandleTouch() => fingers.Step(GameConfig.OFFSET_PAUSE_TUTORIAL_POS_Y);

    /// <summary>Only presses at the lanes hit.</summary>
    public override void HandleTouchOnNote(
        BoxBase box,
        int touchIndex,
        Vector2 point,
        Vector2 touchPoint
    )
    {
        base.HandleTouchOnNote(box, touchIndex, point, touchPoint);
        ResumeTutorial();
    }

    /// <summary>The voices are heard as long as the player sings.</summary>
    public override void HandleTouchSuccessNote(BoxBase box)
    {
        if (!box.isOpponent)
        {
            lastPlayerNoteEnd = box.noteStartTime + box.midiLengthNote;
            LetVoicesBeHeard(true);
        }
        else if (box.noteStartTime - lastPlayerNoteEnd > GameConfig.OFFSET_TIME_TURN_OFF_BF_VOICE)
            LetVoicesBeHeard(false);
    }

    public override void MissPressButton(int lane, bool isSecondLaneSet) =>
        PlayTouchAnim(lane, isSecondLaneSet);

    public override void TruePressButton(bool isOpponent)
    {
        if (!isOpponent)
            Haptics.Medium();
        StageFocus.KeepTurn();
    }

    /// <summary>A note at the line does not bring the voices back by itself.</summary>
    public override void OnBoxTriggerPrefectLine(BoxBase box)
    {
        if (!box.isTriggerPerfect)
            box.OnTriggerPerfect();
    }

    public override TextScoreBonusEffect? GetTextScoreBonusEffect(TextScoreBonusEffect? template)
    {
        var text = base.GetTextScoreBonusEffect(template);
        text?.GameObject.SetParent(defaultMapObject);
        return text;
    }

    public override Vector2? FindTouchedPoint(Vector2 touch) => mainCamera.ScreenToWorld(touch);

    private void LetVoicesBeHeard(bool isHeard)
    {
        IsHeard = isHeard;
        musicController!.musicPlayer!.SetVolume(Voices, isHeard ? 1 : 0);
    }

    private void Press(BoxBase next, int finger, Vector2 point)
    {
        HandleTouchOnNote(next, finger, point, point);
        next.touchIndex = finger;
        float early = next.noteStartTime - musicController!.GetCurrentTimePlay();
        if (early > GameConfig.OFFSET_TIME_MUST_UPDATE_MUSIC_TIME)
            Jumps.GoOnTo(next.noteStartTime);
    }
}
