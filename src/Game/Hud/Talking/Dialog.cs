using System.Text.Json;
using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>
/// A box in which somebody talks, line by line. A tap finishes the line or leads to the next one. However the box goes away,
/// who opened it is told once.
/// </summary>
public partial class Dialog : Component
{
    private const string Folder = "maps/";

    /// <summary>Stands in a text for the points of the song.</summary>
    private const string Score = "{score}";

    /// <summary>Names the text; counts for more than what <see cref="Load(string, Action)"/> is given.</summary>
    public string dialogTextId = "";

    /// <summary>For texts that are not translated, and where no other is found.</summary>
    public TextAsset? dialogTextAsset;

    /// <summary>By language.</summary>
    public List<TextAsset> listDialogTextAsset = [];

    /// <summary>Only those who play the story want to hear it.</summary>
    public bool isPartOfStory;

    /// <summary>Say one line, by chance.</summary>
    public bool isRandomText;
    public bool hasSound = true;

    private List<DialogLine> lines = [];
    private int lineIndex = -1;
    private Action? onEnd;

    [Promised]
    public void Load() => Load(dialogTextId, null);

    /// <param name="textId">The path of the text.</param>
    public void Load(string textId, Action? whenOver)
    {
        // On a stage it would move with it.
        if (Get<Canvas>() != null)
            GameObject.SetParent(null, keepWorld: false);
        defaultPlayerSound ??= World.Resources.Load<AudioClip>("Audio/pixelText");
        lines = ReadText(textId);
        if (isRandomText && lines.Count > 1)
            lines = [lines[World.Random.Next(lines.Count)]];
        onEnd = whenOver;
        ShowNextLine();
        if (Line != null)
            GameObject.SetActive(true);
    }

    /// <summary>Finishes the line that is being written, or goes on, or ends after the last one.</summary>
    public void ShowNextLine()
    {
        if (lineIndex >= lines.Count - 1)
        {
            End();
            return;
        }
        if (!typing.IsDone)
        {
            typing.Kill(complete: true);
            return;
        }
        ShowBefore();
        lineIndex++;
        Show(lines[lineIndex]);
    }

    /// <summary>One more who is told when the box is gone.</summary>
    public void WhenOver(Action action) => onEnd += action;

    public void End()
    {
        GameObject.SetActive(false);
        Finish();
    }

    /// <summary>What a tap does. While the game is paused it means nothing.</summary>
    public void OnSkip()
    {
        if (GameStatic.Game is { canTouchedNote: false })
            return;
        ShowNextLine();
        if (hasSound)
            AudioManager2.Instance.PlaySFX("clickText");
    }

    protected override void OnDisabled() => Finish();

    private void Finish()
    {
        typing.Kill();
        voice.Kill();
        var end = onEnd;
        onEnd = null;
        end?.Invoke();
    }

    private List<DialogLine> ReadText(string textId)
    {
        var text = FindText(dialogTextId == "" ? textId : Folder + dialogTextId);
        try
        {
            if (text != null)
                return DialogScript.Read(text.Text.Replace(Score, PointsOfSong));
        }
        catch (JsonException damage)
        {
            Log.Error(textId, damage);
        }
        DebugLog.LogError($"Error load text assets {textId}. Creating default empty dialogue.");
        return [new(Player, "", ":Sorry, dialogue not found.")];
    }

    private static string PointsOfSong =>
        TextFormatUtil.FormatThousands(GameStatic.Game?.Score.Points ?? 0);

    private TextAsset? FindText(string path)
    {
        if (GameConfig.SETTING_LANGUAGE_ENABLE < 1)
            return dialogTextAsset ?? FindUntranslated(path);
        int language = Language.Index;
        return listDialogTextAsset.ElementAtOrDefault(language)
            ?? Read(Language.Code == "en" ? path : $"{path}-{Language.Code}")
            ?? dialogTextAsset
            ?? FindUntranslated(path);
    }

    private TextAsset? FindUntranslated(string path) =>
        Read(path)
        ?? (path.StartsWith(Folder, StringComparison.Ordinal) ? Read(path[Folder.Length..]) : null)
        ?? Read(Path.GetFileName(path));

    private TextAsset? Read(string path) => World.Resources.Load<TextAsset>(path);
}
