/*
 * Registers a template for each thing to wear, under a path made of its kind and its name. Define
 * goes through the kinds; DefineAll adds the usual one and the five themes, DefineThemes the
 * themes alone, and both end in DefineOne, which ties a path to its sheet, its sounds and its
 * builder. A builder gets the root object and the folder of the pictures, so one builder serves
 * all looks of a kind.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Makes the things to wear from the pictures of the five themes. Each is built as the usual one is, and takes its pictures
/// from the theme's folder. What flies up at a touch has files of its own.
/// </summary>
internal static class ThemeTemplates
{
    /// <summary>
    /// Each name is used twice, in the path of the template and in the folder of the pictures:
    /// "tin-toys" gives "notes/tin-toys" and "skins/tin-toys/". A new theme needs a sheet there for
    /// every kind that Define passes to DefineThemes or DefineAll.
    /// </summary>
    private static readonly string[] Themes =
    [
        "gingerbread",
        "sea-glass",
        "tin-toys",
        "fireworks",
        "night-post",
    ];

    public static void Define(World world)
    {
        DefineAll(world, "notes/", PlayerDataStorage.DefaultNoteId, "notes", BuildNotes);
        DefineAll(
            world,
            "combotexts/",
            PlayerDataStorage.DefaultComboTextId,
            "words",
            JudgementTemplate.Build
        );
        DefineAll(
            world,
            "ComboTextEachTurns/",
            PlayerDataStorage.DefaultComboTextEachTurnId,
            "words",
            TurnNumberTemplate.Build
        );
        // The sounds are the same for every theme, since DefineOne loads them by the paths given
        // here and puts no folder before them.
        DefineAll(
            world,
            "countdownstartgame/",
            PlayerDataStorage.DefaultCountdownId,
            "countdown",
            CountdownLook.BuildForStage,
            CountdownLook.Sounds
        );
        // The usual bar is defined without a sheet to load, so it cannot go through DefineAll;
        // only its themes can share that way.
        Templates.Define(
            world,
            "healthbars/" + PlayerDataStorage.DefaultHealthBarId,
            HealthLook.Build
        );
        DefineThemes(world, "healthbars/", "health", HealthLook.Build);
        Templates.Define(
            world,
            "toucheffects/" + PlayerDataStorage.DefaultTouchEffectId,
            BurstTemplate.Build
        );
        DefineThemes(world, PauseGameUI.Folder, "pause", PauseLook.BuildTheme);
        // The wide menu uses the same sheet as the one above. Only the builder and the end of the
        // path differ, and without that end both would claim one path.
        DefineThemes(
            world,
            PauseGameUI.Folder,
            "pause",
            PauseLook.BuildWideTheme,
            PauseGameUI.Landscape
        );
    }

    private static void DefineAll(
        World world,
        string place,
        string usual,
        string sheet,
        Action<GameObject, string> build,
        params string[] sounds
    )
    {
        DefineOne(world, place + usual, PlayPictures.Usual, sheet, build, sounds);
        DefineThemes(world, place, sheet, build, "", sounds);
    }

    /// <summary>
    /// The end is added to the path alone, never to the folder of the pictures.
    /// </summary>
    private static void DefineThemes(
        World world,
        string place,
        string sheet,
        Action<GameObject, string> build,
        string end = "",
        params string[] sounds
    )
    {
        foreach (var theme in Themes)
            DefineOne(world, place + theme + end, $"skins/{theme}/", sheet, build, sounds);
    }

    /// <summary>
    /// Nothing is loaded here: the sheet and sounds are fetched when the first function is called,
    /// and the second builds from the same folder.
    /// </summary>
    private static void DefineOne(
        World world,
        string path,
        string folder,
        string sheet,
        Action<GameObject, string> build,
        string[] sounds
    ) =>
        Templates.DefineSeldom(
            world,
            path,
            () =>
                [
                    world.Resources.Load<SpriteSheet>(folder + sheet),
                    .. sounds.Select(world.Resources.Load<AudioClip>),
                ],
            root => build(root, folder)
        );

    /// <summary>
    /// ThemeLook uses this too, with the folder of a downloaded theme, so it must not count on one
    /// of the five names.
    /// </summary>
    internal static void BuildNotes(GameObject root, string folder) =>
        root.Add(
            new NoteThemeData
            {
                tapArea = TargetRow.Make(root.World, LaneTemplate.Places, folder),
                shortNote = NoteTemplates.MakeSingle(root.World, folder),
                longNote = NoteTemplates.MakeLong(root.World, folder),
            }
        );
}
