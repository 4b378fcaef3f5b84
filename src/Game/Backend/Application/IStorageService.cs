/*
 * Declares file storage by path; Read hands over the whole content as one array in memory.
 */
namespace Lanternfall.Game.Backend;

public interface IStorageService
{
    void Delete(string path, Action? onSuccess, Action? onFailed);

    void Read(string path, Action<byte[]>? onSuccess, Action? onFailed);

    /// <param name="onSuccess">Gets the path.</param>
    void Write(string name, string path, byte[] bytes, Action<string>? onSuccess, Action? onFailed);
}
