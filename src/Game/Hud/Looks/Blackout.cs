using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>A dark town after a lost song. The lamps that were lit by the song still burn.</summary>
internal sealed class Blackout : Component
{
    private static readonly SKColorF Night = new(0.72f, 0.42f, 0.66f);
    private static readonly TextStyle Title = new(
        80,
        SKColors.White,
        InterfaceFonts.Title,
        InterfaceFonts.Shine(LetterLight.Cold)
    );

    public LampChain? lamps;

    /// <summary>Makes a screen that is not shown yet.</summary>
    public static GameObject Add(string name, int order, Action<GameObject> furnish) =>
        GameObject.Build(
            name,
            null,
            root =>
            {
                root.BecomeCanvas(order);
                var light = root.AddLightBox();
                (light.color, light.holdsPresses) = (Night, true);
                var screen = root.SafeArea();
                AddOnlookers(screen);
                root.Add(new Blackout { lamps = LampChain.Add(screen) });
                screen.AddText("Lights out!", Title, 570, 0.5f).At(Anchor.Top, 0, 84);
                furnish(screen);
                root.SetActive(false);
            }
        );

    /// <summary>Only a wide window shows so much of the street.</summary>
    private static void AddOnlookers(GameObject screen)
    {
        foreach (int side in new[] { -1, 1 })
            screen
                .AddPiece("onlookers", new(560, 300), new Onlookers(side))
                .At(Anchor.Middle, side * 660, -270)
                .GameObject.Add(new Swaying { height = 4 * side });
    }

    protected override void OnEnabled() => lamps?.Light(SongProgress.Part);
}
