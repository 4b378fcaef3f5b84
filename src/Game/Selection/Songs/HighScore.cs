using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>The best score of a song or a week, whose key is the <see cref="TextTranslatorUI.id"/>. Hidden while there is none.</summary>
public sealed class HighScore : TextTranslatorUI
{
    public GameMode gameMode;

    /// <summary>Says what the number is.</summary>
    public bool hasPrefix = true;

    public void RefreshInfo(GameMode mode, string key)
    {
        int score = LocalProgressStore.GetHighScore(mode, key);
        GameObject.SetActive(score > 0);
        if (score <= 0)
            return;
        (gameMode, id) = (mode, key);
        textUI ??= FindLabel();
        var number = TextFormatUtil.FormatThousands(score);
        if (textUI != null)
            textUI.Text = hasPrefix ? $"{"HighScore".Translated()}: {number}" : number;
    }

    public override void OnUpdateTextLandguage()
    {
        base.OnUpdateTextLandguage();
        RefreshInfo(gameMode, id);
    }

    protected override void OnWake()
    {
        textUI ??= FindLabel();
        base.OnWake();
        OriginText = "";
    }

    private Label? FindLabel() => GameObject.InChildren<Label>(includeInactive: true);
}
