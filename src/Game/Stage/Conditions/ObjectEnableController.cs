using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Stage;

/// <summary>Shows its object while a feature is switched on from afar, and all other conditions hold.</summary>
public class ObjectEnableController : Component
{
    /// <summary>Counts where nobody has switched the feature.</summary>
    public int DEFAULT = 1;
    public RemoteFeatureKey name;

    /// <summary>A whole number of <see cref="GameConfig"/> that takes the place of <see cref="DEFAULT"/>.</summary>
    public string defaultVariableName = "";
    public List<BaseObjectEnableCondition> othersObjectEnableCondition = [];

    protected virtual bool IsOn(int value) => value > 0;

    protected override void OnFirstFrame()
    {
        DEFAULT = GameConfig.FindNumber(defaultVariableName) ?? DEFAULT;
        Switch();
        if (RemoteConfig.ins is { } remote)
            remote.onRemoteConfigLoad += Switch;
    }

    protected override void OnDestroyed()
    {
        if (RemoteConfig.ins is { } remote)
            remote.onRemoteConfigLoad -= Switch;
    }

    private void Switch()
    {
        int value = RemoteConfig.GetRemoteInt(GameUtils.GetEnumDescription(name), DEFAULT);
        GameObject.SetActive(
            IsOn(value) && othersObjectEnableCondition.TrueForAll(condition => condition.Holds())
        );
    }
}

/// <summary>Shows its object for some values of the switch only.</summary>
public sealed class GroupObjectEnableController : ObjectEnableController
{
    public int[] objectEnableConfigValues = [];

    protected override bool IsOn(int value) => objectEnableConfigValues.Contains(value);
}
