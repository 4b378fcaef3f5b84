using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>The large seal on the bill: a letter for how well the song was sung, the better the warmer.</summary>
internal static class ResultSeal
{
    private const float Across = 188;
    private const float Rim = 26;

    /// <summary>How far it reaches over the bill.</summary>
    public const float Above = 72;

    private static readonly TextStyle Letter = new(
        96,
        SkiaSharp.SKColors.White,
        InterfaceFonts.Grade
    );

    public static GameObject Add(GameObject bill, GameResultPopup result)
    {
        var grade = DataTransaction.Instance.ratingAccuracy;
        var skin = DataTransaction.Instance.IsWin() ? SkinOf(grade) : Skin.Unlit;
        var paper = new Badge(BadgeShape.Rosette, Skin.Paper, OnPaper: true);
        var seal = bill.AddPiece("seal", new(Across), paper).At(Anchor.Top, 0, -Above).GameObject;
        seal.AddPiece("colour", new(Across - Rim), new Badge(BadgeShape.Rosette, skin, true))
            .At(Anchor.Middle);
        seal.AddLabel(grade, Letter, Across - 60, 0.5f).At(Anchor.Middle);
        seal.SettlesIn().SetActive(false);
        result.groupPerfect = result.groupExcellent = result.groupGreat = seal;
        result.groupGood = result.groupPoor = result.groupLose = seal;
        return seal;
    }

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
