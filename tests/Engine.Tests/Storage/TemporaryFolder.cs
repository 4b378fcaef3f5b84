/*
 * Gives a test a fresh folder under the system's temporary one, makes missing parent folders when
 * a file is written, and deletes everything on Dispose.
 */
namespace Lanternfall.Engine.Tests.Storage;

/// <summary>An empty folder of its own for one test.</summary>
public sealed class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("lanternfall-test-").FullName;

    public string this[string name] => System.IO.Path.Combine(Path, name);

    public void Write(string name, string text)
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(this[name])!);
        File.WriteAllText(this[name], text);
    }

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
