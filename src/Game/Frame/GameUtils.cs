using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Frame;

/// <summary>Small operations on objects, comparisons and texts that many screens share.</summary>
public static partial class GameUtils
{
    public static string ToPrettyJson(IBackendRecord record) => JsonRecords.Write(record);

    /// <summary>The child stays where it is in the world, at scale 1 under its new parent.</summary>
    public static void SetParentUnitScale(GameObject child, GameObject? parent)
    {
        child.SetParent(parent);
        child.Transform.LocalScale = Vector2.One;
    }

    /// <summary>The same, in front of its siblings in the order of drawing: they cover it.</summary>
    [Promised]
    public static void SetParentFirstUnitScale(GameObject child, GameObject? parent)
    {
        SetParentUnitScale(child, parent);
        child.SiblingIndex = 0;
    }

    [Promised]
    public static void DestroyChildren(GameObject parent)
    {
        foreach (var child in parent.Children)
        {
            Log.Info("Remove child: " + child.Name);
            child.Destroy();
        }
    }

    /// <summary>Destroys every active object that has such a component, from this one down.</summary>
    [Promised]
    public static void DestroyChildrenWith<T>(GameObject root)
        where T : Component
    {
        foreach (var component in root.AllInChildren<T>())
            component.GameObject.Destroy();
    }

    [Promised]
    public static void DestroyComponentImmediate<T>(GameObject owner)
        where T : Component => owner.Get<T>()?.Destroy();

    [Promised]
    public static void SetImageAlpha(ITinted image, float alpha) =>
        image.Color = image.Color.WithAlpha(alpha);

    /// <summary>Nobody hears of a click any more, not even who was set up with the scene.</summary>
    [Promised]
    public static void ClearClickListeners(Button button)
    {
        button.Clicked.Bound = [];
        button.Clicked.Clear();
    }

    [Promised]
    public static T? GetOrAddComponent<T>(GameObject? owner)
        where T : Component, new() => ComponentUtils.GetOrAddComponent<T>(owner);

    public static bool Compare(CompareOperator comparison, int left, int right) =>
        comparison switch
        {
            CompareOperator.MORE_THAN => left > right,
            CompareOperator.LESS_THAN => left < right,
            _ => left == right,
        };

    public static bool Compare(CompareOperator comparison, float left, float right) =>
        comparison switch
        {
            CompareOperator.MORE_THAN => left > right,
            CompareOperator.LESS_THAN => left < right,
            _ => left == right,
        };
}
