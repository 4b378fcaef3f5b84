using System.Text.RegularExpressions;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Content;

/// <summary>What is missing under a path is silently "none" in the game. These tests name it.</summary>
public sealed partial class NamesTests : GameTest
{
    /// <summary>
    /// Nobody can ask for the first yet: no system tells that its loudspeakers are wireless. The others are folders of
    /// the player's.
    /// </summary>
    private static readonly string[] Elsewhere =
    [
        "maps/TutorialAdjustLatencyAudioCanvas",
        "characters/gif",
        "characters/gif/pictures",
    ];

    private readonly HashSet<string> names = [];
    private readonly Regex inContent;

    public NamesTests()
    {
        foreach (
            var file in Directory.GetFiles(World.ContentFolder, "*.*", SearchOption.AllDirectories)
        )
            AddNamesOf(file);
        var folders = Directory.GetDirectories(World.ContentFolder).Select(Path.GetFileName);
        inContent = new Regex($"^(?:{string.Join('|', folders)})/");
    }

    [Fact]
    public void WhatTheCodeAsksForIsThere() =>
        Name(
            from file in SourceCode.Files()
            from name in NamesIn(File.ReadAllText(file))
            where !names.Any(one => one.StartsWith(name, StringComparison.Ordinal))
            where !name.EndsWith('/') && !Elsewhere.Contains(name) && !IsMadeByCode(name)
            select $"{Path.GetFileName(file)}: {name}"
        );

    [Fact]
    public void WhatContentRefersToIsThere() =>
        Name(
            from file in Directory.GetFiles(
                World.ContentFolder,
                "*.json",
                SearchOption.AllDirectories
            )
            from name in TextsIn(JsonTree.Parse(File.ReadAllBytes(file)))
            where inContent.IsMatch(name) && !names.Contains(name) && !IsMadeByCode(name)
            select $"{Path.GetFileName(file)}: {name}"
        );

    /// <summary>Lists show the opponent of a song without a cover.</summary>
    [Fact]
    public void EverySongHasItsPictures() =>
        Name(
            from song in World.Resources.Load<SongData>("SongData")!.listSong
            from name in new[] { "pictures/covers#" + song.id, "pictures/weeks/" + song.weekId }
            where !names.Contains(name)
            where !name.StartsWith("pictures/covers") || song.opCharacterIcon == null
            select name
        );

    /// <summary>Paths are whole or go on with a number or name. Pictures of the lanes leave out their folder.</summary>
    private IEnumerable<string> NamesIn(string code) =>
        from text in Text().Matches(code)
        let name = text.Groups[1].Value
        let path = text.Value.StartsWith("PlaySFX", StringComparison.Ordinal) ? "Audio/" + name
        : Sprite().IsMatch(name) ? "pictures/" + name
        : name
        where inContent.IsMatch(path)
        select path;

    /// <summary>Or all that its folder has.</summary>
    private bool IsMadeByCode(string name) =>
        World.Resources.Exists<Sprite>(name)
        || (
            World.Resources.Load<Template>(name)
            ?? World.Resources.Load<Template>(name + "/default")
        ) != null;

    /// <summary>The file's own, and those of the sprites and clips in it.</summary>
    private void AddNamesOf(string file)
    {
        var path = Path.GetRelativePath(World.ContentFolder, file).Replace('\\', '/');
        var name = path[..path.IndexOf('.', path.LastIndexOf('/') + 1)];
        names.Add(name);
        names.Add(Path.GetDirectoryName(name)!.Replace('\\', '/'));
        if (!path.EndsWith(".json", StringComparison.Ordinal))
            return;
        var tree = JsonTree.Parse(File.ReadAllBytes(file));
        foreach (var (part, _) in tree["sprites"].Members.Concat(tree["clips"].Members))
            names.Add($"{name}#{part}");
    }

    private static IEnumerable<string> TextsIn(JsonTree tree) =>
        tree.IsText
            ? [tree.AsText()]
            : tree.Items.Concat(tree.Members.Select(member => member.Value)).SelectMany(TextsIn);

    private static void Name(IEnumerable<string> missing)
    {
        var all = string.Join("\n", missing.Distinct());
        Assert.True(all.Length == 0, all);
    }

    /// <summary>Up to the first place that is filled in later.</summary>
    [GeneratedRegex(
        """
            (?:PlaySFX\()?\$?"([\w /#-]+)(?="|\{)
            """
    )]
    private static partial Regex Text();

    [GeneratedRegex(@"^[a-z]+#")]
    private static partial Regex Sprite();
}
