using System.Text;

namespace Lanternfall.Engine.Storage;

/// <summary>A file taken as it stands, for those who read its text or its bytes themselves.</summary>
public sealed class TextAsset(byte[] bytes) : Asset
{
    private string? text;

    public TextAsset(string text)
        : this(Encoding.UTF8.GetBytes(text)) { }

    public byte[] Bytes => bytes;

    /// <summary>The bytes as UTF-8, or as the byte-order mark says.</summary>
    public string Text => text ??= Read();

    private string Read()
    {
        using var reader = new StreamReader(new MemoryStream(bytes));
        return reader.ReadToEnd();
    }
}
