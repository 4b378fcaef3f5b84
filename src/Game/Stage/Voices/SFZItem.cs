namespace Lanternfall.Game.Stage;

/// <summary>
/// One region of a sound font: which notes it serves and where in the clip it lies. Keys are MIDI notes, places are
/// samples. The names are those of the SFZ format; what has no effect on the sound is only kept.
/// </summary>
public sealed class SFZItem
{
    /// <summary>-1 when the region names a range or a centre instead.</summary>
    public int key = -1;
    public int lokey;
    public int hikey;
    public int pan;
    public string loop_mode = "";
    public int pitch_keycenter;
    public string region_label = "";
    public int tune;
    public int offset;
    public int end;
    public int loop_start;

    /// <summary>0 for the region's end.</summary>
    public int loop_end;
    public string sample = "";
    public int lfo06_wave;
    public int lfo06_pitch;
    public int lfo06_pitch_oncc129;
    public int lfo06_pitch_oncc1;
    public string lfo06_freq = "";
    public int amplitude_oncc11;
    public int amplitude_curvecc11;

    /// <summary>The note that sounds as it was recorded.</summary>
    public int GetRootKey() => key == -1 ? pitch_keycenter : key;
}
