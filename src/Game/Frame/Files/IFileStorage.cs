namespace Lanternfall.Game.Frame;

/// <summary>Whole files under absolute paths.</summary>
public interface IFileStorage
{
    /// <summary>As UTF-8, or as the byte-order mark says. Fails when the file cannot be read.</summary>
    string ReadText(string path);

    /// <summary>Makes missing folders. Gives the path back, or an empty text when it could not write.</summary>
    string WriteText(string path, string text);

    /// <summary>
    /// A routine that ends when the file is written. The old file goes at once; when writing fails there is none, and the
    /// log says why.
    /// </summary>
    IEnumerator WriteBytes(string path, byte[] bytes);

    /// <summary>A routine whose last value that is not null holds the file's bytes. Fails when there is no file.</summary>
    IEnumerator ReadBytes(string path);

    bool FileExists(string path);

    void DeleteFile(string path);

    /// <summary>With all inside it.</summary>
    void DeleteDirectory(string path);
}
