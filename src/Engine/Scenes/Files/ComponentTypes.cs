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
        Register<ParticleEmitter>(weight: 400);
        Register<BoxCollider>(weight: 50);
        Register<Animator>(weight: 20);
        Register<AudioSource>(weight: 100);
        Register<Canvas>();
        Register<Rectangle>();
        Register<Image>();
        Register<Label>(weight: 100);
        Register<AspectFit>();
        Register<Slider>();
    }

    /// <summary>Lets files name the component by its type's name.</summary>
    /// <param name="weight">As many objects cost as much as one of it, and a file has room for only so many.</param>
    public static void Register<T>(int weight = 1)
        where T : Component, new() =>
        Known[typeof(T).Name] = new ComponentType(typeof(T), static () => new T(), weight);

    internal static ComponentType? Find(string name) => Known.GetValueOrDefault(name);
}

internal sealed record ComponentType(Type Type, Func<Component> Make, int Weight);
