using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>
/// Reveals a text line by line on the beat. In the file a page ends where a line begins with "--"; "--" also separates the
/// lines of a page, and "++" its versions, of which chance picks one. After the last page the object goes.
/// </summary>
public sealed class SetUITextFromFile : Component, IClipTarget
{
    private static readonly ClipCalls<SetUITextFromFile> Calls =
        new ClipCalls<SetUITextFromFile>().On(nameof(OnClick), static one => one.OnClick());

    public Label? uiText;
    public TextAsset? textFile;

    /// <summary>For how many beats the lines stand, one after the other and from the start again.</summary>
    public float[] textDisplayBeat = [3, 1, 2, 1, 1, 2, 1, 1, 1, 1, 1, 1];
    public float bpm = 103;

    private string[] pages = [];
    private int pageIndex;

    ClipCalls IClipTarget.ClipCalls => Calls;

    /// <summary>The player wants to read on.</summary>
    public void OnClick()
    {
        pageIndex++;
        StopRoutines();
        StartRoutine(Reveal());
    }

    protected override void OnFirstFrame()
    {
        pages = textFile?.Text.ReplaceLineEndings("\n").Split("\n--") ?? [];
        StartRoutine(Reveal());
    }

    private IEnumerator Reveal()
    {
        float secondsPerBeat = 60 / bpm;
        for (int lines = 0; pageIndex < pages.Length && uiText != null; pageIndex++)
        {
            var versions = pages[pageIndex].Split("++");
            var version = versions[World.Random.Next(versions.Length)];
            uiText.Text = "";
            foreach (var line in version.Split("--"))
            {
                uiText.Text += "\n" + line.Trim().Translated().ToUpperInvariant();
                float beats = textDisplayBeat[lines++ % textDisplayBeat.Length];
                yield return Wait.Seconds(beats * secondsPerBeat);
            }
        }
        GameObject.Destroy();
    }
}
