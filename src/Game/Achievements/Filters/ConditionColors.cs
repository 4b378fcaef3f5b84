namespace Lanternfall.Game.Achievements;

/// <summary>How conditions are coloured, as text markup names it.</summary>
public static class ConditionColors
{
    public const string NotMetColor = "#FF0000";
    public const string MetColor = "#00FF00";

    public static string For(bool isMet) => isMet ? MetColor : NotMetColor;
}
