/*
 * Shows a band above the song list with the chosen song's name, singer, place and dancing host.
 * Add builds the window switched off and puts the component on the screen. From then on Follow
 * runs on enabling and on each frame, asks which song is chosen and acts only when the answer
 * changes. Show then loads the picture and the dancer in a routine, and a newer choice stops it.
 * The field shown holds the last song acted upon.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Selection;

/// <summary>
/// Above the songs, the place of the chosen one, whose singer dances to what is heard. A wide window has all of that beside the
/// list: there the songs have the room.
/// </summary>
internal sealed class SongMarquee : Component
{
    private const float Height = 84;
    private const float Gap = 8;
    private const float SingerSize = 0.47f;

    private static readonly TextStyle Title = TextStyle.Title with { Size = 30 };
    private static readonly TextStyle Singer = TextStyle.OnPicture with { Size = 17 };

    private Song? shown;
    private Routine? inviting;
    private Dancer? dancer;

    public required Func<Song?> chosen;

    /// <summary>Told how much room it takes from the songs.</summary>
    public required Action<float> makeRoom;
    public required GameObject window;
    public required Image place;
    public required Label title;
    public required Label singer;

    /// <summary>What the singer dances to.</summary>
    public required BPMTick beat;

    public static void Add(GameObject screen, float top, Func<Song?> chosen, Action<float> makeRoom)
    {
        var window = new GameObject("marquee", screen);
        window.Add<Rectangle>().SizeOffset = new(0, Height);
        window.Across(Anchor.Top, Space.Edge, Space.Edge, top);
        window.SetActive(false);
        var place = window.AddFramed(default, WeekPlaces.AnyPlace).Covering();
        var frame = place.GameObject.Parent!.Parent!;
        frame.Transform.Rectangle!.Fill();
        place.GameObject.Parent!.AddPiece("shade", default, new Shade()).Rectangle.Fill();
        // The component sits on the screen and not on the window, because Follow switches the
        // window off and must still run afterwards to switch it on again.
        screen.Add(
            new SongMarquee
            {
                chosen = chosen,
                makeRoom = makeRoom,
                window = window,
                place = place,
                title = window.AddLabel("", Title, 380).At(Anchor.TopLeft, 26, 11),
                singer = window.AddLabel("", Singer, 380).At(Anchor.BottomLeft, 27, 13),
                // The beat comes from what is heard.
                beat = window.Add(new BPMTick()),
            }
        );
    }

    protected override void OnEnabled()
    {
        // Has to be matched by the removal in OnDisabled, or enabling again would tick the beat
        // twice.
        Pulse.Beat.Add(beat.FireTick);
        Follow();
    }

    protected override void OnDisabled() => Pulse.Beat.Remove(beat.FireTick);

    protected override void OnFrame() => Follow();

    private void Follow()
    {
        // A window with room beside the list counts as no song at all, so the band closes and the
        // singer goes by the same path as when nothing is chosen.
        var song = StageBeside.HasRoom(World) ? null : chosen();
        if (window.IsSwitchedOn != (song != null))
        {
            window.SetActive(song != null);
            // Told only when the band appears or goes: 84 + 8 = 92 on appearing, 0 on going.
            makeRoom(song != null ? Height + Gap : 0);
        }
        if (song == shown)
            return;
        // Noted before the loading starts, so that the next frame does not start it again.
        shown = song;
        // A routine still waiting for the former song would otherwise put its picture and singer
        // over the new ones.
        inviting?.Stop();
        if (song != null)
            inviting = StartRoutine(Show(song));
        else
            Dismiss();
    }

    /// <summary>The place comes together with the singer; the words are there at once.</summary>
    private IEnumerator Show(Song song)
    {
        (title.Text, singer.Text) = (song.songName, song.singer);
        var (picture, who) = (WeekPlaces.PictureOf(song.weekId), SingerOf(song));
        var reading = World.Resources.Join(
            World.Resources.Preload<Sprite>(picture),
            Dancer.Preload(World, who)
        );
        yield return Wait.Until(() => reading.IsCompleted);
        place.Sprite = World.Resources.Load<Sprite>(picture);
        // The dancer's object bears the singer's name, so a song with the same singer keeps the
        // dancer and only changes the picture.
        if (dancer?.GameObject.Name == who)
            yield break;
        // Only now, with the new singer loaded, does the old one leave.
        Dismiss();
        dancer = window.AddDancer(who, SingerSize, beat);
        dancer.At(Anchor.BottomRight, 84, 13);
    }

    private void Dismiss()
    {
        // Does nothing if there is no dancer, or if it was already destroyed along with its
        // surroundings.
        if (dancer is not { IsDestroyed: false, GameObject: var old })
            return;
        dancer = null;
        old.Destroy();
        World.FreeMemory([$"characters/{old.Name}/"]);
    }

    /// <summary>
    /// One singer is known by name. For the others the week's host dances, and where the week has
    /// none, one picked by the song's id.
    /// </summary>
    private static string SingerOf(Song song) =>
        song.singer == "Nell"
            ? "nell"
            : WeekPlaces.HostOf(song.weekId) ?? WeekPlaces.AnyHost(song.id);
}
