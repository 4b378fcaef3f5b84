using System.Text.RegularExpressions;

namespace Lanternfall.Game.Tests;

/// <summary>Whoever reads a folder of the game needs to know only its own row and the rows above it.</summary>
public sealed partial class FolderOrderTests
{
    private static readonly string[][] Rows =
    [
        ["Frame"],
        ["Audio", "Paper"],
        // What there is.
        [
            "Backend",
            "Chart",
            "Content",
            "Notes",
            "Online",
            "Profile",
            "Settings",
            "Songs",
            "Stage",
            "Town",
        ],
        // What the player wins and buys, what he wears, the menu in which he chooses, and what goes on there for a while.
        ["Economy"],
        ["Cosmetics"],
        ["Selection"],
        ["Events"],
        // A song that plays.
        ["Achievements", "DeveloperTools", "Gameplay", "Hud", "WordGame"],
        // Other ways to play.
        ["Battles", "Duel", "Food", "Shooting", "Simulator", "TilesHop"],
        ["Home"],
    ];

    /// <summary>Files, or all files whose paths begin so, and what they use of the rows below them.</summary>
    private static readonly (string Path, string[] Used)[] Exceptions =
    [
        ("Frame/Texts/GameUtils", ["Songs"]),
        ("Audio/AudioManager2", ["Songs"]),
        // Many places share the running song.
        ("Songs/Scenes/GameStatic", ["Gameplay"]),
        ("Settings/SettingController", ["Gameplay"]),
        ("Content/AllModLoader", ["Gameplay"]),
        ("Notes/", ["Gameplay"]),
        // It shows whom the player has chosen too.
        ("Town/StageBeside", ["Gameplay", "Cosmetics"]),
        // Adverts keep out of its way.
        ("Economy/Ads/", ["Gameplay", "Hud"]),
        // The latency is heard and tapped like a song.
        ("Settings/Latency/", ["Gameplay"]),
        ("Settings/Looks/SettingsScreen", ["DeveloperTools"]),
        // What others look at when a song is over.
        ("Songs/Results/DataTransaction", ["Achievements", "Duel"]),
        ("Hud/Looks/ResultLook", ["TilesHop"]),
        // A catalogue of songs brings a shop and events, and events are part of what is being played.
        ("Songs/Catalogue/SongData", ["Economy", "Events"]),
        ("Songs/LevelController", ["Events"]),
        ("Songs/Play/LiveEventPlay", ["Events"]),
        // A player's favourite singers dance for whoever looks at him.
        ("Profile/Statistics/PlayerStatisticsUI", ["Cosmetics"]),
        // Old names for what each kind of things to wear knows itself.
        ("Profile/Stores/PlayerDataStorage.InUse", ["Cosmetics"]),
        // The menu leads to them.
        ("Selection/Menu/", ["Achievements", "Events"]),
        ("Selection/ModeSelectController", ["Achievements", "Events"]),
        ("Selection/Songs/FreePlay", ["Duel", "Shooting"]),
        // Leads to wherever things are won.
        ("Cosmetics/Choosing/WayToWin", ["Achievements", "Events", "Selection"]),
    ];

    [Fact]
    public void FoldersUseOnlyTheirOwnRowAndThoseAbove()
    {
        var uses = SourceCode.Files().SelectMany(UsesOf).ToArray();
        var wrong = uses.Where(use => !Exceptions.Any(one => Allows(one, use)));
        var idle =
            from one in Exceptions
            from used in one.Used
            where !uses.Any(use => Allows((one.Path, [used]), use))
            select $"{one.Path} needs no exception for {used} any more: take it out of the list.";
        var all = string.Join("\n", wrong.Select(Explain).Concat(idle));
        Assert.True(all.Length == 0, all);
    }

    private static string Explain((string File, string Used) use) =>
        $"{use.File} uses {use.Used}, which builds on {FolderOf(use.File)}. Move one of the two classes to the folder where it "
        + "belongs, or let the file offer an event or a property that the other side fills.";

    private static bool Allows((string Path, string[] Used) one, (string File, string Used) use) =>
        use.File.StartsWith(one.Path, StringComparison.Ordinal) && one.Used.Contains(use.Used);

    /// <summary>What a file uses of the rows below its own. Files beside the folders may use all.</summary>
    private static IEnumerable<(string File, string Used)> UsesOf(string path)
    {
        var file = SourceCode.NameOf(path);
        return file.Contains('/')
            ? from line in Using().Matches(File.ReadAllText(path))
            let used = line.Groups[1].Value
            where RowOf(used) > RowOf(FolderOf(file))
            select (file, used)
            : [];
    }

    private static string FolderOf(string file) => file[..file.IndexOf('/')];

    private static int RowOf(string folder)
    {
        int row = Array.FindIndex(Rows, row => row.Contains(folder));
        Assert.True(row >= 0, $"Give the folder {folder} its place in the order.");
        return row;
    }

    [GeneratedRegex(@"^using (?:static )?Lanternfall\.Game\.(\w+)", RegexOptions.Multiline)]
    private static partial Regex Using();
}
