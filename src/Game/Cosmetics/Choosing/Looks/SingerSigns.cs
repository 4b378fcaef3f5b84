using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>At the edge of the stage: what a singer is good for in a song, and whether he sings there with his own voice.</summary>
internal static class SingerSigns
{
    private const float Across = 54;
    private const float Picture = 230;
    private const float Top = Wardrobe.HighSheet - 76;

    public static void AddSingerSigns(
        this GameObject panel,
        CharacterResourceCollectionController list
    )
    {
        list.skillContainer = SkillButtons.Add(panel);
        list.skillContainer.GameObject.At(Anchor.TopLeft, Space.Edge, Top - 4);
        if (list.IsBoyfriendList)
            PlaceGuide(panel, list.guideText!.GameObject.Parent!);
        list.gButtonVoice = AddVoice(panel);
        list.imgCharacterAvatar = panel
            .AddPicture(new(Picture))
            .At(Anchor.Top, 0, Wardrobe.HighSheet - Picture - 40);
        list.imgCharacterAvatar.GameObject.SetActive(false);
        list.imgCharacterAvatar.GameObject.Add<PortraitBeside>();
    }

    /// <summary>Only singers of the player have a skill: what is said of one stands beside it, smaller if it is long.</summary>
    private static void PlaceGuide(GameObject panel, GameObject guide)
    {
        var place = new GameObject("guide", panel).Add(new Row { Align = new(0.5f) });
        place.Transform.Rectangle!.SizeOffset = new(Space.Width - Across - Space.Gap, 34);
        place.GameObject.At(Anchor.TopRight, Space.Edge, Wardrobe.HighSheet - 50);
        guide.SetParent(place.GameObject);
        guide.Transform.Rectangle!.GivesWay = true;
    }

    private static GameObject AddVoice(GameObject panel)
    {
        var button = panel.AddPressable("voice", new(Across), Skin.Sky);
        var voice = new CharacterVoiceButton
        {
            gEnable = Sign(Icon.Mic),
            gDisable = Sign(Icon.Mute),
        };
        button.At(Anchor.TopRight, Space.Edge, Top).Clicked.Bind(voice.OnTogged);
        button.GameObject.Add(voice);
        button.GameObject.SetActive(false);
        return button.GameObject;

        GameObject Sign(Icon icon) =>
            button
                .GameObject.AddIcon(icon, Across * 0.6f, Skin.Sky.Ink)
                .MovesWithButton()
                .GameObject;
    }
}
