/*
 * Lays out a cover with the song's name, its singer and a progress bar beside it. Add makes the
 * parts empty and hands them to the component, whose OnEnabled fills them from PresentPlay, so a
 * new value shows only after the tag is enabled again.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>Tells which song is played, and how much of it is over, as it is when this appears.</summary>
public sealed class SongTag : Component
{
    private const float Cover = 76;

    public Image? cover;
    public Label? songName;
    public Label? singer;
    public ProgressBar? sung;

    public static GameObject Add(GameObject parent, float width, Skin paper)
    {
        var tag = new GameObject("song", parent);
        tag.Add<Rectangle>().SizeOffset = new(width, Cover);
        float left = Cover + 16;
        // What is left beside the cover and its gap of 16: a width of 400 leaves 400 - 92 = 308.
        float room = width - left;
        var name = TextStyle.Name with { Color = paper.Ink };
        return tag.Add(
            new SongTag
            {
                cover = tag.AddPicture(new(Cover)).At(Anchor.Left),
                songName = tag.AddLabel("", name, room).At(Anchor.TopLeft, left),
                singer = tag.AddLabel("", TextStyle.Remark, room).At(Anchor.TopLeft, left, 32),
                sung = tag.AddBar(new(room, 16), Skin.Amber).At(Anchor.BottomLeft, left, 1),
            }
        ).GameObject;
    }

    protected override void OnEnabled()
    {
        // Without a song the parts keep what they held before.
        if (PresentPlay.ins?.Song is not { } song)
            return;
        cover!.Sprite = SongPictures.CoverOf(song);
        cover.GameObject.SetActive(cover.Sprite != null);
        songName!.Text = PresentPlay.ins.Title;
        singer!.Text = song.singer;
        sung!.Part = SongProgress.Part;
    }
}
