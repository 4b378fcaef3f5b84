using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>A lantern on the garland of the menu. It burns while something waits for the player behind it.</summary>
internal sealed class MenuLantern : ControlLook
{
    private const float Across = 66;
    private const float Cord = 92;
    private const float Step = 110;
    private const double SecondsBetweenLooks = 1;

    public required MenuWay way;
    public required Painting lantern;
    public required Swaying swaying;

    /// <summary>0 before the first one.</summary>
    private double nextLook;
    private bool isLit;
    private ControlState state;

    /// <summary>
    /// On the way to a scene of another shape all pictures are let go: another look would read those of the shop again, for
    /// nobody to see. The first look is due while the overlay still opens the menu.
    /// </summary>
    private bool IsLeaving => nextLook > 0 && SceneLoading.Instance.IsShown;

    public static void AddGarland(GameObject screen, ModeSelectController controller)
    {
        var ways = MenuWays.Lanterns.Where(way => way.IsOffered?.Invoke() != false).ToArray();
        foreach (var (i, way) in ways.Index())
        {
            float place = i - (ways.Length - 1) / 2f;
            float drop = 14 - 2.2f * place * place;
            var button = Add(screen, way, controller);
            button.At(Anchor.Top, place * Step, 156 + drop);
        }
    }

    protected override void OnEnabled() => nextLook = 0;

    protected override void OnFrame()
    {
        if (Clock.RealTime < nextLook || IsLeaving)
            return;
        nextLook = Clock.RealTime + SecondsBetweenLooks;
        isLit = way.IsWaiting?.Invoke() == true;
        swaying.degrees = isLit ? 5 : 2;
        Hang();
    }

    protected override void Show(Control control)
    {
        state = control.VisualState;
        swaying.size = state == ControlState.Hovered ? 1.12f : 1;
        Hang();
    }

    private void Hang() => lantern.Artwork = new LanternSign(isLit, Cord, state);

    private static Button Add(GameObject screen, MenuWay way, ModeSelectController controller)
    {
        var button = new GameObject(way.English, screen).Add<Button>().Sounding();
        button.Rectangle.SizeOffset = new(Step, Across + 30);
        button.Clicked.Bind(() => way.Go(controller));
        button.AddRingedPart(Anchor.Top, new(Across));
        var lantern = button.GameObject.AddPiece("lantern", new(Across), null).At(Anchor.Top);
        lantern.GameObject.AddIcon(way.Icon, 40, Palette.Paper).At(Anchor.Middle);
        button.GameObject.AddText(way.English, TextStyle.OnGlow, Step - 4, 0.5f).At(Anchor.Bottom);
        var swaying = lantern.GameObject.Add(new Swaying());
        button.GameObject.Add(
            new MenuLantern
            {
                way = way,
                lantern = lantern,
                swaying = swaying,
            }
        );
        return button;
    }
}
