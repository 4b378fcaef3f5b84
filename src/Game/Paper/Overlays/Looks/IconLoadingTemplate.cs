/*
 * Builds a loading overlay out of note pictures in three columns and five lines, above a night
 * backdrop. Build makes the objects, fills a SceneLoadingIcon with sprites, sounds and pictures,
 * and adds it to the root last, when its lists are complete. The dusk follows its signals: it
 * falls on onShow and lifts on onHide.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;

namespace Lanternfall.Game.Paper;

/// <summary>Notes of all four lanes that fall over each other until they cover the screen, or its middle in a wide window.</summary>
internal static class IconLoadingTemplate
{
    private const int Columns = 3;
    private const int Lines = 5;
    private const float Across = 330;

    public static void Build(GameObject root)
    {
        root.BecomeCanvas(OverlayTemplates.LoadingOrder);
        var bg = UprightColumn.Add(root);
        var night = new GameObject("night", bg);
        night.Add(new Image { color = Palette.Night0, holdsPresses = true }).Rectangle.Fill();
        night.AddNight();
        // The night starts at alpha 0, so nothing dark is seen until the dusk falls.
        var dusk = night.Add(
            new Dusk
            {
                column = bg.Get<UprightColumn>()!,
                night = night.Add(new AlphaGroup { alpha = 0 }),
            }
        );
        var content = new GameObject("content", bg);
        content.Add<Rectangle>().Fill();
        var resources = root.World.Resources;
        var icons = new SceneLoadingIcon
        {
            bg = bg,
            content = content,
            onShow = new(),
            onHide = new(),
        };
        icons.onShow.Bind(dusk.Fall);
        icons.onHide.Bind(dusk.Lift);
        for (int lane = 0; lane < 4; lane++)
            icons.loadingSprites.Add(resources.Load<Sprite>($"pictures/notes#note-{lane}")!);
        foreach (var sound in new[] { "Audio/blip", "Audio/blop" })
            icons.soundFxIcons.Add(resources.Load<AudioClip>(sound)!);
        for (int i = 0; i < Columns * Lines; i++)
            icons.loadingImage.Add(AddPicture(content, i % Columns, i / Columns));
        var tap = new GameObject("tap", content).Add(new Button { IsForFingers = true });
        tap.Rectangle.Fill();
        tap.Clicked.Bind(icons.OnClick);
        // Backdrop and content start switched off. The component sits on the root, outside both,
        // so hiding them does not switch it off.
        bg.SetActive(false);
        content.SetActive(false);
        root.Add(icons);
    }

    private static Image AddPicture(GameObject content, int column, int line)
    {
        var picture = content.AddPicture(new(Across));
        var place = new Vector2((column + 0.5f) / Columns, (line + 0.5f) / Lines);
        picture.Rectangle.AnchorMin = picture.Rectangle.AnchorMax = place;
        return picture;
    }
}
