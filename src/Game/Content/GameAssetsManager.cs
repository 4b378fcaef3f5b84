using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Content;

/// <summary>Holds what every screen with players on it needs, for the whole run.</summary>
public sealed class GameAssetsManager : Singleton<GameAssetsManager>
{
    public ListFrameDataMaster? listFrameDataMaster;

    /// <summary>None for an id that is not known, and for a frame that the game draws itself.</summary>
    [Promised]
    public Sprite? GetFrameSprite(string frameId) =>
        listFrameDataMaster?.listFrameDataMaster.Find(frame => frame.id == frameId)?.sprite;

    protected override void Init() =>
        listFrameDataMaster ??= World.Resources.Load<ListFrameDataMaster>(ListFrameDataMaster.Path);
}
