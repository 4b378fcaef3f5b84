using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Lights a thing that the player has, darkens one that he has not, and frames the one on the stage.</summary>
public sealed class CellLook : Component
{
    private static readonly Skin[] Grounds =
    [
        Skin.Violet,
        Skin.Sky,
        Skin.Leaf,
        Skin.Berry,
        Skin.Gold,
    ];

    private static readonly Skin DarkGround = new(
        Palette.Hex("#7A6BB5"),
        Palette.Hex("#5B4A99"),
        Palette.Paper
    );

    /// <summary>What a locked thing is seen through.</summary>
    private static readonly SKColorF Dark = new(0.58f, 0.52f, 0.82f);

    public Control? button;
    public ButtonFace? face;

    /// <summary>The coloured paper.</summary>
    public Painting? tile;
    public Image? picture;
    public PriceTag? price;

    /// <summary>Seen on what is in use.</summary>
    public Painting? check;

    public void ShowState(CharacterSelectCell cell)
    {
        button!.IsSelected = cell.isSelect;
        face!.Skin = cell.isLock ? Skin.Unlit : Skin.Paper;
        picture!.color = cell.isLock ? Dark : SKColors.White;
        var ground = cell.isLock ? DarkGround : GroundOf(cell.characterModel);
        tile!.Artwork = new Hole(new(ground.Top, ground.Bottom, Palette.Night0.Opacity(.3f)), 30);
        check!.Artwork = new RoundSign(cell.UseSign, Skin.Leaf);
        check.GameObject.SetActive(cell.isInUse);
        price!.GameObject.SetActive(cell.isLock);
        price.Show(cell.CharacterResource);
    }

    /// <summary>Always the same for the same thing.</summary>
    private static Skin GroundOf(string id) => Grounds[id.Sum(letter => letter) % Grounds.Length];
}
