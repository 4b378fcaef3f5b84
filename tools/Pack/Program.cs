/*
 * Packs a folder into a bundle, then opens the result and loads its objects as a test. Whatever
 * the log reports above Info meanwhile becomes a complaint. The exit code is 1 for wrong
 * arguments, a failed packing or any complaint, otherwise 0.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game;
using Lanternfall.Packing;

// dotnet run --project tools/Pack -- FOLDER BUNDLE
// Makes a bundle that the game can download, and lets the game read every object in it.
if (args is not [var folder, var bundle])
{
    Console.Error.WriteLine("Which folder, and into which file?");
    return 1;
}
var world = new World();
try
{
    Packer.Pack(folder, world.ContentFolder, bundle);
}
catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
GameStart.Prepare(world);
var complaints = new List<string>();
// Listening starts after Prepare, whose own log lines don't count, and before Open, whose lines
// do.
Log.Written += (level, line) =>
{
    if (level != LogLevel.Info)
        complaints.Add(line);
};
const string objects = ".object.json";
var opened = ResourceBundle.Open(world.Resources, bundle);
// Load takes the name without its ending: lamp.object.json is asked for as lamp.
foreach (var name in opened.Names.Where(name => name.EndsWith(objects)))
    _ = opened.Load<Template>(name[..^objects.Length])?.Object;
foreach (var complaint in complaints)
    Console.Error.WriteLine(complaint);
Console.WriteLine($"{opened.Names.Count} files, {new FileInfo(bundle).Length / 1024} KB");
opened.Close();
world.Close();
return complaints.Count == 0 ? 0 : 1;
