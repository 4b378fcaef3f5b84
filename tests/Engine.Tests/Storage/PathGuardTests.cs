/*
 * Checks that PathGuard.Resolve gives a path only for names that stay inside the given folder, and
 * null for the rest. Names are judged by their spelling and by the links on the disk; what they
 * lead to need not exist yet.
 */
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Tests.Storage;

public sealed class PathGuardTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    /// <summary>
    /// "..stage" only begins with dots and is an ordinary name.
    /// </summary>
    [Theory]
    [InlineData("song.json")]
    [InlineData("maps/night market/..stage")]
    [InlineData("not/there/yet")]
    public void LetsNamesInsideTheFolderPass(string name) =>
        Assert.Equal(Path.Combine(folder.Path, name), PathGuard.Resolve(folder.Path, name));

    /// <summary>
    /// Backslashes count as separators whatever the platform, ".. " with a space behind it counts
    /// as "..", and "maps//song" is refused for its empty part.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData(".")]
    [InlineData("..")]
    [InlineData("../sibling")]
    [InlineData("maps/../../sibling")]
    [InlineData("maps/.. /.. /sibling")]
    [InlineData("..\\sibling")]
    [InlineData("/etc/passwd")]
    [InlineData("\\\\server\\share")]
    [InlineData("maps//song")]
    [InlineData("song\0.json")]
    public void StopsNamesThatLeadElsewhere(string? name) =>
        Assert.Null(PathGuard.Resolve(folder.Path, name));

    [Fact]
    public void FollowsNoLinks()
    {
        using var outside = new TemporaryFolder();
        outside.Write("secret", "kept");
        Directory.CreateSymbolicLink(folder["folder"], outside.Path);
        File.CreateSymbolicLink(folder["file"], outside["secret"]);
        // The target does not exist, but a file created through this link would lie outside the
        // folder, so a missing target is no reason to let the name pass.
        File.CreateSymbolicLink(folder["nowhere"], outside["missing"]);

        Assert.Null(PathGuard.Resolve(folder.Path, "folder/secret"));
        Assert.Null(PathGuard.Resolve(folder.Path, "file"));
        Assert.Null(PathGuard.Resolve(folder.Path, "nowhere"));
    }

    [Theory]
    [InlineData("song", true)]
    [InlineData("a/b", false)]
    [InlineData("a\\b", false)]
    [InlineData("..", false)]
    [InlineData("", false)]
    public void KnowsAPlainName(string name, bool plain) =>
        Assert.Equal(plain, PathGuard.IsPlainName(name));
}
