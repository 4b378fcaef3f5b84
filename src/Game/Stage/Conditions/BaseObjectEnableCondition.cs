using Lanternfall.Engine.Scenes;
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
        (LevelController.ins is { } level && gameModes.Contains(level.gameMode)) != notInMode;
}

public sealed class ObjectEnableByPlayerPref : BaseObjectEnableCondition
{
    public string key = "";
    public string value = "";

    public override bool Holds() => World.Preferences.GetText(key) == value;

    public void SetEnable(string text) => World.Preferences.SetText(key, text);

    public void SetEnable(bool isOn)
    {
        if (isOn)
            SetEnable(value);
        else
            World.Preferences.Delete(key);
    }
}
