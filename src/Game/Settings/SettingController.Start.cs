using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>The language, and what takes effect when the game starts.</summary>
public sealed partial class SettingController
{
    /// <summary>The number of the <see cref="Language"/>. All that is on the screen follows a change at once.</summary>
    public static int CurrentLanguage
    {
        get => Language.Index;
        set
        {
            Language.Index = value;
            Speak();
            foreach (var text in World.Current.FindAll<TextTranslatorUI>(includeInactive: true))
                text.OnUpdateTextLandguage();
        }
    }

    [Promised]
    public static string CurrentLanguageCode => Language.Code;

    public static string CurrentLanguageName => Language.Name;

    /// <summary>Takes the system's language, unless one was ever stored.</summary>
    public static void SettingDefaultLanguage()
    {
        if (Language.WasChosen)
            return;
        int index = Array.IndexOf(GameConfig.LANGUAGES_CODE, SystemLanguageCode());
        CurrentLanguage = index < 0 ? Language.English : index;
    }

    /// <summary>Brings to effect what nobody reads at the moment of use.</summary>
    public static void ApplySetting()
    {
        SettingDefaultLanguage();
        Speak();
        QualityLevels.Apply(Quality);
        SetFPS();
        ApplyVolume();
    }

    private static void Speak()
    {
        InterfaceFonts.Speak(World.Current, Language.Code);
        NumberSigns.Speak(Language.Code);
    }

    /// <summary>A system that names the script of its Chinese, simplified or traditional, starts in English.</summary>
    private static string SystemLanguageCode()
    {
        var language = CultureInfo.CurrentUICulture;
        if (language.TwoLetterISOLanguageName != "zh")
            return language.TwoLetterISOLanguageName;
        return language.Name.StartsWith("zh-Han", StringComparison.Ordinal) ? "en" : "zh-CN";
    }
}
