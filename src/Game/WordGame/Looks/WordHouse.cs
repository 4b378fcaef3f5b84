using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Game.WordGame;

/// <summary>
/// Brings the house when a word begins. It outlasts the puzzle a moment: lit up for a word that was found, else dark, with
/// the word that it was.
/// </summary>
/// <remarks>Runs before the notes are touched, since no tap is meant for them.</remarks>
[RunOrder(frame: -1)]
internal sealed class WordHouse : Component
{
    public static readonly Vector2 Tile = new(124, 98);

    private const int MostInRow = 4;
    private const float TilesTop = 508;
    private const float TileGap = 12;

    private const float RoomForPause = 40;

    /// <summary>How much further down all may stand in a wide window, and what stays free below: notes fall to the pause button.</summary>
    private const float RoomWhenWide = 150,
        Foot = 20,
        FootWithPause = 76;
    private const float FadeSeconds = 0.25f;

    /// <summary>Of a shutter through which the letter behind it can be read.</summary>
    private const float Thin = 0.42f;

    /// <summary>It is painted, but nobody sees it.</summary>
    private const float Unseen = 0.001f;
    private const float EndSeconds = 1.1f;

    private static readonly SKColorF Light = new(1, 1, 1);
    private static readonly SKColorF Dark = new(0.42f, 0.4f, 0.68f);

    public required TextGameController game;
    public Rectangle panel = null!;
    public Rectangle house = null!;

    /// <summary>What stands in the night.</summary>
    public Rectangle yard = null!;

    /// <summary>All that is covered.</summary>
    public BoxCollider lanes = null!;
    public AlphaGroup fade = null!;
    public GameObject front = null!;
    public Painting clock = null!;
    public Painting beams = null!;

    public Label task = null!;

    /// <summary>On the badge that says what the word gives.</summary>
    public Label reward = null!;

    /// <summary>In the place of the clock when the word was found.</summary>
    public Painting star = null!;
    public GameObject party = null!;

    private bool isOpen;

    private static GameController? Game => GameStatic.Game;

    protected override void OnWake()
    {
        game.onTrueText.Add(OpenWindow);
        game.onCompleteText.Add(Celebrate);
        game.onWrongText.Add(GoDark);
        game.onOutOfTime.Add(GoDark);
    }

    protected override void OnFirstFrame() => StartRoutine(PaintAhead());

    protected override void OnFrame()
    {
        if (game.IsOpen)
            Game?.PushObjectPreventTouchDown(lanes);
    }

    protected override void OnLateFrame()
    {
        if (!game.IsOpen)
            return;
        if (!isOpen)
            Open();
        float left = MathF.Ceiling(game.timeCountDown.time) / game.countdownSeconds;
        clock.Artwork = new HouseClock(left);
    }

    /// <summary>Before the song begins, one piece a frame: in the middle of it nothing may take long.</summary>
    private IEnumerator PaintAhead()
    {
        CoverLanes();
        party.SetActive(false);
        var pieces = house.GameObject.AllInChildren<Painting>();
        foreach (var piece in pieces)
            piece.IsEnabled = false;
        fade.alpha = Unseen;
        foreach (var piece in pieces)
        {
            piece.IsEnabled = true;
            yield return null;
        }
        fade.alpha = 0;
        ShowJoy(false);
    }

    private void Open()
    {
        isOpen = true;
        StopRoutines();
        task.Say(() => $"{"Spell the word!".Translated()} {game.Meaning}");
        foreach (var window in game.missingTextList)
            window.GameObject.InChildren<AlphaGroup>(includeInactive: true)!.alpha =
                game.Meaning == null ? 1 : Thin;
        // Before the shutters are all there, everybody could read through them.
        ShowLetters(game.Meaning != null);
        reward.Text = "+" + game.reward;
        reward.GameObject.Parent!.SetActive(game.reward > 0);
        CoverLanes();
        PlaceTiles();
        ShowJoy(false);
        Shade(Light);
        fade.FadeTo(1, FadeSeconds).OnComplete(() => ShowLetters(true));
    }

    private void ShowLetters(bool isOn)
    {
        foreach (var window in game.missingTextList)
            window.GameObject.Get<Image>()!.IsEnabled = isOn;
    }

    /// <summary>The stage stays in sight, above the lanes, below them or beside them.</summary>
    private void CoverLanes()
    {
        const float stage = GameScene.StageShare;
        var (isWide, isRising) = (Game?.IsWide == true, Game?.isNoteDownToUp == true);
        foreach (var part in new[] { panel, house })
        {
            part.AnchorMin = new(0, isRising && !isWide ? stage : 0);
            part.AnchorMax = new(1, isRising || isWide ? 1 : 1 - stage);
        }
        lanes.size = house.Size;
        float down = isRising ? RoomForPause : 0;
        if (isWide)
        {
            float tilesEnd = TilesTop + 2 * Tile.Y + TileGap;
            float room = house.Size.Y - tilesEnd - (isRising ? Foot : FootWithPause);
            down = Math.Clamp(room, down, RoomWhenWide);
        }
        panel.AnchoredPosition = yard.AnchoredPosition = new(0, -down);
    }

    private void PlaceTiles()
    {
        int count = game.currentWord.Length;
        int first = count <= MostInRow ? count : (count + 1) / 2;
        for (int i = 0; i < count; i++)
        {
            var (row, place) = Math.DivRem(i, first);
            int inRow = row == 0 ? first : count - first;
            float x = (place - (inRow - 1) / 2f) * (Tile.X + TileGap);
            var tile = TextGameController.TileOf(game.textList[i]);
            tile.At(Anchor.Top, x, TilesTop + row * (Tile.Y + TileGap));
        }
    }

    private void OpenWindow() =>
        game.missingTextList[game.nextLetterIndex - 1]
            .Transform.PunchScale(new Vector2(0.16f), 0.3f);

    private void Celebrate()
    {
        AudioManager2.Instance.PlayCheers();
        foreach (
            var friend in new[] { Game?.mapData?.OwnSideCharacter, Game?.mapData?.girlFriendPlayer }
        )
            friend.OrNone()?.PlayAnimationByName("Hey");
        ShowJoy(true);
        StartRoutine(Leave());
    }

    private void GoDark()
    {
        AudioManager2.Instance.PlaySFX("missnote1");
        Shade(Dark);
        foreach (var window in game.missingTextList)
            window.GameObject.Children[0].SetActive(false);
        StartRoutine(Leave());
    }

    private void ShowJoy(bool isOn)
    {
        foreach (var part in new[] { beams.GameObject, star.GameObject, party })
            part.SetActive(isOn);
    }

    private void Shade(SKColorF color)
    {
        foreach (var part in front.AllInChildren<Graphic>(includeInactive: true))
            if (part != star)
                part.color = color;
    }

    private IEnumerator Leave()
    {
        isOpen = false;
        yield return Wait.Seconds(EndSeconds);
        fade.FadeTo(0, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        ShowJoy(false);
    }
}
