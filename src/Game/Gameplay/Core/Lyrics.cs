using Lanternfall.Engine;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Lines of text that a chart shows on the stage.</summary>
internal static class Lyrics
{
    /// <summary>The item names the place, the text and its colour; the first and the last may be missing.</summary>
    public static void Show(MapData stage, NoteEventItem item)
    {
        var named =
            item.mappingEventData1 == "" ? null : stage.GameObject.Find(item.mappingEventData1);
        var line =
            named?.Get<TextAnimation>()
            ?? stage.GameObject.InChildren<TextAnimation>(includeInactive: true);
        if (line == null)
            Log.Warning("Can not find TextAnimation component InGameShowText");
        else
            line.Play(Coloured(TextOf(item), item.mappingEventData3.Replace("\"", "")));
    }

    private static string TextOf(NoteEventItem item)
    {
        int language = Language.Index;
        return
            GameConfig.SETTING_LANGUAGE_ENABLE > 0
            && language >= 0
            && language < item.mappingEventData2List.Count
            ? item.mappingEventData2List[language]
            : item.mappingEventData2;
    }

    private static string Coloured(string text, string colour) =>
        colour == "" ? text : $"<color=#{colour}>{text}</color>";
}
