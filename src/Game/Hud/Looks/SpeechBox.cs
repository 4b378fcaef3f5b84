using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>A sheet of paper for what is said. It grows upwards with its text, and points at who talks.</summary>
internal static class SpeechBox
{
    private const float Inset = 38;
    private const float Bottom = 72;
    private static readonly Vector2 Pointer = new(84, 44);
    private static readonly Vector2 Key = new(84, 36);

    private static readonly TextStyle Speech = new(30, Palette.Ink);
    private static readonly TextStyle Speaker = new(29, Palette.Paper, InterfaceFonts.Title);

    /// <summary>Lets presses through to what lies behind.</summary>
    /// <param name="isTalk">The stage has all of a wide window meanwhile. Else it stands beside the lanes, and the sheet lies on it.</param>
    public static GameObject Add(GameObject screen, Dialog dialog, bool isTalk = true)
    {
        var room = new GameObject("room", screen).Add<Rectangle>().Fill().GameObject;
        var paper = room.AddPiece("sheet", new(Space.Width, 0), new Sheet(Skin.Paper));
        paper.At(Anchor.Bottom, 0, Bottom).Rectangle.FitHeight = true;
        var sheet = paper.GameObject;
        sheet.Add(new Column { Padding = new(Inset, 84, Inset, 48), FillAcross = true });
        dialog.dialogText = sheet.AddParagraph("", Speech, Space.Width - 2 * Inset, 0);
        dialog.dialogText.LineHeight = 1.4f;
        dialog.opPlayer = AddSpeaker(sheet, isPlayer: false);
        dialog.myPlayer = AddSpeaker(sheet, isPlayer: true);
        AddNext(sheet);
        room.Add(new SpeechRoom { sheet = sheet, isTalk = isTalk });
        return sheet.SettlesIn();
    }

    private static void AddNext(GameObject sheet)
    {
        var face = new Pressable(Skin.Amber, null, OnPaper: true, ControlState.Normal);
        var next = sheet.AddPiece("next", new(68), face);
        next.GameObject.AddIcon(Icon.Play, 40, Palette.Ink);
        next.Rectangle.IsFree = true;
        next.At(Anchor.BottomRight, 26, -34).GameObject.Add(new Swaying { growth = 0.06f });
        if (!sheet.World.Input.Touches.AreFingers)
            next.GameObject.AddKeyCap("Enter", Key).At(Anchor.Left, -Key.X - 6);
    }

    /// <summary>His name on a badge, and beside it a corner of the sheet that points at him.</summary>
    private static GameObject AddSpeaker(GameObject sheet, bool isPlayer)
    {
        var side = isPlayer ? Anchor.TopRight : Anchor.TopLeft;
        var speaker = new GameObject(isPlayer ? "player" : "opponent", sheet);
        var room = speaker.Add<Rectangle>();
        room.IsFree = true;
        room.Fill();
        var skin = isPlayer ? Skin.Gold : Skin.Violet;
        var badge = speaker.AddPiece("name", new(0, 50), new Badge(BadgeShape.Pill, skin, true));
        badge.Rectangle.FitWidth = true;
        badge.At(side, 26, -26);
        badge.GameObject.Add(new Row { Padding = new(22, 0), Align = new(0.5f) });
        var name = badge.GameObject.AddLabel("", Speaker);
        var pointer = badge.GameObject.AddPiece("pointer", Pointer, new SpeechPointer(isPlayer));
        pointer.Rectangle.IsFree = true;
        pointer.At(isPlayer ? Anchor.BottomLeft : Anchor.BottomRight, -Pointer.X - 6, 14);
        speaker.Add(new SpeakerName { label = name, isPlayer = isPlayer });
        speaker.SetActive(false);
        return speaker;
    }
}

/// <summary>In a wide window, the sheet with somebody's words lies at his feet.</summary>
internal sealed class SpeechRoom : Component
{
    /// <summary>The button hangs over the lower edge of the sheet.</summary>
    private const float Foot = 50;

    public GameObject sheet = null!;
    public bool isTalk;

    protected override void OnWake()
    {
        if (GameStatic.Game?.IsWide != true)
            return;
        if (isTalk)
            Transform.Rectangle!.PutOverWindow(larger: 1.6f);
        else
            Transform.Rectangle!.PutOverStage(larger: 1.2f);
        sheet.At(Anchor.Bottom, 0, Foot);
    }
}

/// <summary>Tells who talks: whom the player has chosen, or else whom the song has.</summary>
internal sealed class SpeakerName : Component
{
    public Label? label;
    public bool isPlayer;

    protected override void OnEnabled()
    {
        var stage = GameStatic.Game?.mapData;
        var speaker = isPlayer ? stage?.OwnSideCharacter : stage?.OpponentSideCharacter;
        label?.Text =
            speaker?.characterResource is { } chosen && chosen.Resource.Id != chosen.DefaultId
                ? chosen.Resource.Title.Translated()
            : isPlayer ? Capital(speaker?.GameObject.Name ?? "")
            : PresentPlay.ins?.Song?.singer ?? "";
    }

    private static string Capital(string name) =>
        name == "" ? name : char.ToUpperInvariant(name[0]) + name[1..];
}

/// <summary>The corner of a sheet that points up at who talks. Its lower edge lies on the sheet.</summary>
public sealed record SpeechPointer(bool IsRight) : PaperPiece
{
    protected override Margins Margins => new(20);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float tip = IsRight ? box.Right - 6 : box.Left + 6;
        float near = IsRight ? box.Right - 40 : box.Left + 40;
        float far = IsRight ? box.Left : box.Right;
        using var pointer = Shapes.RoundPolygon(
            8,
            (near, box.Bottom + 8),
            (tip, box.Top),
            (far, box.Bottom + 8)
        );
        canvas.Fill(pointer, Palette.Paper);
    }
}
