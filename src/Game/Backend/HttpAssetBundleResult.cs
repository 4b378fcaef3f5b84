using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Backend;

/// <summary>A bundle that was downloaded or lay on the device.</summary>
/// <param name="Bundle">None when the file holds no bundle.</param>
public sealed record HttpAssetBundleResult(ResourceBundle? Bundle);
