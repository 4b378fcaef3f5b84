/*
 * Builds a sheet with a line of text and a hand that MovingLopUI moves, then watches the player
 * from a component on that sheet. The first frame decides whether the hint is wanted at all; later
 * frames wait for steering and fade the sheet out once.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// Shows a hand that goes to and fro between two keys, until the player steers in one way or the other. Who has come far in
/// the song knows it.
/// </summary>
internal sealed class HopHint : Component
{
    private const float Up = 8;
    private const float Way = 80;
    private const float Key = 54;
    private const float Room = 264;
    /// <summary>
    /// The text's room, with one key and one gap on each side.
    /// </summary>
    private static readonly Vector2 Size = new(Room + 2 * (Key + Space.Gap), 84);
    private const float FadeTime = 0.3f;

    public required TilesHopGameController game;

    public static void Add(GameObject screen, TilesHopGameController game)
    {
        var hint = screen.AddPiece("hint", Size, new Sheet(Skin.Night, 30, Lift: 6));
        hint.At(Anchor.Bottom, 0, Up);
        // OnFrame relies on this group to fade the sheet with all that is on it.
        hint.GameObject.Add<AlphaGroup>();
        var writing = TextStyle.Name with { Color = Palette.Paper };
        hint.GameObject.AddText("Drag to steer", writing, Room, 0.5f).At(Anchor.Bottom, 0, 7);
        var hand = hint.GameObject.AddIcon(Icon.Touch, 40, Palette.Paper).At(Anchor.Top, 0, 7);
        hand.GameObject.Add(new MovingLopUI { range = Way, speed = 2.6f });
        // Keys are shown only to those who do not play with fingers.
        if (!screen.World.Input.Touches.AreFingers)
        {
            hint.GameObject.AddKeyCap(Icon.Left, Key).At(Anchor.Left, Space.Gap);
            hint.GameObject.AddKeyCap(Icon.Right, Key).At(Anchor.Right, Space.Gap);
        }
        hint.GameObject.Add(new HopHint { game = game });
    }

    protected override void OnFirstFrame()
    {
        var song = PresentPlay.ins?.Song?.songName ?? "";
        // A single star in this song is enough to leave the hint out.
        if (GameController.IsSelfPlaying || new SongTilesHop { name = song }.Stars > 0)
            GameObject.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (!game.manager.player.HasSteered)
            return;
        Get<AlphaGroup>()!.FadeTo(0, FadeTime).OnComplete(() => GameObject.SetActive(false));
        // Stops the watching at once, or the next frames would start the fade again before it
        // ends.
        IsEnabled = false;
    }
}
