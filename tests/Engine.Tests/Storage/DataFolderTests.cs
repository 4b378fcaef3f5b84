/*
 * Checks the identity that a data folder keeps for its device, an id and a separate key, and who
 * may use the folder. Opening a DataFolder reads the id or makes one, so the tests open the same
 * path anew to see what the disk kept. Where an existing id can neither be read nor put aside,
 * opening has to throw instead of making a new one.
 */
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Tests.Storage;

public sealed class DataFolderTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void TheDeviceKeepsItsRandomId()
    {
        var id = new DataFolder(folder["one"]).DeviceId;

        Assert.Equal(id, new DataFolder(folder["one"]).DeviceId);
        Assert.NotEqual(id, new DataFolder(folder["two"]).DeviceId);
        Assert.NotEqual(id, new DataFolder(folder["one"]).DeviceKey);

        // The second damage starts with a well-formed id of somebody else, so a reader that looked
        // only at the start would change who the device is.
        foreach (var damage in (string[])["torn", DataFolder.MakeId() + new string(' ', 32)])
        {
            folder.Write("one/device-id", damage);
            Assert.Equal(id, new DataFolder(folder["one"]).DeviceId);
        }
    }

    [Fact]
    public void NobodyElsePlaysWhileTheIdCannotBeRead()
    {
        var id = new DataFolder(folder["one"]).DeviceId;
        // With the file and its copy both locked, the id exists but cannot be read; a fresh one
        // would make the device a stranger.
        using (Hold("one/device-id"))
        using (Hold("one/device-id.copy"))
            Assert.Throws<CannotPlayException>(() => new DataFolder(folder["one"]));
        Assert.Equal(id, new DataFolder(folder["one"]).DeviceId);

        FileStream Hold(string file) =>
            new(folder[file], FileMode.Open, FileAccess.ReadWrite, FileShare.None);
    }

    [Fact]
    public void NorWhileADamagedIdCannotBeKeptAside()
    {
        folder.Write("one/device-id", "torn");
        // The damaged file is put aside under its last write time in UTC. The format here has to
        // match the one DataFolder uses, or nothing stands in the way.
        var written = File.GetLastWriteTimeUtc(folder["one/device-id"]);
        // Where the file is to be, a folder is in the way.
        Directory.CreateDirectory(folder[$"one/device-id.{written:yyyyMMdd-HHmmss}.damaged"]);
        Assert.Throws<CannotPlayException>(() => new DataFolder(folder["one"]));
    }

    [Fact]
    public void AnotherPlayerHasTheSameKey()
    {
        var data = new DataFolder(folder["one"]);
        var key = data.DeviceKey;
        var id = DataFolder.MakeId();

        data.Become(id);
        // Neither an empty id nor one with a path in it is taken, so the first Become still
        // counts.
        data.Become("");
        data.Become("../somebody");

        Assert.Equal((id, key), (data.DeviceId, data.DeviceKey));
        data = new DataFolder(folder["one"]);
        Assert.Equal((id, key), (data.DeviceId, data.DeviceKey));
    }

    [Fact]
    public void OneGameAtATimeHasIt()
    {
        using (new DataFolder(folder["one"]).Claim())
            Assert.Throws<CannotPlayException>(() => new DataFolder(folder["one"]).Claim());
        Assert.NotNull(new DataFolder(folder["one"]).Claim());
    }

    [Fact]
    public void SaysPlainlyWhenItCannotBeMade()
    {
        // A plain file stands where the parent folder would have to be.
        folder.Write("file", "");
        var refusal = Assert.Throws<CannotPlayException>(() => new DataFolder(folder["file/data"]));
        Assert.Contains(folder["file/data"], refusal.Message);
    }
}
