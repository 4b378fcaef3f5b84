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

        folder.Write("one/device-id", "torn");
        Assert.Equal(id, new DataFolder(folder["one"]).DeviceId);
    }

    [Fact]
    public void AnotherPlayerHasTheSameKey()
    {
        var data = new DataFolder(folder["one"]);
        var key = data.DeviceKey;
        var id = DataFolder.MakeId();

        data.Become(id);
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
        folder.Write("file", "");
        var refusal = Assert.Throws<CannotPlayException>(() => new DataFolder(folder["file/data"]));
        Assert.Contains(folder["file/data"], refusal.Message);
    }
}
