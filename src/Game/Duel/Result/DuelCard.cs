using System.Globalization;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Duel;

/// <summary>
/// What one player reads at the end of a duel: how his singer feels, his score, and what he has hit. The winner's is large and
/// lit, the loser's small.
/// </summary>
public sealed class DuelCard
{
    private const float Room = Space.Width - 2 * Space.Inset;

    /// <summary>What the notes need below the singer.</summary>
    private const float Foot = CountWindow.Height + Space.Inset + 12;

    /// <summary>In the order of <see cref="IDuelPlayer"/>.</summary>
    private static readonly (string Word, SKColor Color)[] Counts =
    [
        ("Perfect", Palette.Hex("#E8791A")),
        ("Good", Palette.Hex("#2A9E6B")),
        ("Cool", Palette.Hex("#2F86CF")),
        ("Bad", Palette.Hex("#D8345B")),
        ("Miss", Palette.Hex("#8467BB")),
    ];

    public readonly GameObject container;
    private readonly Character? singer;
    private readonly bool isTurned;

    /// <param name="singer">None where the song's stage is gone: then his face stands for him.</param>
    /// <param name="isUpper">At the upper edge of the screen.</param>
    /// <param name="isTurned">For somebody who sits opposite.</param>
    public DuelCard(GameObject screen, Character? singer, bool isUpper, bool isTurned)
    {
        this.singer = singer;
        this.isTurned = isTurned;
        container = screen.AddCard(new(Space.Width, 0));
        container.At(isUpper ? Anchor.Top : Anchor.Bottom, 0, Space.Edge);
        container.SetActive(false);
    }

    /// <summary>From its upper edge to the lower one.</summary>
    public float Height => container.Transform.Rectangle!.Height;

    internal void Show(IDuelPlayer player, Outcome outcome)
    {
        float height = outcome switch
        {
            Outcome.Win => 510,
            Outcome.Draw => 386,
            _ => 262,
        };
        container.Transform.Rectangle!.SizeOffset = new(Space.Width, height);
        var light = new Limelight(outcome == Outcome.Loss ? Skin.Unlit : Skin.Gold);
        var window = container.AddPiece("window", new(Room, height - Space.Inset - Foot), light);
        window.At(Anchor.Top, 0, Space.Inset);
        AddSinger(window.GameObject, player.Icon, outcome);
        AddScore(window.GameObject, player, outcome == Outcome.Loss);
        AddCounts(player);
        if (isTurned)
            TurnRound(container.Transform.Rectangle);
    }

    private void AddSinger(GameObject window, Sprite? icon, Outcome outcome)
    {
        float height = window.Transform.Rectangle!.Height;
        float left = -Room / 4;
        if (singer == null)
        {
            window.AddPortrait(height * 0.6f).At(Anchor.Middle, left).Sprite = icon;
            return;
        }
        float ground = height * 0.13f;
        var dancer = window.AddGuestOnStage(singer, height / 230).At(Anchor.Bottom, left, ground);
        // Who sits on a drum would have his head above the window, and who is happy leaps.
        float room = (height - ground) * 0.84f;
        dancer.Transform.LocalScale *= MathF.Min(1, room / MathF.Max(1, dancer.Above));
        if (outcome == Outcome.Loss)
            dancer.GoOut();
        else
            dancer.Cheer();
    }

    private static void AddScore(GameObject window, IDuelPlayer player, bool isSmall)
    {
        const float width = Room / 2 - 20;
        var ink = isSmall ? Skin.Unlit.Ink : Palette.Ink;
        var figure = TextStyle.Figure with { Color = ink, Size = isSmall ? 46 : 104 };
        var word = TextStyle.Name with { Color = ink, Size = isSmall ? 19 : 26 };
        var place = new GameObject("score", window);
        place.Add(new Column { Align = new(0.5f) });
        place.Transform.Rectangle!.SizeOffset = new(width, window.Transform.Rectangle!.Height);
        place.At(Anchor.Right, 10);
        var name = TextStyle.Headline with { Color = ink, Size = isSmall ? 30 : 54 };
        place.AddLabel(player.ShortName, name, width, 0.5f);
        place.AddLabel(Write(player.Score), figure, width, 0.5f);
        place.AddText("Score", word, width, 0.5f);
    }

    private void AddCounts(IDuelPlayer player)
    {
        int[] counts =
        [
            player.PerfectCount,
            player.GoodCount,
            player.CoolCount,
            player.BadCount,
            player.MissCount,
        ];
        float apart = (Room + CountWindow.Gap) / Counts.Length;
        for (int i = 0; i < counts.Length; i++)
        {
            var (word, color) = Counts[i];
            var place = new GameObject(word, container);
            place.Add<Rectangle>().SizeOffset = new(apart - CountWindow.Gap, CountWindow.Height);
            place.At(Anchor.Bottom, (i - (Counts.Length - 1) / 2f) * apart, Space.Inset);
            place.AddCountWindow(Write(counts[i]), color).Say(() => word.Translated());
        }
    }

    private static string Write(int number) => number.ToString(CultureInfo.InvariantCulture);

    private static void TurnRound(Rectangle place)
    {
        place.Pivot = Anchor.Middle;
        place.AnchoredPosition -= new Vector2(0, place.Height / 2);
        place.Transform.LocalRotation = 180;
    }
}
