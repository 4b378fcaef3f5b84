/*
 * Builds the five themes once, when the class is first used, and keeps them in one shared array.
 * Each entry is an id followed by seven sets in the order of Theme's parameters: notes, touch,
 * bar, words, countdown, pause, frame. Theme.Albums later turns an entry into seven actions that
 * save its sheets.
 */
using Lanternfall.Art.Skins.Fireworks;
using Lanternfall.Art.Skins.Gingerbread;
using Lanternfall.Art.Skins.NightPost;
using Lanternfall.Art.Skins.SeaGlass;
using Lanternfall.Art.Skins.TinToys;

namespace Lanternfall.Art.Skins;

public static class Themes
{
    /// <summary>
    /// The id becomes part of the paths: "tin-toys" leads to skins/tin-toys/touch through SheetOf
    /// and to toucheffects/tin-toys in TouchFiles. Two entries with the same id would write over
    /// each other's files.
    /// </summary>
    public static readonly Theme[] All =
    [
        new(
            "gingerbread",
            new GingerbreadNotes(),
            new Crumbs(),
            new BakeryShelf(),
            new IcedWords(),
            new BittenBiscuit(),
            new Bakehouse(),
            new Doily()
        ),
        new(
            "sea-glass",
            new GlassNotes(),
            new Ringing(),
            new Tides(),
            new GlassWords(),
            new RisingBubble(),
            new LowTide(),
            new BeachFinds()
        ),
        new(
            "tin-toys",
            new TinNotes(),
            new Clockwork(),
            new Railway(),
            new TinSigns(),
            new AlarmClock(),
            new ToyBox(),
            new CogFrame()
        ),
        new(
            "fireworks",
            new BurningStars(),
            new Chrysanthemum(),
            new Fuse(),
            new LightWriting(),
            new Rocket(),
            new Matchbox(),
            new CatherineWheel()
        ),
        new(
            "night-post",
            new FoldedNotes(),
            new Postmark(),
            new Ribbon(),
            new Handwriting(),
            new OpenedLetter(),
            new AirMail(),
            new StampFrame()
        ),
    ];
}
