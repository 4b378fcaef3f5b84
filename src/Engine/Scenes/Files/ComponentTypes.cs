using System.Collections.Concurrent;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Sound;

namespace Lanternfall.Engine.Scenes.Files;

/// <summary>
/// The components that object files can name. Nothing else can be made from a file, so that a downloaded one never runs
/// what it was not meant to.
/// </summary>
public static class ComponentTypes
{
    private static readonly ConcurrentDictionary<string, ComponentType> Known = new();

    static ComponentTypes()
    {
        Register<SpriteRenderer>();
        Register<SpriteMask>();
        Register<LineRenderer>();
        Register<ParticleEmitter>();
        Register<BoxCollider>();
        Register<Animator>();
        Register<AudioSource>();
        Register<Canvas>();
        Register<Rectangle>();
        Register<Image>();
        Register<Label>();
        Register<AspectFit>();
        Register<Slider>();
    }

    /// <summary>Lets files name the component by its type's name.</summary>
    public static void Register<T>()
        where T : Component, new() =>
        Known[typeof(T).Name] = new ComponentType(typeof(T), static () => new T());

    internal static ComponentType? Find(string name) => Known.GetValueOrDefault(name);
}

internal sealed record ComponentType(Type Type, Func<Component> Make);
