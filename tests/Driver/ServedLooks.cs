using Lanternfall.Game.Frame;

namespace Lanternfall.Driving;

/// <summary>Where a server keeps its lists of looks.</summary>
public static class ServedLooks
{
    /// <param name="content">The address of all its content, with a slash at the end.</param>
    public static void TakeFrom(string content)
    {
        GameConfig.NOTE_CLOUD_URL = content + "ListNoteResourceCollection";
        GameConfig.HEALTHBAR_CLOUD_URL = content + "HealthBarResourceCollection";
        GameConfig.TOUCH_EFFECT_CLOUD_URL = content + "TouchEffectResourceCollection";
        GameConfig.COMBO_TEXT_EFFECT_CLOUD_URL = content + "ComboTextResourceCollection";
        GameConfig.COMBO_TEXT_EACH_TURN_CLOUD_URL = content + "ComboTextEachTurnResourceCollection";
        GameConfig.COUNT_DOWN_START_GAME_CLOUD_URL =
            content + "CountDownStartGameResourceCollection";
    }
}
