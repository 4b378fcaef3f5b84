using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>The language, and what takes effect when the game starts.</summary>
public sealed partial class SettingController
{
    private const string LanguageKey = "CurrentLanguage";
    private const int English = 1;

    /// <summary>
    /// An index into <see cref="GameConfig.LANGUAGES_CODE"/>, as it is stored. All that is on the screen follows a change at
    /// once.
    /// </summary>
    public static int CurrentLanguage
    {
        get => Preferences.GetInt(LanguageKey, English);
        set
        {
            Preferences.SetInt(LanguageKey, value);
            InterfaceFonts.Speak(World.Current, CurrentLanguageCode);
            foreach (var text in World.Current.FindAll<TextTranslatorUI>(includeInactive: true))
                text.OnUpdateTextLandguage();
        }
    }

    /// <summary>English for a number that is no language.</summary>
    public static string CurrentLanguageCode => OfLanguage(GameConfig.LANGUAGES_CODE);

    public static string CurrentLanguageName => OfLanguage(GameConfig.LANGUAGES_NAME);

    /// <summary>Takes the system's language, unless one was ever stored.</summary>
    public static void SettingDefaultLanguage()
    {
        if (Preferences.Has(LanguageKey))
            return;
        int index = Array.IndexOf(GameConfig.LANGUAGES_CODE, SystemLanguageCode());
        CurrentLanguage = index < 0 ? English : index;
    }

    /// <summary>Brings to effect what nobody reads at the moment of use.</summary>
    public static void ApplySetting()
    {
        SettingDefaultLanguage();
        InterfaceFonts.Speak(World.Current, CurrentLanguageCode);
        QualityLevels.Apply(Quality);
        SetFPS();
        CurrentVolume = VolumeLevel / (float)MaxVolumeLevel;
        ApplyVolume();
    }

    /// <summary>A system that names the script of its Chinese, simplified or traditional, starts in English.</summary>
    private static string SystemLanguageCode()
    {
        var language = CultureInfo.CurrentUICulture;
        if (language.TwoLetterISOLanguageName != "zh")
            return language.TwoLetterISOLanguageName;
        return language.Name.StartsWith("zh-Han", StringComparison.Ordinal) ? "en" : "zh-CN";
    }

    private static string OfLanguage(string[] texts)
    {
        int index = CurrentLanguage;
        return texts[index >= 0 && index < texts.Length ? index : English];
    }
}
