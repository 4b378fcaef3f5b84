/*
 * Makes a fixed set of example songs, each resting on one that the game has. None of them has a
 * Folder, and by that SongFiles knows to make their music and charts from the game's own files
 * when they are asked for. Source says whose files those are, and Speed how they are changed.
 * Together the examples try out what the server tells apart: one stage or several, all levels or
 * only some, mirrored charts, and singers who replace those of the stage.
 */
namespace Lanternfall.Serving.CloudSongs;

/// <summary>Invented ones, to try out the game. The newest is the first.</summary>
internal static class SharedSongs
{
    /// <summary>
    /// Every Source needs its music and a chart for each of its levels among the game's files, and
    /// every stage its own file there. Stages and levels are parted by exactly one space, because
    /// they are split at it. Who names no levels gets all three. For "midnight-post" the speed of
    /// 1.1 turns a tempo of 100 into 110 and moves a note from 1100 to 1000. As it is mirrored,
    /// lane 0 becomes 3 and lane 5 becomes 6, so each half of the eight lanes is turned within
    /// itself.
    /// </summary>
    public static SharedSong[] Make() =>
        [
            new(
                "rain-on-tin-roofs",
                "Rain on Tin Roofs",
                "marigold@lanterns",
                "soot-stomp",
                0.9f,
                "soot-stomp"
            )
            {
                // A singer named here replaces the one on the stage and needs a folder of that
                // name among the game's characters. Those left out stay empty and are looked up in
                // the first stage: here only the opponent is another one. The counts decide the
                // places in the lists, whatever the order here. By these figures "herring-polka"
                // with 412 likes comes before "kettle-waltz" with 388 among the hottest, but
                // behind it among the trending, with 5120 plays against 7340.
                Opponent = "twins",
                Likes = 1284,
                Dislikes = 31,
                Played = 20418,
            },
            new(
                "midnight-post",
                "Midnight Post",
                "Old Tom",
                "marrowbeat",
                1.1f,
                "candle-thief",
                "normal hard"
            )
            {
                Girlfriend = "posy",
                Player = "bobbin",
                IsMirrored = true,
                Likes = 906,
                Dislikes = 12,
                Played = 11230,
            },
            new(
                "seven-small-moons",
                "Seven Small Moons",
                "candlemas@lanterns",
                "hundred-moths",
                0.86f,
                "comet-for-two"
            )
            {
                Likes = 655,
                Dislikes = 40,
                Played = 9077,
            },
            new(
                "herring-polka",
                "Herring Polka",
                "Juniper",
                "salt-and-candles",
                1.18f,
                "low-tide-lullaby",
                "hard"
            )
            {
                Girlfriend = "posy",
                Likes = 412,
                Dislikes = 9,
                Played = 5120,
            },
            new(
                "grand-tour",
                "Grand Tour",
                "Aunt Bramble",
                "paper-hearts",
                1.04f,
                "candle-thief low-tide-lullaby comet-for-two"
            )
            {
                Likes = 590,
                Dislikes = 14,
                Played = 8120,
            },
            new(
                "kettle-waltz",
                "Kettle Waltz",
                "Aunt Bramble",
                "seven-kettles",
                0.92f,
                "seven-kettles"
            )
            {
                IsMirrored = true,
                Likes = 388,
                Dislikes = 21,
                Played = 7340,
            },
            new(
                "two-left-feet",
                "Two Left Feet",
                "Pepper",
                "two-tins-one-string",
                1.08f,
                "paper-hearts"
            )
            {
                IsMirrored = true,
                Opponent = "jack",
                Likes = 301,
                Dislikes = 55,
                Played = 3904,
            },
            new(
                "moss-garden-radio",
                "Moss Garden Radio",
                "Fennel",
                "moss-on-the-chimney",
                0.88f,
                "sparrow-hop"
            )
            {
                Player = "umber",
                Likes = 277,
                Dislikes = 8,
                Played = 2511,
            },
            new(
                "last-tram-home",
                "Last Tram Home",
                "Old Tom",
                "nine-bells-late",
                1.12f,
                "nine-bells-late",
                "easy normal"
            )
            {
                Opponent = "gale",
                Likes = 240,
                Dislikes = 17,
                Played = 6120,
            },
            new(
                "paper-boats",
                "Paper Boats",
                "Juniper",
                "low-tide-lullaby",
                1.15f,
                "salt-and-candles"
            )
            {
                Likes = 198,
                Dislikes = 5,
                Played = 1840,
            },
            new(
                "matchbox-heroes",
                "Matchbox Heroes",
                "marigold@lanterns",
                "matchstick-parade",
                1.06f,
                "marrowbeat"
            )
            {
                Player = "bobbin",
                Opponent = "skerry",
                Likes = 173,
                Dislikes = 11,
                Played = 4415,
            },
            new(
                "comet-lullaby",
                "Comet Lullaby",
                "candlemas@lanterns",
                "comet-for-two",
                0.84f,
                "hundred-moths",
                "easy"
            )
            {
                Likes = 150,
                Dislikes = 3,
                Played = 990,
            },
            new(
                "thief-in-a-hurry",
                "Thief in a Hurry",
                "Pepper",
                "candle-thief",
                1.2f,
                "marrowbeat",
                "normal hard"
            )
            {
                IsMirrored = true,
                Likes = 96,
                Dislikes = 30,
                Played = 2760,
            },
        ];
}
