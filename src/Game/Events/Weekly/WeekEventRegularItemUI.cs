/*
 * Draws one week of the event as a line of the list: cord, mark, and a sheet with the name,
 * difficulty and songs. SetData compares the week's index with the player's: earlier weeks get a
 * check, the current one a lit lamp and a selected sheet, later ones a dark lamp. The line doesn't
 * follow later changes of Week by itself.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>A week of an event, with its songs. The one that comes next shines.</summary>
internal sealed class WeekEventRegularItemUI : Component
{
    private const float Cover = 76;
    private const float SongLine = 25;
    private const float Head = 78;
    private const int MostSongs = 3;

    public void SetData(int index, EventWeekData week)
    {
        int current = PresentPlay.ins!.Week;
        var songs = LevelController.ins!.Songs.OfWeek(week.weekId).Take(MostSongs).ToList();
        // Two song lines are the least, even for a shorter week: one or two songs give 78 + 50 =
        // 128, three give 153.
        GameObject.AddCord(Head + SongLine * Math.Max(songs.Count, 2));
        if (index < current)
            GameObject.AddCheck();
        else
            GameObject.AddLamp(isLit: index == current);
        var look = index == current ? ControlState.Selected : ControlState.Normal;
        var sheet = GameObject.AddPiece(
            "week",
            default,
            new Pressable(Skin.Paper, 40, false, look)
        );
        sheet.Rectangle.Fill(new(LampString.Room, 7, 0, 7));
        AddHead(sheet.GameObject, week);
        foreach (var (i, song) in songs.Index())
            AddSong(sheet.GameObject, song, i, songs.Count);
    }

    private static void AddHead(GameObject sheet, EventWeekData week)
    {
        var head = new GameObject("head", sheet);
        head.Add(new Row { Spacing = new(12, 0), Align = new(0, 0.5f) });
        head.Transform.Rectangle!.SizeOffset = new(320, 36);
        head.At(Anchor.TopLeft, 20, 12);
        head.AddLabel("", TextStyle.Name with { Size = 27 }).Say(() => week.weekName.Translated());
        head.AddDifficulty((int)week.gameDifficultMode);
    }

    private static void AddSong(GameObject sheet, Song song, int i, int count)
    {
        sheet
            .AddLabel(song.songName, TextStyle.Remark with { Size = 19 }, 280)
            .At(Anchor.TopLeft, 20, 52 + i * SongLine);
        var cover = sheet.AddPicture(new(Cover));
        cover.Sprite = SongPictures.CoverOf(song);
        // Counts from the right edge, so the last song lies outermost: for three songs the offsets
        // are 128, 74 and 20. At 54 apart, covers of 76 overlap by 22. The height switches between
        // -3 and 3, the tilt below between 5 and -4.
        cover.At(Anchor.Right, 20 + (count - 1 - i) * (Cover - 22), i % 2 * 6 - 3);
        cover.Transform.LocalRotation = 5 - i % 2 * 9;
    }
}
