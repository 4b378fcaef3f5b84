using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Profile;

/// <summary>Every frame that there is.</summary>
public sealed class ListFrameDataMaster
{
    public const string Path = "framesdata/ListFrameDataMaster";
    public const string DEFAULT_FRAME_ID = "default";
    public const string VIP_FRAME_ID = AvatarFrame.TicketId;

    public List<FrameDataMaster> listFrameDataMaster = [];

    /// <summary>The default one for an id that is not known.</summary>
    public FrameDataMaster? GetFrame(string frameId) => Find(frameId) ?? Find(DEFAULT_FRAME_ID);

    private FrameDataMaster? Find(string id) => listFrameDataMaster.Find(frame => frame.id == id);
}
