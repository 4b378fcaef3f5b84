/*
 * Builds the sheet and hands its working parts to TwoBrawlerSongUIDetail. AddSinger makes a
 * pressable picture for one side and returns the face, sign and label that change later. The
 * presses are bound to the popup's own methods, which then move, turn and mark those parts.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Duel;

/// <summary>The sheet on which two players choose their singers.</summary>
internal static class DuelPickLook
{
    private const float Width = 560;
    /// <summary>
    /// Both pictures must fit in the width. With their middles 132 to either side they leave 16
    /// between them and reach 256 of the 280 in each half, so 24 stay free at the edge.
    /// </summary>
    private static readonly Vector2 Picture = new(248, 300);

    /// <summary>Of a singer's middle to that of the sheet.</summary>
    public static readonly float Distance = Picture.X / 2 + 8;

    public static void Add(GameObject canvas)
    {
        const float button = Space.MainButton;
        var popup = new TwoBrawlerSongUIDetail { container = canvas.AddPopupLayer() };
        var card = popup.container.AddCard(new(Width, 520)).At(Anchor.Middle);
        card.AddRosette(Icon.Friends, Skin.Berry, 100).At(Anchor.Top, 0, -52);
        card.AddIconButton(Icon.Close, Skin.Paper, 54)
            .At(Anchor.TopRight, -14, -18)
            .Clicked.Bind(popup.Hide);
        (popup.character1, popup.selectCharacter1, popup.place1) = AddSinger(
            card,
            Skin.Gold,
            -1,
            popup.SelectCharacter1
        );
        (popup.character2, popup.selectCharacter2, popup.place2) = AddSinger(
            card,
            Skin.Violet,
            1,
            popup.SelectCharacter2
        );
        card.AddIconButton(Icon.Dice, Skin.Paper, button)
            .At(Anchor.BottomLeft, 22, 26)
            .Clicked.Bind(popup.SelectRandomCharacter);
        var play = card.AddButton("Play", new(Width - 60 - button, button), Skin.Amber, Icon.Play);
        play.GameObject.Name = "PlayDuel";
        play.At(Anchor.BottomRight, 22, 26).Clicked.Bind(popup.PlaySong);
        card.SettlesIn();
        // Added last, with its parts already set, and to the canvas rather than to its container,
        // which Hide switches off.
        canvas.Add(popup);
    }

    /// <param name="side">-1 for the left one, 1 for the right one.</param>
    private static (Image Face, GameObject Sign, Label Place) AddSinger(
        GameObject card,
        Skin skin,
        int side,
        Action choose
    )
    {
        // The face has to lie directly in this button: the popup goes by the face's parent to move
        // the picture and to mark it as selected.
        var button = card.AddPressable(side < 0 ? "first" : "second", Picture, skin, 40);
        button.At(Anchor.Top, side * Distance, 76).Clicked.Bind(choose);
        button.GameObject.AddPiece("light", Picture, new Limelight(skin));
        var face = button.GameObject.AddPortrait(150);
        face.GameObject.Add(new Swaying { growth = 0.06f, degrees = 3 });
        var sign = button
            .GameObject.AddPiece("chosen", new(62), new RoundSign(Icon.Check, Skin.Leaf))
            .At(Anchor.Bottom, 0, -22);
        var place = button.GameObject.AddBadge("", Skin.Night);
        place.GameObject.Parent!.At(Anchor.Top, 0, 18);
        return (face, sign.GameObject, place);
    }
}
