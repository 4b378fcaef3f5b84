/*
 * Builds the music player's canvas in code and hands back the screen component that runs it. Build
 * makes the panel, and its helpers add the record, the song's name and progress, and the buttons,
 * storing in the screen each part that it changes later. Button presses and slider moves are bound
 * to the screen's own methods. The screen joins the canvas only when its fields are filled,
 * because its OnWake uses them.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Selection;

/// <summary>The record turns in front of a great light, and two singers dance to it.</summary>
internal static class MusicPlayerLook
{
    private const int Order = 5;
    private const float CardHeight = 350;

    /// <summary>Where they dance, above the lower edge.</summary>
    private const float Floor = CardHeight + 75;
    private const float Across = 340;
    /// <summary>
    /// The width left between the insets on both sides.
    /// </summary>
    private const float Room = Space.Width - 2 * Space.Inset;

    public static MusicPlayerScreen Build()
    {
        var canvas = Screens.AddCanvas("MusicPlayer", Order);
        // Stays off until everything is in place, and is switched on after the screen has been
        // added.
        canvas.SetActive(false);
        var panel = new GameObject("panel", canvas);
        panel.Add<Rectangle>().Fill();
        // Both sound sources sit on the canvas and not on the panel. Closing the player switches
        // the panel off, and the music has to go on.
        var screen = new MusicPlayerScreen
        {
            container = panel.Transform.Rectangle!,
            audioSource = canvas.Add<AudioSource>(),
            voiceSource = canvas.Add<AudioSource>(),
        };
        panel.AddLightBox().holdsPresses = true;
        var back = panel.AddIconButton(Icon.Back, Skin.Paper).TakesBackKey();
        back.At(Anchor.TopLeft, Space.Edge, 26).Clicked.Bind(screen.OnClickButtonHide);
        AddRecord(panel, screen);
        var foot = new GameObject("foot", panel);
        foot.Add<Rectangle>().Fill();
        foot.EndsAboveBanner();
        foot.AddDancer("nell", 1.45f).At(Anchor.Bottom, -176, Floor);
        foot.AddDancer("wick", 1.45f).At(Anchor.Bottom, 182, Floor);
        var card = foot.AddCard(new(Space.Width, CardHeight)).At(Anchor.Bottom, 0, Space.Edge);
        AddSong(card, screen);
        AddControls(card, screen);
        var covers = canvas.World.Resources.Load<SpriteSheet>("pictures/covers")!.Sprites;
        // Play asks this for a picture when a song has no cover of its own. Ids and pictures are
        // two lists, so they must stay in the same order.
        canvas.Add(
            new SongDiscAvatar { listId = [.. covers.Keys], listAvatar = [.. covers.Values] }
        );
        canvas.Add(screen);
        canvas.SetActive(true);
        return screen;
    }

    /// <summary>Turns around its own middle, and therefore lies in something that hangs.</summary>
    private static void AddRecord(GameObject panel, MusicPlayerScreen screen)
    {
        var place = new GameObject("place", panel).Add<Rectangle>();
        place.SizeOffset = new(Across);
        // The top edge lies at 368 - 170 = 198, which puts the middle of the record at 368.
        place.At(Anchor.Top, 0, 368 - Across / 2);
        var record = new GameObject("record", place.GameObject);
        record.Add<Rectangle>().SizeOffset = new(Across);
        // A child of the record, so the cover turns together with the rings when ShowTime sets the
        // rotation.
        screen.cover = record.AddPicture(new(170));
        record.AddPiece("rings", new(Across), new Record());
        screen.record = record;
    }

    private static void AddSong(GameObject card, MusicPlayerScreen screen)
    {
        var name = card.AddLabel("", TextStyle.Headline with { Size = 40 }, Room, 0.5f);
        screen.songNameTxt = name.At(Anchor.Top, 0, 28);
        // The 80 taken off hold the time label, which is 70 wide, and a gap of 10.
        var progress = card.AddSlider(Room - 80, Write).At(Anchor.TopLeft, Space.Inset, 96);
        // Also hears the changes that playback itself makes; OnSongProgressChanged tells them from
        // a finger by their size.
        progress.Changed.Bind(screen.OnSongProgressChanged);
        screen.songPlayProgress = progress;
        var time = card.AddLabel("00:00", new(21, Palette.Ink), 70, 1);
        screen.songTimeTxt = time.At(Anchor.TopRight, Space.Inset, 102);
    }

    private static void AddControls(GameObject card, MusicPlayerScreen screen)
    {
        // Play and Pause share one place, and ShowButtons has only one of them on at a time. Pause
        // starts switched off.
        screen.btnPlay = Add(Icon.Play, Skin.Amber, 120, 0, screen.OnClickButtonPlay).GameObject;
        screen.btnPause = Add(Icon.Pause, Skin.Amber, 120, 0, screen.OnClickButtonPause).GameObject;
        screen.btnPlay.Add<MainButton>();
        screen.btnPause.Add<MainButton>();
        screen.btnPause.SetActive(false);
        var previous = Add(Icon.Next, Skin.Paper, 82, -122, screen.OnClickButtonPrevious);
        previous.GameObject.Name = "Previous";
        // There is only an icon for Next, so Previous turns it half round. This relies on the
        // picture being the button's second child.
        previous.GameObject.Children[1].Transform.LocalRotation = 180;
        Add(Icon.Next, Skin.Paper, 82, 122, () => screen.OnClickButtonNext(showAd: true));
        var random = Add(Icon.Shuffle, Skin.Unlit, 66, -226, screen.OnClickButtonRandomMusic);
        // The canvas is still switched off here, so the search has to include inactive objects.
        screen.btnRandomImage = random.GameObject.InChildren<ButtonFace>(includeInactive: true);
        var repeat = Add(Icon.Replay, Skin.Paper, 66, 226, screen.OnClickButtonRepeatMusic);
        screen.btnRepaeatImage = repeat.GameObject.InChildren<ButtonFace>(includeInactive: true);
        screen.repeatTypeTxt = repeat
            .GameObject.AddLabel("", new(18, Palette.Ink), 70, 0.5f)
            .At(Anchor.Bottom, 0, -28);

        Button Add(Icon icon, Skin skin, float across, float x, Action act)
        {
            var button = card.AddIconButton(icon, skin, across);
            // Lines up the middles of all sizes 104 above the card's lower edge: a button of 120
            // starts at 44, one of 82 at 63 and one of 66 at 71.
            button.At(Anchor.Bottom, x, 104 - across / 2).Clicked.Bind(act);
            return button;
        }
    }

    /// <summary>
    /// Fractions are cut off first, so 125.7 seconds become 02:05. There are no hours: 3600 seconds
    /// read 60:00.
    /// </summary>
    private static string Write(float seconds) => $"{(int)seconds / 60:00}:{(int)seconds % 60:00}";
}
