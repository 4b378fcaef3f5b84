using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// The word that judges a touch. It stands between the hit line and the keys, where it never hides a note that can still
/// be met. The combo is told beside the pause button.
/// </summary>
internal static class JudgementTemplate
{
    private const int Order = 120;

    /// <summary>How far the word starts from the hit line.</summary>
    private const float WhenFalling = 0.9f;

    /// <inheritdoc cref="WhenFalling"/>
    private const float WhenRising = 0.55f;

    /// <summary>From where the word starts to its line of text. Words always rise.</summary>
    private const float TextBelow = -0.27f;

    /// <inheritdoc cref="TextBelow"/>
    private const float TextAbove = 0.58f;
    private const float CanvasUnit = 0.01f;

    public static TextScoreBonusEffect Make(World world, bool isRising)
    {
        var made = world
            .Scenes.MakeTemplate("judgement", root => Build(root, PlayPictures.Usual))
            .Get<TextScoreBonusEffect>()!;
        Fit(made, isRising);
        return made;
    }

    /// <param name="folder">Of the pictures of its words.</param>
    public static void Build(GameObject root, string folder)
    {
        var container = new GameObject("container", root);
        var words = new GameObject("words", container);
        var small = new GameObject("timing", container);
        small.Transform.LocalScale = new(CanvasUnit);
        var text = small.AddText("", TextStyle.OnPicture with { Size = 38 }, align: 0.5f);
        text.sortingOrder = Order;
        root.Add(
            new TextScoreBonusEffect
            {
                id = folder,
                container = container,
                ratingContainer = words,
                gTextPerfect = AddWord("perfect"),
                gTextGood = AddWord("good"),
                gTextCool = AddWord("cool"),
                gTextBad = AddWord("bad"),
                missWord = Find("miss"),
                turnDigits = [.. Enumerable.Range(0, 10).Select(digit => Find("combo-" + digit)!)],
                mainText = text,
                distanceFromLine = WhenFalling,
            }
        );

        SpriteRenderer AddWord(string word) => PlayPictures.Add(words, word, Find(word), Order);

        Sprite? Find(string picture) => PlayPictures.Find(root.World, "words#" + picture, folder);
    }

    /// <summary>Leaves one alone that its stage has placed.</summary>
    public static void Fit(TextScoreBonusEffect judgement, bool isRising)
    {
        if (judgement.distanceFromLine > 0)
            judgement.distanceFromLine = isRising ? WhenRising : WhenFalling;
    }

    /// <summary>Puts the line of text on the side of the word that is turned away from the hit line.</summary>
    public static void PutText(TextScoreBonusEffect judgement, bool isAbove) =>
        judgement.mainText!.GameObject.Parent!.Transform.LocalPosition = new(
            0,
            isAbove ? TextAbove : TextBelow
        );
}
