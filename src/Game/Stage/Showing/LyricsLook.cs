using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>The line of words at the singers' feet. Stages name it in their files.</summary>
internal static class LyricsLook
{
    private const string Path = "maps/Lyrics";

    /// <summary>Over all that stands on the stage.</summary>
    private const int Order = 500;
    private const int SecondsToRead = 3;
    private const float Unit = 0.01f;
    private const float Width = 540;

    /// <summary>Before the singers' feet.</summary>
    private const float Height = 2.9f;

    public static void Define(World world) => Templates.Define(world, Path, Build);

    private static void Build(GameObject root)
    {
        root.Transform.LocalScale = new(Unit);
        var line = root.AddLabel("", TextStyle.OnPicture with { Size = 36 }, Width, 0.5f);
        line.sortingOrder = Order;
        root.Add(new TextAnimation { textUI = line, timeDisplayBeforeHide = SecondsToRead });
        root.Add(new Place { line = line });
    }

    /// <summary>However close the camera comes, and wherever it looks: the words stand still and are read whole.</summary>
    private sealed class Place : Component
    {
        public required Label line;

        protected override void OnLateFrame()
        {
            Transform.LocalPosition = new(0, Height);
            if (GameStatic.Game is not { mapCamera: { } camera } game)
                return;
            // A song that begins in its middle has words while the curtain is still closed.
            line.IsEnabled = game.StageShow.IsOver;
            if (game.PlaceSungWords(GameObject, Width))
                return;
            var start = game.StageCamera.Place;
            float usual = game.StageCamera.UsualSize;
            var place = Transform.Position - start;
            if (game.IsWide)
                place = new(-start.X, -usual * (1 - 2 * game.WordsWhenWide));
            float closeness = usual > 0 ? camera.size / usual : 1;
            Transform.Position = camera.Transform.Position + place * closeness;
            Transform.LocalScale = new(Unit * closeness);
        }
    }
}
