using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

/// <summary>A player on a poster, large enough to be proud of.</summary>
internal static class PlayerPoster
{
    private const float Picture = 232;

    private static readonly Vector2 Size = new(262, 350);

    /// <summary>Empty until it is told whom to show.</summary>
    public static PlayerUI AddPlayerPoster(this GameObject parent, Skin skin)
    {
        var card = parent.AddCard(Size);
        var window = card.AddPiece("window", new(Size.X - 28, Picture), new Limelight(skin));
        window.At(Anchor.Top, 0, 14);
        var style = TextStyle.Name with { Size = 28 };
        var name = card.AddLabel("", style, Size.X - 32, 0.5f).At(Anchor.Bottom, 0, 48);
        // Whatever others call themselves is shown as it is.
        name.IsPlain = true;
        return card.Add(
            new PlayerUI
            {
                txtPlayerName = name,
                playerAvatar = window.GameObject.AddPortrait(154).At(Anchor.Middle, 0, 4),
                txtPlayerTrophy = card.AddCups("", 24)
                    .At(Anchor.Bottom, 0, 14)
                    .InChildren<Label>(includeInactive: true),
                txtPlayerLevel = AddLevel(card),
            }
        );
    }

    private static Label AddLevel(GameObject card)
    {
        var level = card.AddBadge("", Skin.Violet);
        level.GameObject.Parent!.At(Anchor.TopRight, -8, -12);
        return level;
    }
}
