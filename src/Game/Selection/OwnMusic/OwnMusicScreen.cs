/*
 * Leads from picking a music file to choosing its singer. Choose opens the screen made by Build,
 * then starts the converter's Take on the file. If the clip can't be read, Refuse returns the
 * player to free play with a toast.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Where a player who brought his own music says who sings to it, and begins.</summary>
internal static class OwnMusicScreen
{
    private static readonly string[] Endings = ["ogg", "mp3", "wav"];

    /// <summary>Asks for the music first.</summary>
    public static void Choose(MenuController controller) =>
        World.Current.Device.ChooseFile(
            "Music".Translated(),
            Endings,
            file =>
            {
                // No file was picked, so the present screen stays.
                if (file == null)
                    return;
                // Must come before the search below, because Build adds the converter that
                // FindFirst looks for.
                controller.OpenScreen(Build);
                var music = World.Current.FindFirst<RhythmDataConverter>()!;
                music.StartRoutine(music.Take(file, () => Refuse(controller)));
            }
        );

    private static void Refuse(MenuController controller)
    {
        controller.OpenSubScreen(nameof(ModeSelectSubScreen.FreePlay));
        ToastManager.Instance.showToast("This music can't be played".Translated());
    }

    private static GameObject Build(MenuController controller)
    {
        var canvas = WhoSings.Build(controller);
        // Take opens this character select once the onsets are found.
        canvas.Add(new RhythmDataConverter { characterSelect = canvas.Get<WhoSings>()!.singers });
        return canvas;
    }
}
