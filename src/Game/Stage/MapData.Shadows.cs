/*
 * Gives the singers of a chord's second notes as shadows, kept by name so that each is built once
 * and then reused. GetSubPlayers passes on to GetShadow those who cast one; GetShadow calls
 * MakeShadow only when no living shadow is stored, and copies the source's properties onto it on
 * every request.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>The shadows that sing the second notes of chords.</summary>
public partial class MapData
{
    private const string ShadowColor = "maps/ColorSubCharacter";

    /// <summary>By the name of who casts them.</summary>
    private readonly Dictionary<string, SubCharacter> subCharactersHash = [];

    /// <summary>The shadows of those who have one, the others themselves.</summary>
    public List<Character> GetSubPlayers(List<Character> characters)
    {
        var singers = new List<Character>();
        foreach (var one in characters)
            if (one.GameObject.IsActive)
                singers.Add(one is { hasShadow: true } and not CharacterGif ? GetShadow(one) : one);
        return singers;
    }

    private SubCharacter GetShadow(Character source)
    {
        var name = source.GameObject.Name;
        // Sources of the same name share one shadow. A destroyed one stays in the dictionary until
        // it is replaced here.
        if (!subCharactersHash.TryGetValue(name, out var shadow) || shadow.IsDestroyed)
        {
            subCharactersHash[name] = shadow = MakeShadow(source);
            shadow.GameObject.Name = name + "_Sub";
            GameStatic.Game?.musicController?.Add(shadow.GameObject);
        }
        shadow.CopyProperty(source);
        return shadow;
    }

    private SubCharacter MakeShadow(Character source)
    {
        // The copy's own character hands its fields to the shadow before it is destroyed, and the
        // shadow then takes its place on the copied object.
        var copy = EchoFX.CopyAlone(source.GameObject, source.GameObject.Parent);
        var original = copy.Get<Character>()!;
        var shadow = new SubCharacter();
        Copier.CopyFields(original, shadow);
        original.Destroy();
        copy.Add(shadow);
        // One below the order it took over, such as 4 for 5, so that it lies behind its source.
        shadow.SetSortingOrder(shadow.GetSortingOrder() - 1);
        shadow.SetColor(World.Resources.Load<ColorKeyframe>(ShadowColor));
        return shadow;
    }
}
