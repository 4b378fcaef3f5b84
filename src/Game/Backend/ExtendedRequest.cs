using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>Base of what cloud functions are asked with: it tells who asks.</summary>
public abstract class ExtendedRequest : IBackendRecord
{
    public string deviceId = World.Current.Data.DeviceId;
    public string gamePackageId = ApplicationInfo.Identifier;
    public string os = "android";
}
