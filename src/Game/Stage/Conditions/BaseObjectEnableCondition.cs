using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>Something that has to hold for an object to be there.</summary>
public abstract class BaseObjectEnableCondition : Component
{
    public abstract bool Holds();
}

public sealed class ObjectEnableByGameModeCondition : BaseObjectEnableCondition
{
    public List<GameMode> gameModes = [];

    /// <summary>Holds in all others instead.</summary>
    public bool notInMode;

    public override bool Holds() =>
        (PresentPlay.ins is { } play && gameModes.Contains(play.Mode)) != notInMode;
}

/// <summary>Asks what is stored. What the file of a stage stores itself comes first, and changes nothing else.</summary>
public sealed class ObjectEnableByPlayerPref : BaseObjectEnableCondition, IClipTarget
{
    private static readonly ClipCalls<ObjectEnableByPlayerPref> Calls =
        new ClipCalls<ObjectEnableByPlayerPref>()
            .OnText(nameof(SetEnable), static (one, text) => one.Remember(text))
            .OnInteger(
                nameof(SetEnable),
                static (one, flag) => one.Remember(flag == 0 ? "" : one.value)
            );

    public string key = "";
    public string value = "";

    ClipCalls IClipTarget.ClipCalls => Calls;

    private string OwnKey => RememberedName.Of(nameof(ObjectEnableByPlayerPref), key);

    public override bool Holds() =>
        World.Preferences.GetText(OwnKey, World.Preferences.GetText(key)) == value;

    public void SetEnable(string text) => World.Preferences.SetText(key, text);

    public void SetEnable(bool isOn)
    {
        if (isOn)
            SetEnable(value);
        else
            World.Preferences.Delete(key);
    }

    private void Remember(string text) => World.Preferences.SetText(OwnKey, text);
}

/// <summary>Asks whole numbers of <see cref="GameConfig"/>. Names that it does not have are passed over.</summary>
public sealed class ObjectEnableByMultiGameConfig : BaseObjectEnableCondition
{
    public List<string> gameConfigVariableName = [];

    /// <summary>0 wants all of them above 0, 1 at least one; any other mode always holds.</summary>
    public int conditionMode;

    public override bool Holds()
    {
        var values = gameConfigVariableName.Select(GameConfig.FindNumber).OfType<int>();
        return conditionMode switch
        {
            0 => values.All(value => value > 0),
            1 => values.Any(value => value > 0),
            _ => true,
        };
    }
}

public sealed class ObjectEnableByScreenOrientation : BaseObjectEnableCondition
{
    public List<ScreenOrientation> screenOrientationAvaiables = [];

    public override bool Holds() => screenOrientationAvaiables.Contains(World.Screen.Orientation);
}

/// <summary>Holds in what developers build for themselves, never in a game that players get.</summary>
public sealed class ObjectEnableByTestBuildCondition : BaseObjectEnableCondition
{
    public override bool Holds() =>
#if DEBUG
        true;
#else
        false;
#endif
}
