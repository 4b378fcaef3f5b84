/*
 * Forwards currency animations to a CurrencyAnimationController through one lasting instance that
 * is made on first use. Calls with transforms or world points have their places turned into screen
 * positions first; calls with only an amount pass straight through. The Play and Spend methods
 * also change the balance, inside the controller they forward to, while Fly and ShowSpent only
 * show what has changed already. Callers should therefore pick by whether the player has the
 * amount yet, or it would be counted twice or not at all.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>Lets coins and gems fly over every screen, from one canvas to another.</summary>
public sealed class CurrencyAnimationCanvasController : Component
{
    public const string Path = "Prefabs/CurrencyAnimationCanvas";
    private static CurrencyAnimationCanvasController? instance;

    /// <summary>
    /// While this is null the forwarding methods do nothing, and that includes the balance change
    /// of the Play and Spend methods, because it happens inside the controller.
    /// </summary>
    public CurrencyAnimationController? currencyAnimationController;

    /// <summary>
    /// Forgets the instance on a reset, so that the next use of Instance makes a new one instead of
    /// returning one from before.
    /// </summary>
    static CurrencyAnimationCanvasController() => ProcessState.OnReset(() => instance = null);

    /// <summary>
    /// Makes the object from its template only when OrNone yields null, and stores it so that later
    /// calls share the same one.
    /// </summary>
    public static CurrencyAnimationCanvasController Instance =>
        instance.OrNone()
        ?? (instance = Templates.MakeLasting<CurrencyAnimationCanvasController>(Path));

    /// <inheritdoc cref="CurrencyAnimationController.PlayCoinAnimation(int)"/>
    [Promised]
    public void PlayCoinAnimation(int amount) =>
        currencyAnimationController?.PlayCoinAnimation(amount);

    /// <inheritdoc cref="CurrencyAnimationController.PlayGemAnimation(int)"/>
    [Promised]
    public void PlayGemAnimation(int amount) =>
        currencyAnimationController?.PlayGemAnimation(amount);

    /// <inheritdoc cref="CurrencyAnimationController.Fly(CurrencyType, int, Vector2, Vector2, Transform?)"/>
    public void Fly(CurrencyType currency, int amount, Transform from, Transform to) =>
        currencyAnimationController?.Fly(currency, amount, OnScreen(from), OnScreen(to), to);

    /// <inheritdoc cref="CurrencyAnimationController.PlayCoinAnimation(Vector2, Vector2, int, Transform?)"/>
    [Promised]
    public void PlayCoinAnimation(Transform from, Transform to, int amount, Transform? target) =>
        currencyAnimationController?.PlayCoinAnimation(
            OnScreen(from),
            OnScreen(to),
            amount,
            target
        );

    /// <inheritdoc cref="CurrencyAnimationController.PlayGemAnimation(Vector2, Vector2, int, Transform?)"/>
    [Promised]
    public void PlayGemAnimation(Transform from, Transform to, int amount, Transform? target) =>
        currencyAnimationController?.PlayGemAnimation(OnScreen(from), OnScreen(to), amount, target);

    /// <inheritdoc cref="CurrencyAnimationController.SpendCoinAnimation"/>
    [Promised]
    public void SpendCoinAnimation(int amount) =>
        currencyAnimationController?.SpendCoinAnimation(amount);

    /// <inheritdoc cref="CurrencyAnimationController.SpendGemAnimation"/>
    [Promised]
    public void SpendGemAnimation(int amount) =>
        currencyAnimationController?.SpendGemAnimation(amount);

    /// <inheritdoc cref="CurrencyAnimationController.ShowSpent"/>
    public void ShowSpent(CurrencyType currency, int amount) =>
        currencyAnimationController?.ShowSpent(currency, amount);

    /// <summary>Between two points of the world.</summary>
    public void PlayCoinAnimation(Vector2 from, Vector2 to, int amount) =>
        currencyAnimationController?.PlayCoinAnimation(
            WorldToScreen(from),
            WorldToScreen(to),
            amount
        );

    /// <inheritdoc cref="PlayCoinAnimation(Vector2, Vector2, int)"/>
    [Promised]
    public void PlayGemAnimation(Vector2 from, Vector2 to, int amount) =>
        currencyAnimationController?.PlayGemAnimation(
            WorldToScreen(from),
            WorldToScreen(to),
            amount
        );

    /// <summary>What lies on a canvas over the screen has its place there already.</summary>
    private Vector2 OnScreen(Transform one) =>
        one.GameObject.InParents<Canvas>(includeInactive: true)?.IsOnScreen == true
            ? one.Position
            : WorldToScreen(one.Position);

    /// <summary>
    /// Without a tagged main camera the point comes back unchanged, so an animation still runs, but
    /// from the raw world coordinates. OnScreen comes here only for transforms that are not under
    /// an on-screen canvas.
    /// </summary>
    private Vector2 WorldToScreen(Vector2 point) =>
        World.FindTagged("MainCamera")?.Get<Camera>() is { } camera
            ? camera.WorldToScreen(point)
            : point;
}
