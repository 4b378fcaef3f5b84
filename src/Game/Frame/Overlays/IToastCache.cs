using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>Takes toasts back that are over.</summary>
public interface IToastCache
{
    void backToCache(GameObject toast);
}
