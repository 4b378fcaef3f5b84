/*
 * Shows one week's lantern large on the screen, first dark and then lit. Add builds rays, light,
 * picture and news in their dark state and returns the component, and the caller decides when to
 * call LightUp. That plays the sound, shows rays and news and lets light and picture grow. The
 * fields are filled by Add, so an instance made in another way would fail in LightUp.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>A week's lantern from the road, so near that it fills the screen. It is dark at first.</summary>
internal sealed class RoadLantern : Component
{
    private const float Across = 300;
    private const float Hanging = 0.9f;
    private const float Growing = 0.5f;

    private Image face = null!;
    private Rectangle light = null!;
    private Rectangle rays = null!;
    private GameObject news = null!;

    /// <param name="isNew">The week has just opened.</param>
    public static RoadLantern Add(GameObject sky, WeekInfo week, List<Song> songs, bool isNew)
    {
        var place = new GameObject("lantern", sky);
        place.Add<Rectangle>().SizeOffset = new(Across);
        var lantern = new RoadLantern
        {
            rays = place.AddPiece("rays", new(1300), new Sunbeams(Palette.Amber)).Rectangle,
            light = place.AddPiece("light", new(760), new RoadLight()).Rectangle,
        };
        lantern.rays.GameObject.Add<Turning>();
        lantern.rays.GameObject.SetActive(false);
        // The default is a scale of zero, so the light is there but can't be seen until LightUp
        // lets it grow to 1.
        lantern.light.Transform.LocalScale = default;
        lantern.face = place.AddPicture(new(Across));
        lantern.face.Sprite = week.iconOP;
        // The tint makes the picture look dark. LightUp takes it away by setting full white.
        lantern.face.color = WeekProgressionItem.Asleep;
        place.Add(new Swaying { degrees = 3, height = 5 });
        lantern.news = AddNews(place, week, songs, isNew);
        return place.SettlesIn().Add(lantern);
    }

    /// <summary>What it stands for appears with the light.</summary>
    public void LightUp()
    {
        AudioManager2.Instance.PlaySFX("reward");
        rays.GameObject.SetActive(true);
        face.color = new(1, 1, 1);
        light.Transform.ScaleTo(1, Growing).Ease(Easing.OutBack);
        // Set back first, so that the growth can be seen: of 300 across, the picture drops to 270
        // and grows to 336. OutBack goes a little beyond that before it settles. A second call
        // would repeat the jump and the sound.
        face.Transform.LocalScale = new(Hanging);
        face.Transform.ScaleTo(1.12f, Growing).Ease(Easing.OutBack);
        news.SetActive(true);
    }

    private static GameObject AddNews(GameObject place, WeekInfo week, List<Song> songs, bool isNew)
    {
        var news = new GameObject("news", place);
        news.Add<Rectangle>().SizeOffset = new(Space.Width, 130);
        // The news is 130 high and its foot lies 170 below the lantern's, so 40 stay free between
        // them.
        news.At(Anchor.Bottom, 0, -170);
        var plate = news.AddPiece(
            "plate",
            new(380, 62),
            new Badge(BadgeShape.Pill, Skin.Night, false)
        );
        var name = new TextStyle(38, Palette.Paper);
        plate.At(Anchor.Top).GameObject.AddLabel(week.weekName, name, 340, 0.5f);
        if (isNew)
            plate
                .GameObject.AddBadge("New one", Skin.Leaf, Icon.Unlock)
                .GameObject.Parent!.At(Anchor.TopRight, -20, -18);
        else
            plate.GameObject.AddRosette(Icon.Check, Skin.Leaf, 52).At(Anchor.Right, -16);
        // Two songs give "First - Second", one gives its bare name, and an empty list leaves the
        // line empty.
        var names = string.Join(" - ", songs.Select(song => song.songName));
        news.AddParagraph("", TextStyle.OnGlow with { Size = 23 }, Space.Width)
            .At(Anchor.Top, 0, 74)
            .Text = names;
        // Hidden until LightUp, so that the name of the week isn't told while the lantern is dark.
        news.SettlesIn().SetActive(false);
        return news;
    }
}
