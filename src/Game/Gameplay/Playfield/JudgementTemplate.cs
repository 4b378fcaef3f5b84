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

    /// <summary>How far the word starts from the hit line, and its line of text from the word. Words always rise.</summary>
    private static readonly (float Distance, float Text) WhenFalling = (0.9f, -0.27f),
        WhenRising = (0.55f, 0.58f);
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
        var text = small.AddText("", new TextStyle(38, Palette.Lilac), align: 0.5f);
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
                distanceFromLine = WhenFalling.Distance,
            }
        );

        SpriteRenderer AddWord(string word) => PlayPictures.Add(words, word, Find(word), Order);

        Sprite? Find(string picture) => PlayPictures.Find(root.World, "words#" + picture, folder);
    }

    /// <summary>Leaves one alone that its stage has placed.</summary>
    public static void Fit(TextScoreBonusEffect judgement, bool isRising)
    {
        if (judgement.distanceFromLine <= 0)
            return;
        var (distance, height) = isRising ? WhenRising : WhenFalling;
        judgement.distanceFromLine = distance;
        judgement.mainText!.GameObject.Parent!.Transform.LocalPosition = new(0, height);
    }
}
