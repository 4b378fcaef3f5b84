using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Interface.Writing;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;
using Lanternfall.Engine.Video;

namespace Lanternfall.Engine.Scenes;

/// <summary>What every game has at hand. Each service comes into being when it is first asked for.</summary>
public sealed partial class World
{
    private const int FramesBeforeCollecting = 20;
    private const int SecondsBeforeSaving = 1;

    private readonly WorldOptions options;
    private readonly Lazy<DataFolder> data;
    private readonly Lazy<Preferences> preferences;
    private readonly Lazy<Resources> resources;
    private readonly Lazy<Web> web;
    private int collectsIn;
    private double savesAt;

    public PlayerInput Input { get; } = new();
    public Renderer Renderer { get; }

    /// <summary>What labels are written in that name no other font.</summary>
    public Font TextFont { get; } = new();

    /// <summary>The fingers that the interface holds.</summary>
    public Presses Presses { get; }
    internal Prints Prints { get; } = new();
    public SoundSystem Sound { get; } = new();
    public Screen Screen { get; }

    /// <summary>Where all chance in the game comes from.</summary>
    public Random Random { get; }
    public Device Device => options.Device;
    public DataFolder Data => data.Value;

    /// <summary>The folder of the built-in resources.</summary>
    public string ContentFolder => Platform.ContentFolder.Find(options.Content);
    public Preferences Preferences => preferences.Value;
    public Resources Resources => resources.Value;
    public Web Web => web.Value;

    internal void SavePreferences()
    {
        if (preferences.IsValueCreated)
            Preferences.Save();
    }

    /// <summary>Nobody loses by a crash what he changed a moment ago, though not each change is worth a save of its own.</summary>
    private void SaveWhatWaits()
    {
        if (!preferences.IsValueCreated || !Preferences.IsChanged || Preferences.IsRefused)
            savesAt = Clock.RealTime + SecondsBeforeSaving;
        else if (Clock.RealTime >= savesAt)
            Preferences.Save();
    }

    /// <summary>
    /// Lets go of what earlier scenes loaded. A scene that itself loads one large thing after the other calls it in between,
    /// as if each had a scene of its own.
    /// </summary>
    public void FreeMemory()
    {
        if (!resources.IsValueCreated)
            return;
        Resources.ChangeScene();
        collectsIn = FramesBeforeCollecting;
    }

    /// <summary>A moment after the game has let go of something large.</summary>
    internal event Action? MemoryFreed;

    /// <summary>Lets go of what nobody uses any more in these folders of resources, such as "maps/".</summary>
    public void FreeMemory(IReadOnlyList<string> folders)
    {
        Resources.LetGo(folders);
        collectsIn = FramesBeforeCollecting;
    }

    /// <summary>
    /// The collector can't see how much memory stands behind pictures and sounds, so it is asked for it: a moment after a
    /// change of scene, when nothing on its way ends in the old one any more.
    /// </summary>
    private void CollectWhenSettled()
    {
        if (collectsIn == 0 || --collectsIn > 0)
            return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        MemoryFreed?.Invoke();
    }

    /// <summary>A game that was given no folder leaves none behind.</summary>
    private void DeleteOwnData()
    {
        if (options.Data != null || !data.IsValueCreated)
            return;
        if (resources.IsValueCreated)
            Resources.Preloading.Wait(); // It may be reading there.
        Directory.Delete(Data.Path, recursive: true);
    }

    private DataFolder OpenData() =>
        options.Data ?? new DataFolder(Directory.CreateTempSubdirectory("Lanternfall-").FullName);

    private Preferences OpenPreferences()
    {
        try
        {
            return new(options.Data == null ? null : Path.Combine(Data.Path, "preferences"));
        }
        catch (IOException refusal)
        {
            throw new CannotPlayException($"Your progress can't be read: {refusal.Message}");
        }
    }

    private Resources OpenResources()
    {
        var resources = new Resources(ContentFolder)
        {
            Settling = () => Renderer.Card?.Crossings ?? Task.CompletedTask,
        };
        resources.Register(
            [".ogg", ".mp3", ".wav"],
            file => AudioClip.Load(file.FullPath, ResourceFolder.BeingRead?.SoundRoom),
            isLarge: true
        );
        DrawingFiles.Register(resources, Screen, picture => Renderer.Card?.Expect(picture));
        VideoClip.Register(resources);
        AnimationFiles.Register(resources);
        ObjectReader.Register(resources, this);
        // Pictures are then read in another size, and all that refers to them. Sounds stay.
        Screen.DetailChanged += keepsDetail =>
            resources.ForgetAllBut(
                (kind, path) =>
                    kind == typeof(AudioClip) || kind == typeof(Picture) && keepsDetail(path)
            );
        return resources;
    }
}
