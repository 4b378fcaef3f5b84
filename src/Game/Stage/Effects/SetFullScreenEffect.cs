/*
 * Adds materials to the FullScreenShaderEffect of the main or map camera and takes them out again.
 * Clips enter through Calls; each call looks the camera up anew, and those that add also ask for
 * the quality setting. Add creates the component where it is missing and remembers it in
 * shaderEffect, which OnFrame and Lead check before they touch a number of the material.
 * RemoveEffect forgets it again.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>Puts a material over all that one of the game's cameras sees, when a clip of the stage asks for it.</summary>
public sealed partial class SetFullScreenEffect : Component, IClipTarget
{
    /// <summary>
    /// Clips call by these names. ThemNhieuHieuUng leads to AddEffects, which takes paths as text,
    /// and not to the public method of that name, which takes materials.
    /// </summary>
    private static readonly ClipCalls<SetFullScreenEffect> Calls =
        new ClipCalls<SetFullScreenEffect>()
            .On(nameof(AddEffect), static one => one.AddEffect())
            .On(nameof(RemoveEffect), static one => one.RemoveEffect())
            .OnAsset<Material>(
                nameof(ThemHaiHieuUng),
                static (one, more) => one.ThemHaiHieuUng(more)
            )
            .OnText(nameof(ThemNhieuHieuUng), static (one, paths) => one.AddEffects(paths))
            .OnText(nameof(SetShaderProperty), static (one, text) => one.SetShaderProperty(text))
            .OnText(
                nameof(AddShaderPropertyValue),
                static (one, text) => one.AddShaderPropertyValue(text)
            )
            .OnText(
                nameof(SetShaderPropertyAutoResetValueToDefaultData),
                static (one, text) => one.SetShaderPropertyAutoResetValueToDefaultData(text)
            );

    public CameraKind cameraType;

    /// <summary>Under these settings it is seen; without any, under all.</summary>
    public QualityLevel[] qualityLevels = [QualityLevel.High, QualityLevel.Normal];
    public Material? material;

    /// <summary>Where the material was added last.</summary>
    private FullScreenShaderEffect? shaderEffect;

    ClipCalls IClipTarget.ClipCalls => Calls;

    /// <summary>The material comes after those that are there.</summary>
    public void AddEffect()
    {
        if (FindCamera() is not { } camera)
            Log.Warning("AddEffect: Camera is null");
        else if (!IsWanted)
            Log.Warning("AddEffect: Quality level not supported");
        else if (material == null)
            Log.Error("AddEffect: Material is null");
        else
        {
            RemoveEffect();
            Log.Info("AddEffect: Adding material " + material.Name);
            // Sets shaderEffect again, which RemoveEffect has just cleared and the message below
            // reads.
            Add(camera, [material]);
            Log.Info(
                $"AddEffect: FullScreenShaderEffect now has {shaderEffect!.materials.Count} materials"
            );
        }
    }

    /// <summary>
    /// Quality is not asked here, so the material can go even if the setting has changed since it
    /// was added.
    /// </summary>
    public void RemoveEffect()
    {
        if (FindCamera() is not { } camera)
        {
            Log.Warning("RemoveEffect: Camera is null");
            return;
        }
        if (camera.Get<FullScreenShaderEffect>() is { } effect)
            TakeFrom(effect);
        else
            Log.Warning("RemoveEffect: FullScreenShaderEffect component not found on camera");
        // Cleared even when the component stays for other materials. OnFrame and Lead then change
        // nothing until the next adding, but a routine that Lead has already started is not
        // stopped here.
        shaderEffect = null;
    }

    /// <summary>Adds its own material and another one.</summary>
    public void ThemHaiHieuUng(Material? second) => ThemNhieuHieuUng([second]);

    /// <summary>Adds its own material and several others.</summary>
    public void ThemNhieuHieuUng(IEnumerable<Material?> others)
    {
        // Its own material goes before the others, and AddMaterial skips nulls. The others are
        // enumerated only here, so AddEffects loads no material when the quality is not wanted or
        // there is no camera.
        if (IsWanted && FindCamera() is { } camera)
            Add(camera, [material, .. others]);
    }

    /// <param name="paths">Of materials, with a comma between.</param>
    private void AddEffects(string paths) =>
        ThemNhieuHieuUng(
            paths.Split(',').Select(path => World.Resources.Load<Material>(path.Trim()))
        );

    private bool IsWanted =>
        qualityLevels.Length == 0
        || qualityLevels.Contains((QualityLevel)SettingController.Quality);

    /// <summary>
    /// Every kind but MapCamera gives the main camera. Callers must expect null, as there may be no
    /// game.
    /// </summary>
    private Camera? FindCamera()
    {
        var game = GameStatic.Game;
        return (cameraType == CameraKind.MapCamera ? game?.mapCamera : game?.mainCamera).OrNone();
    }

    private void Add(Camera camera, IEnumerable<Material?> added)
    {
        // One component serves all that add to the same camera, so their materials form a single
        // list.
        shaderEffect = camera.GameObject.GetOrAdd<FullScreenShaderEffect>();
        foreach (var one in added)
            shaderEffect.AddMaterial(one);
        // A fallback that is already set stays, whoever set it.
        shaderEffect.material ??= material;
    }

    private void TakeFrom(FullScreenShaderEffect effect)
    {
        Log.Info(
            $"RemoveEffect: Found FullScreenShaderEffect with {effect.materials.Count} materials"
        );
        if (material == null)
            Log.Warning("RemoveEffect: Material is null");
        else
        {
            Log.Info("RemoveEffect: Removing material " + material.Name);
            effect.RemoveMaterial(material);
        }
        // Others may still use the component, so it is destroyed only when both list and fallback
        // are empty: taking A from [A, B] leaves [B], and it stays.
        if (effect.materials.Count > 0 || effect.material != null)
        {
            Log.Info(
                $"RemoveEffect: FullScreenShaderEffect still has {effect.materials.Count} materials"
            );
            return;
        }
        Log.Info("RemoveEffect: Destroying FullScreenShaderEffect component");
        effect.Destroy();
    }
}
