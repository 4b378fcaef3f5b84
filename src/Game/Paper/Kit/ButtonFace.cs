using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>The sheet that a button or another control is, in all its states.</summary>
public sealed class ButtonFace : ControlLook
{
    /// <summary>Of its corners, as <see cref="Pressable"/> has it; none for round ends.</summary>
    public float? radius;
    public bool onPaper;

    private Control? control;

    /// <summary>May change at any time, such as when a song is unlocked.</summary>
    [Setting]
    public Skin Skin
    {
        get;
        set
        {
            field = value;
            if (control.Exists())
                Show(control);
        }
    } = Skin.Paper;

    protected override void Show(Control shown)
    {
        control = shown;
        Get<Painting>()!.Artwork = new Pressable(Skin, radius, onPaper, shown.VisualState);
    }
}
