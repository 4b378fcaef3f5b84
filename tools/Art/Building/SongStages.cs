/*
 * Turns each entry of the song catalogue into an object file under maps. Describe reads the cast
 * from the charts, finds the stage of the week, and lists scenery, camera anchors, singers,
 * ceremonies and texts as children; MapData and Events then refer to some of these by name. Input
 * comes from the catalogue folder and output goes to the content folder. The places have to be
 * saved there first, because PlaceFiles.Ticking looks for their animation files.
 */
using System.Text.Json.Nodes;
using Lanternfall.Art.Acting;
using Lanternfall.Art.Characters;
using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>Writes the stage of every song of the catalogue: the place of its week, its singers, its music and its charts.</summary>
public static class SongStages
{
    /// <summary>Units from the middle; the singers stand between the lanes, so that notes on their way pass beside them.</summary>
    private const float Side = 1.6f,
        Ground = 2.66f,
        DrummersGround = 2.62f;

    /// <summary>Two on one side share the room of one.</summary>
    private const float PairSize = .74f,
        PairWidth = .55f;

    /// <summary>How far the stage gives way when somebody sings.</summary>
    private const float Drift = .2f;

    /// <summary>
    /// Names the child as well as its entry in the opening, and MapData looks for it there to
    /// choose the music, so all three have to agree.
    /// </summary>
    private const string Talk = "dialogue";

    /// <summary>
    /// In the order in which noteDatas lists them. The empty ending is the plain chart, which also
    /// stands in for a difficulty without a file of its own, so there are four entries in any case.
    /// </summary>
    private static readonly string[] Charts = ["-easy", "", "-hard", "-hell"];

    /// <param name="catalogue">The folder with the catalogue of songs and their charts.</param>
    public static void Save(string catalogue, string content)
    {
        var songs = JsonNode.Parse(File.ReadAllText(Path.Combine(catalogue, "SongData.json")))!;
        foreach (var song in songs["listSong"]!.AsArray())
        {
            string file = Path.Combine(content, "maps", song!["id"] + ".object.json");
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            DataFile.Save(file, Describe(song, catalogue, content));
        }
    }

    private static object Describe(JsonNode song, string catalogue, string content)
    {
        string id = (string)song["id"]!;
        // Throws if the song has no chart, which ends the whole run; songs before it are already
        // written.
        var cast = SongCast.Read(id, catalogue);
        var place = FindPlace(id, (string?)song["weekId"]);
        // Two beside each other reach to the edge of the view, which then has to stay where it is.
        bool isFull = IsPair(cast, cast.Rival) || IsPair(cast, cast.Partner);
        // These are names of the anchors below. A full stage sends every singer to the one in the
        // middle, so the view does not drift by .2 to either side.
        var (left, right) = isFull ? ("look-ahead", "look-ahead") : ("look-left", "look-right");
        List<object> children =
        [
            new { template = PlaceFiles.PathOf(place), name = "scenery" },
            Anchor("look-left", -Drift),
            Anchor("look-ahead", 0),
            Anchor("look-right", Drift),
            Singer(
                cast.Girlfriend,
                0,
                DrummersGround,
                cast.Opponent == cast.Girlfriend ? left : "look-ahead"
            ),
        ];
        // A girlfriend who is the opponent already stands in the middle and has the opponent's
        // focus. Adding her again would put her on the stage twice.
        if (cast.Opponent != cast.Girlfriend)
            children.AddRange(Singers(cast, cast.Opponent, cast.Rival, -1, left));
        children.AddRange(Singers(cast, cast.Player, cast.Partner, 1, right));
        children.AddRange(
            Ceremonies.All.Select(one => new
            {
                template = CeremonyFiles.PathOf(one.Id),
                name = one.Id,
            })
        );
        bool hasTalk = File.Exists(Path.Combine(catalogue, "maps", id + "Dialogue.txt"));
        if (hasTalk)
            children.Add(new { template = "maps/StoryDialogue", name = Talk });
        string[] opening = hasTalk ? ["curtain", Talk] : ["curtain"];
        children.Add(new { template = "maps/Lyrics", name = "lyrics" });
        children.Add(new { template = AnswerFiles.Object, name = "answers" });
        children.AddRange(cast.WordGames.Select(game => game.Describe()));
        // Still a lazy query: the animation files are looked for only when the finished object is
        // written.
        var ticking = PlaceFiles.Ticking(place, content);
        return new
        {
            name = id,
            components = cast.Events.Count > 0
                ? [MapData(song, id, catalogue, cast, place, ticking, opening), Events(id, cast)]
                : new[] { MapData(song, id, catalogue, cast, place, ticking, opening) },
            children,
        };
    }

    /// <summary>
    /// A song without a week matches no stage and throws too.
    /// </summary>
    private static Stage FindPlace(string song, string? week) =>
        Story.Weeks.FirstOrDefault(one => one.Stage.Id == week)?.Stage
        ?? throw new InvalidDataException(
            $"{song} is in the week {week}, which has no stage: draw one in tools/Art/Stages/Places."
        );

    /// <summary>
    /// Somebody whom an event calls does not count, since he waits unseen and needs no room of his
    /// own.
    /// </summary>
    private static bool IsPair(SongCast cast, string? second) =>
        second != null && !cast.IsCalled(second);

    /// <param name="side">-1 is the opponent's, 1 the player's.</param>
    private static IEnumerable<object> Singers(
        SongCast cast,
        string first,
        string? second,
        int side,
        string focus
    )
    {
        // In a pair the first stands outside at 1.6 + .55 = 2.15 from the middle and the second
        // inside at 1.05, both at .74 of their size. Side only sets the sign, so the opponents
        // mirror the players.
        yield return IsPair(cast, second)
            ? Singer(first, side * (Side + PairWidth), Ground, focus, PairSize)
            : Singer(first, side * Side, Ground, focus, hasSamples: cast.HasSamples);
        if (second == null)
            yield break;
        // One who is called waits switched off at 1.6 and in full size, exactly where the first
        // one stands, so that he can take over that spot.
        yield return cast.IsCalled(second)
            ? Singer(second, side * Side, Ground, focus, isThere: false)
            : Singer(second, side * (Side - PairWidth), Ground, focus, PairSize);
    }

    /// <summary>The fields of the game's own component.</summary>
    private static object MapData(
        JsonNode song,
        string id,
        string catalogue,
        SongCast cast,
        Stage place,
        IEnumerable<string> ticking,
        string[] opening
    )
    {
        // With voices the music is split into an _Inst and a _Voices file; without them the bare
        // id is the only file and musicVoice stays null.
        bool hasVoices = (bool)song["hasVocal"]!;
        // OfType drops a missing partner or rival, so the lists of players hold one or two names
        // and no null.
        return new
        {
            type = "MapData",
            myPlayer = cast.Player,
            opPlayer = cast.Opponent,
            girlFriendPlayer = cast.Girlfriend,
            myPlayers = new[] { cast.Player, cast.Partner }.OfType<string>(),
            opPlayers = new[] { cast.Opponent, cast.Rival }.OfType<string>(),
            girlFriendPlayers = new[] { cast.Girlfriend },
            isUseGfSection = cast.HasSolos ? true : (bool?)null,
            musicInst = "MusicData/" + id + (hasVoices ? "_Inst" : ""),
            musicVoice = hasVoices ? $"MusicData/{id}_Voices" : null,
            voiceData = cast.HasSamples ? $"Level/{id}-voices" : null,
            noteMappingData = cast.HasLooseNotes ? LooseNoteFiles.Mapping : null,
            noteDatas = Charts.Select(ending => "Level/" + SongCast.ChartOf(id, ending, catalogue)),
            // The curtain alone is over before music has begun, and after the song its applause is all.
            backgroundMusicStart = opening.Contains(Talk) ? "Audio/talk/" + place.Id : null,
            listStartAnimation = opening,
            listEndAnimation = new[] { "applause" },
            listLoseAnimation = new[] { "lights-out" },
            listTick = ticking.Select(layer => "scenery/" + layer),
            bpm = (int)song["bpm"]!,
            mapDataConfig = SongHealth.PerMiss(id),
            mapDataConfigV2 = SongHealth.PerOpponentsNote(id),
        };
    }

    /// <summary>The song's events, and for each kind of them what answers it.</summary>
    private static object Events(string id, SongCast cast) =>
        new
        {
            type = "DataEventHandler",
            eventJsonV2 = $"Level/{id}-events",
            listNoteEvents = cast
                .Events.DistinctBy(happening => string.Join('-', happening))
                .Select(Answer),
        };

    /// <summary>
    /// An event needs at least three values, or the indexing throws; a fourth is optional and
    /// becomes null. From "Change Character", "a" and "b" come the tag "Change Character-a-b" and
    /// the trigger "Change_Character". Only a Lyric has its third value looked up in Tongues.
    /// </summary>
    private static object Answer(string[] happening) =>
        new
        {
            noteID = -2,
            noteTag = string.Join('-', happening.Take(3)),
            eventType = "DATA_MUSIC_TRIGGER",
            triggerType = happening[0].Replace(' ', '_'),
            mappingEventData1 = happening[1],
            mappingEventData2 = happening[2],
            mappingEventData3 = happening.ElementAtOrDefault(3),
            mappingEventData2List = happening[0] == "Lyric" ? Tongues.Of(happening[2]) : null,
            mustHitSection = true,
        };

    private static object Anchor(string name, float x) => new { name, position = new[] { x, 0 } };

    /// <summary>
    /// The focus has to be the name of an anchor among the same children. A size of null leaves the
    /// scale unset, and active is written as false only for one who waits.
    /// </summary>
    private static object Singer(
        string who,
        float x,
        float y,
        string focus,
        float? size = null,
        bool isThere = true,
        bool hasSamples = false
    ) =>
        new
        {
            template = $"characters/{who}/{who}",
            name = who,
            position = new[] { x, y },
            scale = size is { } factor ? new[] { factor, factor } : null,
            active = isThere ? (bool?)null : false,
            components = new[]
            {
                new
                {
                    type = CharacterFiles.ComponentOf(Cast.Of(who)),
                    tag = who,
                    focusCameraTranform = focus,
                    SoundFontClip = hasSamples ? "Audio/samples/" + who : null,
                    SoundFontTextAsset = hasSamples ? "Audio/samples/" + who : null,
                },
            },
        };
}
