using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Home;

public static class HomeScene
{
    private const int TitleWidth = 1080;
    private const int TitleHeight = 480;
    private const float LetterSize = 200;

    public static readonly SceneDefinition Definition = new("Home", Build);

    private static void Build(Scene scene)
    {
        var camera = new GameObject("Main Camera") { Tag = "MainCamera" }.Add<Camera>();
        camera.background = Palette.Night1;
        var title = new GameObject("Lanternfall");
        title.Add<SpriteRenderer>().sprite = new Sprite(PaintTitle(), pixelsPerUnit: 200);
        title.Add<Sway>();
    }

    private static Picture PaintTitle() =>
        Picture.Paint(
            TitleWidth,
            TitleHeight,
            canvas =>
                canvas.Shine(
                    "Lanternfall",
                    TitleWidth / 2f,
                    TitleHeight / 2f,
                    LetterSize,
                    LetterLight.Title,
                    width: TitleWidth * .82f
                )
        );
}
