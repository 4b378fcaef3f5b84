namespace Lanternfall.Engine.Storage;

/// <summary>How files with certain endings become assets of one kind.</summary>
internal sealed record ResourceLoader(
    string[] Endings,
    Func<ResourceFile, object?> Make,
    bool IsLarge
)
{
    /// <summary>Null, with a line in the log, for a file that cannot be understood.</summary>
    public object? Read(ResourceFile file)
    {
        try
        {
            var made = Make(file);
            if (made is Asset { Name: "" } asset)
                asset.Name = file.Name;
            return made;
        }
        catch (Exception damage)
        {
            Log.Error($"{file.Path} cannot be loaded", damage);
            return null;
        }
    }
}
