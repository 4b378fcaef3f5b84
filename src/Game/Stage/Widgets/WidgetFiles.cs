/*
 * Enters the widget types one by one in ComponentTypes and keeps nothing itself.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Stage;

/// <summary>What the interface that a stage brings may be made of.</summary>
public static class WidgetFiles
{
    /// <summary>
    /// Setting stays off this list: its settingName can be any preference, and ChangeSetting writes
    /// to it.
    /// </summary>
    public static void Register()
    {
        ComponentTypes.Register<Button>();
        ComponentTypes.Register<Joystick>();
        ComponentTypes.Register<NumberRunning>();
        ComponentTypes.Register<NumberSprite>();
        ComponentTypes.Register<TextScroller>();
        // The only type here that states a weight; the other calls leave it out.
        ComponentTypes.Register<SetUITextFromFile>(weight: 20);
        ComponentTypes.Register<CustomSelectOptionUI>();
        ComponentTypes.Register<TextEllipsis>();
        ComponentTypes.Register<LoadingCircle>();
        ComponentTypes.Register<RotationLoop>();
        ComponentTypes.Register<UIManager>();
        ComponentTypes.Register<TimeCountDown>();
        ComponentTypes.Register<TextTranslatorUI>();
    }
}
