using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Tests.Storage;

public sealed class PathGuardTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData("song.json")]
    [InlineData("maps/night market/..stage")]
    [InlineData("not/there/yet")]
    public void LetsNamesInsideTheFolderPass(string name) =>
        Assert.Equal(Path.Combine(_folder.Path, name), PathGuard.Resolve(_folder.Path, name));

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
        Assert.Null(PathGuard.Resolve(_folder.Path, name));

    [Fact]
    public void FollowsNoLinks()
    {
        using var outside = new TemporaryFolder();
        outside.Write("secret", "kept");
        Directory.CreateSymbolicLink(_folder["folder"], outside.Path);
        File.CreateSymbolicLink(_folder["file"], outside["secret"]);
        File.CreateSymbolicLink(_folder["nowhere"], outside["missing"]);

        Assert.Null(PathGuard.Resolve(_folder.Path, "folder/secret"));
        Assert.Null(PathGuard.Resolve(_folder.Path, "file"));
        Assert.Null(PathGuard.Resolve(_folder.Path, "nowhere"));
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
