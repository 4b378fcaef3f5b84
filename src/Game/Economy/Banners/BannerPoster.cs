using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>What a banner from the network looks like: its picture, a sign and some words. Pictures hide until they are there.</summary>
internal sealed record BannerPoster(Button Button, Image Background, Image Sign, Label Words)
{
    public static BannerPoster Add(GameObject parent, Vector2 size)
    {
        float across = MathF.Min(size.Y * 0.56f, 150);
        float left = across + 50;
        var button = parent.AddPoster(size, WeekPlaces.AnyPlace, "").At(Anchor.Middle);
        var owner = button.GameObject;
        owner.Name = "banner";
        var background = owner.InChildren<Image>(includeInactive: true)!.AddOtherPlace();
        var sign = owner.AddPicture(new(across)).At(Anchor.Left, 34);
        sign.GameObject.SetActive(false);
        var words = owner.AddParagraph("", TextStyle.OnPicture, size.X - left - 80, 0);
        words.At(Anchor.Left, left);
        return new(button, background, sign, words);
    }

    /// <summary>As a place for banners of the outside service.</summary>
    /// <param name="id">Names the place.</param>
    /// <param name="layer">What the poster lies on, when that comes and goes with it.</param>
    public static BannerAds AddPlace(
        GameObject parent,
        Vector2 size,
        string id,
        GameObject? layer = null
    )
    {
        var poster = Add(layer ?? parent, size);
        var shown = layer ?? poster.Button.GameObject;
        shown.SetActive(false);
        var place = new BannerAds
        {
            id = id,
            gShow = shown,
            image = poster.Sign,
            imageBg = poster.Background,
            text = poster.Words,
        };
        poster.Button.Clicked.Bind(place.OnClick);
        return parent.Add(place);
    }
}
