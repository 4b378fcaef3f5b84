/*
 * Makes the grade on the bill, as two rosettes of the same size in one place: a blank one on which
 * the cleared percentage runs, and the seal with its letter. Add reads grade and win from
 * DataTransaction, so these have to be settled before the scene is built. The seal starts hidden,
 * and the popup reaches it through its group fields.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>The large seal on the bill: a letter for how well the song was sung, the better the warmer.</summary>
internal static class ResultSeal
{
    public const float Across = 200;
    /// <summary>
    /// Taken from the width, so the coloured part is 200 - 28 = 172 across and leaves 14 of paper
    /// on each side.
    /// </summary>
    private const float Rim = 28;

    /// <summary>How far it reaches over the bill.</summary>
    public const float Above = 78;

    private static readonly TextStyle Letter = new(
        106,
        SkiaSharp.SKColors.White,
        InterfaceFonts.Grade
    );

    public static GameObject Add(GameObject bill, GameResultPopup result)
    {
        var grade = DataTransaction.Instance.ratingAccuracy;
        // A lost song gets the unlit skin whatever its letter, which is still written on it.
        var skin = DataTransaction.Instance.IsWin() ? SkinOf(grade) : Skin.Unlit;
        var paper = new Badge(BadgeShape.Rosette, Skin.Paper, OnPaper: true);
        var place = new GameObject("grade", bill);
        place.Add<Rectangle>().SizeOffset = new(Across);
        place.At(Anchor.Top, 0, -Above);
        result.accuracyNumberRunning = AddClearPercent(place);
        var seal = place.AddPiece("seal", new(Across), paper).GameObject;
        seal.AddPiece("colour", new(Across - Rim), new Badge(BadgeShape.Rosette, skin, true))
            .At(Anchor.Middle);
        seal.AddLabel(grade, Letter, Across - 60, 0.5f).At(Anchor.Middle);
        seal.SettlesIn().SetActive(false);
        // Six outcomes share one object, as its look is already chosen. Switching one of these
        // fields off therefore hides the seal for the others too, even if one was just switched
        // on.
        result.groupPerfect = result.groupExcellent = result.groupGreat = seal;
        result.groupGood = result.groupPoor = result.groupLose = seal;
        return seal;
    }

    /// <summary>How much of the song was cleared is counted where the seal will lie.</summary>
    private static NumberRunning AddClearPercent(GameObject place)
    {
        var blank = new Badge(BadgeShape.Rosette, Skin.Paper, OnPaper: true);
        var ground = place.AddPiece("blank", new(Across), blank).GameObject;
        var number = ground.AddLabel("", TextStyle.Figure with { Size = 60 }, Across - 48, 0.5f);
        number.Rectangle.Height = 130;
        return ground.Add(
            new NumberRunning
            {
                text = number,
                suffix = "%",
                timeRun = 0.8f,
            }
        );
    }

    /// <summary>
    /// Letters are compared exactly, so a lower-case "s", an empty grade or one not listed here
    /// ends up violet.
    /// </summary>
    private static Skin SkinOf(string grade) =>
        grade switch
        {
            "S+" or "S" => Skin.Gold,
            "A" => Skin.Berry,
            "B" => Skin.Sky,
            "C" => Skin.Leaf,
            _ => Skin.Violet,
        };
}
