using System.Net;
using System.Net.Http.Headers;

namespace Lanternfall.Engine.Network;

/// <summary>
/// A file on its way from a server. It lies beside its place until it is whole; what is there when the line breaks stays, so
/// that the next try can ask for the rest.
/// </summary>
internal sealed class ArrivingFile(string address, string path)
{
    private readonly string part = path + ".part";

    /// <summary>Tells which file of which server the part belongs to.</summary>
    private readonly string mark = path + ".part.mark";

    /// <summary>How much of the file is here.</summary>
    private long Size => new FileInfo(part).Length;

    /// <summary>Asks to go on where the last try ended, if the server's file is still the same.</summary>
    public void AskForRest(HttpRequestMessage request)
    {
        if (
            !File.Exists(part)
            || !File.Exists(mark)
            || File.ReadAllLines(mark) is not [var from, var tag]
        )
            return;
        if (
            from != address
            || !EntityTagHeaderValue.TryParse(tag, out var version)
            || version.IsWeak
        )
            return;
        request.Headers.Range = new RangeHeaderValue(Size, null);
        request.Headers.IfRange = new RangeConditionHeaderValue(version);
    }

    /// <summary>Where the answer is to be written: behind what is there already, or into an empty file.</summary>
    public FileStream Open(HttpResponseMessage answer)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var file = new FileStream(part, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        if (answer.StatusCode == HttpStatusCode.PartialContent)
        {
            if (answer.Content.Headers.ContentRange?.From != file.Length)
            {
                file.Dispose();
                throw new InvalidDataException("The server sent another piece than was asked for");
            }
            file.Seek(0, SeekOrigin.End);
            return file;
        }
        file.SetLength(0);
        // Without a length it may have come packed, and its bytes are not those that can be asked for again.
        var version = answer.Content.Headers.ContentLength > 0 ? answer.Headers.ETag : null;
        File.WriteAllLines(mark, [address, version?.ToString() ?? ""]);
        return file;
    }

    /// <summary>Whether the answer brought the last byte. A server may send less than the rest that it was asked for.</summary>
    /// <exception cref="InvalidDataException">Nothing came, or more than there is.</exception>
    public bool IsWhole(HttpResponseMessage answer)
    {
        if (answer.Content.Headers.ContentRange is not { From: var start, Length: { } whole })
            return true;
        if (Size == start || Size > whole)
            throw new InvalidDataException($"Of {whole} bytes, {Size} came");
        return Size == whole;
    }

    /// <summary>Puts the whole file into its place at once and tells its size. An empty one is thrown away.</summary>
    public long Finish()
    {
        File.Delete(mark);
        long size = Size;
        if (size > 0)
            File.Move(part, path, overwrite: true);
        else
            File.Delete(part);
        return size;
    }

    /// <summary>Nothing of it can be used: the next try begins anew.</summary>
    public void Forget()
    {
        File.Delete(mark);
        File.Delete(part);
    }
}
