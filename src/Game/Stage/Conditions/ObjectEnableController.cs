using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings.Remote;

namespace Lanternfall.Game.Stage.Conditions;

/// <summary>Shows its object while a feature is switched on from afar, and all other conditions hold.</summary>
public sealed class ObjectEnableController : Component
{
    /// <summary>Counts where nobody has switched the feature.</summary>
    public int DEFAULT = 1;
    public RemoteFeatureKey name;
    public List<BaseObjectEnableCondition> othersObjectEnableCondition = [];

    /// <summary>The values of the switch that show it; without any, all above 0.</summary>
    public List<int> objectEnableConfigValues = [];

    protected override void OnFirstFrame()
    {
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
        bool isOn =
            objectEnableConfigValues.Count == 0
                ? value > 0
                : objectEnableConfigValues.Contains(value);
        GameObject.SetActive(
            isOn && othersObjectEnableCondition.TrueForAll(condition => condition.Holds())
        );
    }
}
