using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>
/// What is pressed. Amber is for what most players want, at most once a card, and is pressed by Enter too; paper for the rest; berry for what cannot be
/// undone.
/// </summary>
public static class Buttons
{
    internal const float TextShare = 0.5f;
    private const float IconShare = 0.58f;

    public static Button AddButton(
        this GameObject parent,
        string english,
        Vector2 size,
        Skin skin,
        Icon? icon = null
    )
    {
        var button = parent.AddPressable(english, size, skin);
        var content = button.AddContent(size);
        if (icon is { } sign)
            content.AddIcon(sign, size.Y * IconShare, skin.Ink).MovesWithButton();
        content.AddText(english, new TextStyle(size.Y * TextShare, skin.Ink)).MovesWithButton();
        // Nobody watches an advert by mistake.
        if (skin == Skin.Amber && icon != Icon.Ad)
            button.GameObject.Add<MainButton>();
        return button;
    }

    /// <summary>Round, or with round corners.</summary>
    public static Button AddIconButton(
        this GameObject parent,
        Icon icon,
        Skin skin,
        float across = Space.IconButton,
        bool isSquare = false
    )
    {
        var button = parent.AddPressable(
            icon.ToString(),
            new(across),
            skin,
            isSquare ? across * 0.6f : null
        );
        button.GameObject.AddIcon(icon, across * 0.62f, skin.Ink).MovesWithButton();
        return button;
    }

    /// <summary>A button without content; give each part of it <see cref="MovesWithButton"/>.</summary>
    /// <param name="radius">Of its corners, as <see cref="Pressable"/> has it; none for round ends.</param>
    public static Button AddPressable(
        this GameObject parent,
        string name,
        Vector2 size,
        Skin skin,
        float? radius = null
    )
    {
        var button = new GameObject(name, parent).Add<Button>();
        button.Rectangle.SizeOffset = size;
        button.AddFace(skin, radius);
        return button.Sounding(
            skin == Skin.Amber ? ButtonSoundType.se_bt_ok : ButtonSoundType.se_bt
        );
    }

    /// <summary>Lets a press on it be heard. What comes of the press may have a sound of its own, which then is the only one.</summary>
    public static T Sounding<T>(this T control, ButtonSoundType sound = ButtonSoundType.se_bt)
        where T : Control
    {
        control.GameObject.GetOrAdd<ButtonSound>().buttonType = sound;
        return control;
    }

    /// <summary>Lets the back key, which is Escape on a keyboard, press it whenever a finger could.</summary>
    public static Button TakesBackKey(this Button button)
    {
        button.GameObject.Add(new ButtonKey { key = Key.Escape });
        return button.Sounding(ButtonSoundType.se_bt_cancel);
    }

    /// <summary>Makes a button with words as wide as they are in each language.</summary>
    public static Button FitsWords(this Button button)
    {
        var (face, content) = (button.GameObject.Children[0], button.GameObject.Children[1]);
        face.Transform.Rectangle!.IsFree = true;
        content.Transform.Rectangle!.FitWidth = true;
        button.GameObject.Add(new Row { FillAcross = true });
        button.Rectangle.FitWidth = true;
        return button;
    }

    /// <summary>Lets a part of a button go down with it, and pale when the button is of no use.</summary>
    /// <param name="fades">For what has colours of its own.</param>
    public static T MovesWithButton<T>(this T part, bool fades = false)
        where T : Graphic
    {
        part.GameObject.Add(
            new StateLook
            {
                pressed = new() { shift = new(0, -Pressable.Travel / PaperPiece.Unit) },
                disabled = new() { color = fades ? new SKColorF(1, 1, 1, 0.5f) : Skin.Unlit.Ink },
            }
        );
        return part;
    }

    /// <summary>Where the parts of a button stand beside each other in its middle.</summary>
    internal static GameObject AddContent(this Button button, Vector2 size)
    {
        var content = new GameObject("content", button.GameObject).Add(
            new Row
            {
                Align = new(0.5f),
                FillAcross = true,
                Padding = new(size.Y * 0.35f, 0),
                Spacing = new(size.Y * 0.12f, 0),
            }
        );
        content.Transform.Rectangle!.Fill();
        return content.GameObject;
    }

    internal static ButtonFace AddFace(this Control control, Skin skin, float? radius)
    {
        var face = control.GameObject.AddPiece("face", default, null);
        face.Rectangle.Fill();
        return face.GameObject.Add(
            new ButtonFace
            {
                Skin = skin,
                radius = radius,
                onPaper = control.GameObject.IsPaper(),
            }
        );
    }
}
