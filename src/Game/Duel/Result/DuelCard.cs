using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Duel;

/// <summary>What one player reads at the end of a duel: how his singer feels, and what he has hit.</summary>
public sealed class DuelCard
{
    private const float Left = 312;
    private const float Tallest = 250;
    private static readonly Vector2 Size = new(Space.Width, 366);

    public readonly GameObject container;
    public readonly Label tag;
    public readonly Label information;
    private readonly Character? singer;

    /// <param name="singer">None where the song's stage is gone: then his face stands for him.</param>
    /// <param name="isUpper">At the upper edge of the screen.</param>
    /// <param name="isTurned">For somebody who sits opposite.</param>
    public DuelCard(GameObject screen, Character? singer, bool isUpper, bool isTurned)
    {
        this.singer = singer;
        container = screen.AddCard(Size).At(isUpper ? Anchor.Top : Anchor.Bottom, 0, Space.Edge);
        tag = container.AddLabel("", TextStyle.Headline with { Size = 56 }, 240);
        tag.At(Anchor.TopLeft, Left, 20);
        information = container.AddParagraph("", new(29, Palette.Ink), 250, 0);
        information.At(Anchor.TopLeft, Left, 106);
        if (isTurned)
            TurnRound(container.Transform.Rectangle!);
        container.SetActive(false);
    }

    public void ShowSinger(Sprite? icon, bool isHappy)
    {
        var light = new Limelight(isHappy ? Skin.Gold : Skin.Unlit);
        var window = container.AddPiece("window", new(262, Size.Y - 2 * Space.Inset), light);
        window.At(Anchor.Left, Space.Inset);
        if (singer == null)
        {
            window.GameObject.AddPortrait(150).At(Anchor.Middle).Sprite = icon;
            return;
        }
        var dancer = window.GameObject.AddGuestOnStage(singer, 1.35f).At(Anchor.Bottom, 0, 44);
        // Who sits on a drum would have his head above the card, where the screen ends.
        dancer.Transform.LocalScale *= MathF.Min(1, Tallest / MathF.Max(1, dancer.Above));
        if (isHappy)
            dancer.Cheer();
        else
            dancer.GoOut();
    }

    private static void TurnRound(Rectangle place)
    {
        place.Pivot = Anchor.Middle;
        place.AnchoredPosition -= new Vector2(0, Size.Y / 2);
        place.Transform.LocalRotation = 180;
    }
}
