/*
 * Works on the play list that SetupBoxesFromOriginal has just copied, as the last step of Take.
 * ProcessData maps the notes, thins chords, marks main notes and counts turns, each step building
 * on the notes as the one before left them. SetupNoteMainOrSub can also run again on its own.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Chart;

/// <summary>Prepares the notes for playing, once the chart is read.</summary>
public partial class LevelData
{
    public virtual void ProcessData()
    {
        MapNotes();
        ThinChords();
        SetupNoteMainOrSub();
        SetupTurnInfo();
    }

    /// <summary>Again when the player switches the effect for chords while the song plays.</summary>
    public void SetupNoteMainOrSub()
    {
        if (
            GameConfig.MULTI_NOTE_HIT_FADE_EFFECT_ENABLE == 0
            // The food run has no shadows that could sing the lesser notes of a chord.
            || PresentPlay.ins is null or { Mode: GameMode.Food }
        )
            return;
        // All marks are reset first, so that switching the effect off leaves every note a main
        // note.
        foreach (var note in boxes)
            (note.isMainNote, note.isSetupMainSub) = (true, false);
        if (SettingController.MultiNoteHitEffectEnable)
            MainNotes.Find(boxes, GameConfig.MIN_TIME_SHOW_MULTI_NOTE_HIT_FADE_EFFECT);
    }

    public void SetupTurnInfo()
    {
        // Loose notes take no part in turns. They are looked for after MapNotes, in the mapped
        // copies.
        var sung = mapData?.noteMappingData is { } mapping
            ? boxes.FindAll(note => !mapping.IsLoose(note))
            : boxes;
        foreach (var side in Kinds.BySide(sung))
            Turns.Count(side, GameConfig.MIN_TIME_BETWEEN_TWO_TURN);
    }

    private void MapNotes()
    {
        if (mapData?.noteMappingData is not { } mapping)
            return;
        // Pairs notes by place, so both lists must still have the same order. The item is looked
        // up by the note as read, and only the played copy changes.
        foreach (var (read, played) in boxesOriginal.Zip(boxes))
            if (!played.isGenerate)
                mapping
                    .FindMappingItem(read.note_id, read.note_tag, read.mustHitSection)
                    ?.ApplyTo(played);
    }

    private void ThinChords()
    {
        if (
            !SettingController.IsCombineNote
            || LevelController.ins
                is not { Play.Difficulty: GameDifficulty.easy or GameDifficulty.normal } state
        )
            return;
        // Takes only the side that the player has, which is the other one when swapped. The list
        // is new but holds the same notes, so changes to them show in boxes. At 120 bpm a beat is
        // 0.5 seconds.
        CrowdedChords.Thin(
            boxes.FindAll(note => !note.isGenerate && note.mustHitSection != state.Play.IsSwapped),
            time => 60 / BpmByTime(time) * GameConfig.NUM_BEAT_COMBINE_NOTE,
            World.Random
        );
    }
}
