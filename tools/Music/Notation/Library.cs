/*
 * Loads singers, instruments, grooves and figures from four text files of one folder and then
 * answers lookups by name. Singers and instruments are parsed in the constructor, so a malformed
 * one already fails there, while grooves stay blocks and figures stay text for others to read. An
 * unknown name throws a NotationException with the place the caller passes in, except in
 * WrittenOut, which hands the bar back unchanged.
 */
using Lanternfall.Music.Band;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music.Notation;

/// <summary>What all songs share.</summary>
public sealed class Library
{
    private readonly Dictionary<string, Singer> singers;
    private readonly Dictionary<string, Instrument> instruments;
    private readonly Dictionary<string, Block> grooves;
    private readonly Dictionary<string, string> figures;

    public Library(string folder)
    {
        // Names must be unique within their file, because ToDictionary throws on a repeated key,
        // and they are looked up in exact case.
        singers = Read("singers").ToDictionary(block => block.Name, ReadSinger);
        instruments = Read("instruments").ToDictionary(block => block.Name, ReadInstrument);
        grooves = Read("grooves").ToDictionary(block => block.Name);
        // Figures share one set of names whichever block they stand in, so the same name in two
        // blocks throws as well.
        figures = Read("figures")
            .SelectMany(block => block.Fields)
            .ToDictionary(field => field.Name, field => field.Value);

        // The first block of each file is skipped, so nothing written there reaches the library.
        IEnumerable<Block> Read(string name) =>
            TextBlocks.Read(Path.Combine(folder, name + ".txt")).Skip(1);
    }

    public IEnumerable<Singer> Singers => singers.Values;

    public Singer Singer(string name, string place) =>
        singers.GetValueOrDefault(name)
        ?? throw new NotationException(place, $"The library has no singer \"{name}\".");

    public Instrument Instrument(string name, string place) =>
        instruments.GetValueOrDefault(name)
        ?? throw new NotationException(place, $"The library has no instrument \"{name}\".");

    /// <summary>
    /// A groove or part names just the piece, and the first instrument that has it is taken. A
    /// piece name used by two drums would therefore leave one of them unreachable by it.
    /// </summary>
    public Instrument DrumWith(Field piece) =>
        instruments.Values.FirstOrDefault(drum => drum.Pieces.ContainsKey(piece.Name))
        ?? throw new NotationException(piece.Place, $"No drum has a piece \"{piece.Name}\".");

    public IReadOnlyList<Field> Groove(string name, string place) =>
        grooves.GetValueOrDefault(name)?.Fields
        ?? throw new NotationException(place, $"The library has no groove \"{name}\".");

    /// <summary>Bars may name a figure or be written out in place.</summary>
    public string WrittenOut(string bar) => figures.GetValueOrDefault(bar, bar);

    /// <summary>
    /// A number read with a second argument may be left out and takes that value, so nasality and
    /// growl are 0 unless written. Samples may be missing too and are then null.
    /// </summary>
    private static Singer ReadSinger(Block block) =>
        new(block.Name)
        {
            Character = block.Get("character"),
            Samples = block.Find("samples"),
            HomePitch = block.Number("home"),
            TractCentimetres = block.Number("tract"),
            Softness = block.Number("softness"),
            Ring = block.Number("ring"),
            Nasality = block.Number("nasality", 0),
            Breath = block.Number("breath"),
            Growl = block.Number("growl", 0),
            VibratoHertz = block.Pair("vibrato").First,
            VibratoCents = block.Pair("vibrato").Second,
            ScoopCents = block.Number("scoop"),
            WanderCents = block.Number("wander"),
            ShortSyllables = ReadSyllables(block, "short"),
            LongSyllables = ReadSyllables(block, "long"),
            Level = block.Number("level"),
            Pan = block.Number("pan"),
        };

    /// <summary>
    /// ToArray has to stay inside the function given to Locate: a lazy query would parse only
    /// later, where a bad syllable no longer gets the block's place.
    /// </summary>
    private static Syllable[] ReadSyllables(Block block, string name) =>
        NotationException.Locate(
            block.Place,
            () =>
                block
                    .Get(name)
                    .Split(' ', StringSplitOptions.RemoveEmptyEntries)
                    .Select(Syllable.Parse)
                    .ToArray()
        );

    /// <summary>
    /// The playing style is read in any case. Pieces are pairs of name and number such as "kick 36,
    /// snare 38", with exactly one space within a pair, since a second one would leave an empty
    /// word to parse as the number.
    /// </summary>
    private static Instrument ReadInstrument(Block block) =>
        new(block.Name, Enum.Parse<PlayingStyle>(block.Get("plays"), ignoreCase: true))
        {
            Program = (int)block.Number("program", 0),
            HomePitch = block.Number("home", 60),
            Pieces = (block.Find("pieces") ?? "")
                .Split(',', StringSplitOptions.RemoveEmptyEntries)
                .Select(piece => piece.Trim().Split(' '))
                .ToDictionary(words => words[0], words => int.Parse(words[1])),
            Strip = ReadStrip(block),
        };

    /// <summary>
    /// With the defaults StripProcessor leaves the track centred, at its own width, and neither
    /// ducks nor drives it.
    /// </summary>
    private static ChannelStrip ReadStrip(Block block) =>
        new()
        {
            Level = block.Number("level"),
            Pan = block.Number("pan", 0),
            Width = block.Number("width", 1),
            Duck = block.Number("duck", 0),
            Room = block.Number("room", -100),
            Drive = block.Number("drive", 0),
            Tones = block.Tones,
        };
}
