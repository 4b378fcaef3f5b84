using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Lets the living stage fill its window, however high that is, and keeps what stands on it where it is seen.</summary>
internal sealed class StageFraming : Component
{
    /// <summary>How far the stage goes on under the sheet below it.</summary>
    public const float Overlap = 60;

    /// <summary>Of the stage for a unit of the screen, where there is room enough.</summary>
    private const float Scale = 0.00768f;

    /// <summary>The lower edge of what is seen in a low window.</summary>
    private const float Ground = 1.83f;

    /// <summary>From where to where there is scenery.</summary>
    private const float Floor = 0.95f;
    private const float Sky = 5.69f;

    /// <summary>Four lanes with their edges.</summary>
    private const float LanesWidth = 7f;

    /// <summary>In a wide window they leave room beside them.</summary>
    private const float Widest = Space.Width + 2 * Space.Edge;

    /// <summary>The same for a singer, where the stage is seen beside the screen.</summary>
    private const float LargeHeight = 3.7f;

    public required LiveStage stage;

    /// <summary>As wide as the window, up to a point, for what is as large as in a song. It stands on the sheet's edge.</summary>
    public required GameObject front;

    /// <summary>Whether the list leaves it no room on the screen.</summary>
    public bool isOnlyBeside;

    private bool isMany;

    /// <summary>Fills the screen down to the sheet that the list of the kind lies on.</summary>
    public void Fit(SkinKind kind)
    {
        var window = Transform.Rectangle!;
        isMany = kind.IsMany;
        isOnlyBeside = false;
        if (isMany)
        {
            window.Size = new(0, Wardrobe.HighSheet + Overlap);
            window.Across(Anchor.Top, 0, 0);
        }
        else
            window.Fill(new(0, Wardrobe.LowSheet - Overlap, 0, 0));
    }

    protected override void OnLateFrame()
    {
        var window = Transform.Rectangle!.Size;
        bool isLarge = isMany && StageBeside.HasRoom(World);
        stage.camera.IsEnabled = !isLarge && !isOnlyBeside;
        float height = isLarge ? LargeHeight : MathF.Min(Scale * window.Y, Sky - Floor);
        float middle = MathF.Min(Ground + height / 2, Sky - height / 2);
        stage.camera.size = height / 2;
        stage.camera.Transform.LocalPosition = new(0, middle);
        float unit = height / window.Y;
        front.Transform.LocalPosition = new(0, middle - height / 2 + Overlap * unit);
        front.Transform.LocalScale = new(MathF.Min(window.X, Widest) * unit / LanesWidth);
    }
}
