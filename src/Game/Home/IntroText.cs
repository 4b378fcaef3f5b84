using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Home;

/// <summary>Words of the night that come and go while the player looks around.</summary>
internal static class IntroText
{
    public const string Path = "Home/IntroText";

    private static readonly TextStyle Writing = TextStyle.OnGlow with { Size = 21 };

    public static void Build(GameObject root)
    {
        root.BecomeCanvas(order: 1);
        root.Add<KeepsItsSize>();
        var screen = root.SafeArea();
        root.Add(new BannerArea { listReposition = [screen.Transform.Rectangle!] });
        var text = screen.AddParagraph("", Writing, 520);
        text.GameObject.Add(new Aside { text = text });
        root.Add(
            new SetUITextFromFile
            {
                uiText = text,
                textFile = root.World.Resources.Load<TextAsset>("IntroText"),
            }
        );
    }

    /// <summary>Where the night is dark: under the name of the game, or in a corner of a wide window.</summary>
    private sealed class Aside : Component
    {
        public required Label text;

        protected override void OnWake()
        {
            bool isWide = World.Screen.Orientation == ScreenOrientation.Landscape;
            text.Align = new(isWide ? 1 : 0.5f, 0.5f);
            if (!isWide)
            {
                text.At(Anchor.Top, 0, 232);
                return;
            }
            // At the foot, long words invite the player in.
            text.Rectangle.Width = 300;
            text.FontSize = 14;
            text.At(Anchor.TopRight, Space.Edge, 12);
        }
    }
}
