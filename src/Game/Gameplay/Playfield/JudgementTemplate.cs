using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Gameplay.Playfield;

/// <summary>
/// The word that judges a touch. It stands between the hit line and the keys, where it never hides a note that can still
/// be met. The combo is told beside the pause button.
/// </summary>
internal static class JudgementTemplate
{
    private const int Order = 120;

    /// <summary>How far the word starts from the hit line, and its line of text from the word. Words always rise.</summary>
    private static readonly (float Distance, float Text) WhenFalling = (1, -0.2f),
        WhenRising = (0.62f, 0.56f);
    private const float CanvasUnit = 0.01f;

    public static TextScoreBonusEffect Make(World world, bool isRising)
    {
        var (distance, height) = isRising ? WhenRising : WhenFalling;
        return world
            .Scenes.MakeTemplate(
                "judgement",
                root =>
                {
                    var container = new GameObject("container", root);
                    var words = new GameObject("words", container);
                    var small = new GameObject("timing", container);
                    small.Transform.LocalPosition = new(0, height);
                    small.Transform.LocalScale = new(CanvasUnit);
                    var text = small.AddText("", new TextStyle(26, Palette.Lilac), align: 0.5f);
                    text.sortingOrder = Order;
                    root.Add(
                        new TextScoreBonusEffect
                        {
                            container = container,
                            ratingContainer = words,
                            gTextPerfect = AddWord(words, "perfect"),
                            gTextGood = AddWord(words, "good"),
                            gTextCool = AddWord(words, "cool"),
                            gTextBad = AddWord(words, "bad"),
                            mainText = text,
                            distanceFromLine = distance,
                        }
                    );
                }
            )
            .Get<TextScoreBonusEffect>()!;
    }

    private static SpriteRenderer AddWord(GameObject words, string word) =>
        PlayPictures.Add(words, word, PlayPictures.Find(words.World, "words#" + word), Order);
}
