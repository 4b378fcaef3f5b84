using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Tests.Storage;

public sealed class DataFolderTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void TheDeviceKeepsItsRandomId()
    {
        var id = new DataFolder(_folder["one"]).DeviceId;

        Assert.Equal(id, new DataFolder(_folder["one"]).DeviceId);
        Assert.NotEqual(id, new DataFolder(_folder["two"]).DeviceId);

        _folder.Write("one/device-id", "torn");
        Assert.Equal(id, new DataFolder(_folder["one"]).DeviceId);
    }
}
