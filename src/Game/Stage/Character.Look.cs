using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>Colours, materials and the order in which its parts are drawn.</summary>
public partial class Character
{
    internal const string MissMaterial = "Effect/MissMaterial";
    private const int HighestOrder = 1000;

    /// <summary>What it is tinted with at rest.</summary>
    public ColorKeyframe? color;

    /// <summary>The colour of its misses.</summary>
    public SKColorF colorChangeWhenMiss = new(85 / 255f, 40 / 255f, 193 / 255f);
    public Material? materialMiss;

    /// <summary>The one that stands for the whole character; found by itself.</summary>
    public SpriteRenderer? spriteRenderer;

    /// <summary>All of them.</summary>
    public List<SpriteRenderer> spriteRenderers = [];

    /// <summary>What it wears when it does not miss.</summary>
    public Material? defaultMaterial { get; private set; }

    /// <summary>Whether both are there and paint in the same way.</summary>
    public static bool CompareMaterial(Material? a, Material? b) =>
        a != null && b != null && a.Shader == b.Shader;

    public void LoadSpriteRenderer()
    {
        spriteRenderers = GameObject.AllInChildren<SpriteRenderer>(includeInactive: true);
        spriteRenderer = Get<SpriteRenderer>() ?? spriteRenderers.FirstOrDefault();
    }

    [Promised]
    public Sprite? GetSprite()
    {
        if (!spriteRenderer.Exists())
            LoadSpriteRenderer();
        return spriteRenderer?.sprite;
    }

    /// <summary>Fades to a colour and keeps it.</summary>
    public virtual void SetColor(ColorKeyframe? keyframe)
    {
        if (keyframe == null)
            return;
        color = keyframe;
        foreach (var part in spriteRenderers)
            part.ColorTo(keyframe.Color, keyframe.time);
    }

    public virtual void SetColor(SKColorF tint)
    {
        foreach (var part in spriteRenderers)
            part.color = tint;
    }

    [Promised]
    public virtual void ApplyColor(SKColorF tint) => SetColor(tint);

    [Promised]
    public virtual void SetColorExceptFirst(SKColorF tint)
    {
        for (int i = 1; i < spriteRenderers.Count; i++)
            spriteRenderers[i].color = tint;
    }

    public virtual void SetAlpha(float alpha)
    {
        foreach (var part in spriteRenderers)
            part.color = part.color.WithAlpha(alpha);
    }

    public virtual float GetAlpha()
    {
        if (!spriteRenderer.Exists())
            LoadSpriteRenderer();
        return spriteRenderer?.color.Alpha ?? 0;
    }

    /// <summary>Puts a material on all parts. One that an effect has put there meanwhile becomes the usual one.</summary>
    public virtual void SetMaterial(Material? material)
    {
        if (material == null || !spriteRenderer.Exists())
            return;
        var worn = spriteRenderer.material;
        if (!CompareMaterial(worn, defaultMaterial) && !CompareMaterial(worn, materialMiss))
        {
            if (material == defaultMaterial)
                material = worn;
            defaultMaterial = worn;
        }
        if (CompareMaterial(worn, material))
            return;
        foreach (var part in spriteRenderers)
            part.material = material;
    }

    [Promised]
    public void SetMissMaterial(Material? material) => materialMiss = material;

    public void ChangeColorWhenMiss(SKColorF tint) => colorChangeWhenMiss = tint;

    /// <summary>The order of its lowest part, from 0 to 1000.</summary>
    public virtual int GetSortingOrder()
    {
        if (spriteRenderers.Count == 0)
            return 0;
        int lowest = GameObject
            .AllInChildren<SpriteRenderer>(includeInactive: true)
            .Min(part => part.sortingOrder);
        return Math.Clamp(lowest, 0, HighestOrder);
    }

    /// <summary>Puts its lowest part at this order; the others keep their distance to it.</summary>
    public virtual void SetSortingOrder(int order)
    {
        if (spriteRenderers.Count > 0)
            MoveInOrder(order - spriteRenderers.Min(part => part.sortingOrder));
    }

    protected void MoveInOrder(int distance)
    {
        foreach (var part in spriteRenderers)
            part.sortingOrder += distance;
    }

    private void PrepareLook(SpriteRenderer body)
    {
        if (color != null)
            SetColor(color);
        else
            color = new ColorKeyframe();
        defaultMaterial = body.material;
        materialMiss ??= World.Resources.Load<Material>(MissMaterial)?.Copy();
        materialMiss?.SetColor(colorChangeWhenMiss);
        materialMiss?.SetColor(colorChangeWhenMiss, "_EmisColor");
    }
}
