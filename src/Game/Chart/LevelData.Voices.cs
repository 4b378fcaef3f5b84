using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Chart;

/// <summary>For voices that are sung from samples, by a chart of their own.</summary>
public partial class LevelData
{
    /// <summary>Tells each note of this voice chart who sings it, by the notes of the song's chart around it.</summary>
    public void PrepareVoiceData(LevelData main, MapData stage)
    {
        VoiceMatch.Match(
            main.boxes,
            boxes,
            main.TimePerBeat * stage.VoiceBpmBefore,
            main.TimePerBeat * stage.VoiceBpmAfter,
            PresentPlay.ins?.IsSwapped ?? false
        );
        (bool Player, bool Opponent) before = (true, false);
        foreach (var note in boxes)
        {
            if (!note.isBfVoice && !note.isOpVoice)
                (note.isBfVoice, note.isOpVoice) = before;
            before = (note.isBfVoice, note.isOpVoice);
        }
        averageBfMidi = AverageMidi(note => note.isBfVoice);
        averageOpMidi = AverageMidi(note => note.isOpVoice);
    }

    /// <summary>Takes the lanes from the pitches.</summary>
    public void CaculateMidi()
    {
        foreach (var note in boxes)
            note.note_id = note.midi % 4;
        averageBfMidi = AverageMidi(note => note.mustHitSection);
        averageOpMidi = AverageMidi(note => !note.mustHitSection);
    }

    private int AverageMidi(Func<BoxBaseData, bool> isMeant)
    {
        var pitches = boxes.Where(isMeant).Select(note => (long)note.midi).ToList();
        return pitches.Count > 0 ? (int)(pitches.Sum() / pitches.Count) : 0;
    }
}
