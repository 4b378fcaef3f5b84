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
        var screen = root.SafeArea();
        root.Add(new BannerArea { listReposition = [screen.Transform.Rectangle!] });
        var text = screen.AddParagraph("", Writing, 520);
        text.Rectangle.Place(Anchor.Middle, new(0, -136), new(520, 0));
        // Another line comes below, clear of who stands there.
        text.Rectangle.Pivot = Anchor.Top;
        root.Add(
            new SetUITextFromFile
            {
                uiText = text,
                textFile = root.World.Resources.Load<TextAsset>("IntroText"),
            }
        );
    }
}
