using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Frame;

/// <summary>The language that the player reads.</summary>
public static class Language
{
    public const int English = 1;
    private const string Key = "CurrentLanguage";

    /// <summary>An index into <see cref="GameConfig.LANGUAGES_CODE"/>, as it is stored.</summary>
    public static int Index
    {
        get => Preferences.GetInt(Key, English);
        set => Preferences.SetInt(Key, value);
    }

    public static bool WasChosen => Preferences.Has(Key);

    /// <summary>Such as "en", which also stands for a number that is no language.</summary>
    public static string Code => Of(GameConfig.LANGUAGES_CODE);

    /// <summary>In its own words.</summary>
    public static string Name => Of(GameConfig.LANGUAGES_NAME);

    private static Preferences Preferences => World.Current.Preferences;

    private static string Of(string[] texts)
    {
        int index = Index;
        return texts[index >= 0 && index < texts.Length ? index : English];
    }
}
