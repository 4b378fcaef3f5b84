using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

/// <summary>
/// Where emojis appear: over the faces at the ends of the health bar. All of it is at home on the stage, where it hides no
/// note and takes no press from the lanes.
/// </summary>
internal static class EmojiCalls
{
    private const int Columns = 6;
    private const float Cell = 78;

    /// <summary>From the lower edge of the stage, for all ears and flames at the end of the health bar.</summary>
    private const float AboveFace = 86;

    /// <summary>The same for the numbers that stand on the bar.</summary>
    private const float AboveShares = 96;

    public static EmojiCollectionController AddFoeEmojis(this GameObject theatre) =>
        AddCall(AddLayer(theatre, "foeEmojis"), Anchor.BottomLeft);

    /// <summary>With a button beside the player's singer that opens the panel. Hidden until the battle shows it.</summary>
    /// <param name="isOverBar">The theatre goes on down to below the health bar.</param>
    public static EmojiCollectionController AddPlayerEmojis(
        this GameObject theatre,
        bool isOverBar = false
    )
    {
        var layer = AddLayer(theatre, "playerEmojis");
        layer.SetActive(false);
        var panel = AddPanel(layer, isOverBar ? AboveShares : 26);
        var button = layer.AddPressable("emojis", new(66), Skin.Paper);
        button
            .GameObject.AddPiece("emoji", new(56), new EmojiLantern(Emoji.Happy))
            .MovesWithButton(fades: true);
        button.At(Anchor.BottomRight, 12, AboveFace);
        button
            .GameObject.AddKeyCap(EmojiCollectionController.PanelKey.ToString(), new(42, 24))
            .At(Anchor.Bottom, 0, -8);
        var emojis = AddCall(layer, Anchor.BottomRight);
        emojis.emojiCollection = panel;
        emojis.emojiPrefab = AddEmoji(panel);
        emojis.emojiButton = button;
        button.Clicked.Bind(emojis.TogglePanel);
        return emojis;
    }

    private static GameObject AddLayer(GameObject theatre, string name)
    {
        var layer = new GameObject(name, theatre).Add<Rectangle>();
        layer.Fill();
        return layer.GameObject;
    }

    private static EmojiCollectionController AddCall(GameObject layer, Vector2 corner)
    {
        var call = layer.AddPiece("call", new(96, 100), new Call()).At(corner, 4, 50).GameObject;
        return layer.Add(
            new EmojiCollectionController
            {
                selectedEmoji = call.AddPiece("emoji", new(84), new EmojiLantern(Emoji.Happy))
                    .At(Anchor.Top, 0, 3),
                selectedEmojiAnimator = call.Add(
                    new Animator
                    {
                        Animation = layer.World.Resources.Load<AnimationSet>("battles/call"),
                    }
                ),
            }
        );
    }

    private static GameObject AddPanel(GameObject layer, float foot)
    {
        var panel = layer
            .AddCard(new(Columns * Cell + 20, 2 * Cell + 16))
            .At(Anchor.BottomRight, 92, foot);
        panel.Add(
            new Grid
            {
                Columns = Columns,
                CellSize = new(Cell),
                Align = new(0.5f),
            }
        );
        panel.SetActive(false);
        return panel;
    }

    private static GameObject AddEmoji(GameObject panel)
    {
        var emoji = new GameObject("emoji", panel);
        var button = emoji.Add<Button>().Sounding();
        button.Rectangle.SizeOffset = new(Cell);
        var picture = emoji.AddPiece("picture", new(Cell - 6), new EmojiLantern(Emoji.Happy));
        emoji.Add(new EmojiController { emoji = picture, button = button }).Hide();
        return emoji;
    }
}
