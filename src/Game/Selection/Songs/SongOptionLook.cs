/*
 * Builds the option sheet from top to bottom and hands each control to a SongOptionPopup, which
 * does all the work behind it. The popup is created first, as the controls are bound to its
 * methods, but joins the canvas only at the end, when its fields are filled. AddSides, AddOptions
 * and AddWays each add one block, and their order is the order on the sheet.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>The sheet with a song's options.</summary>
internal static class SongOptionLook
{
    private const float Width = 520;
    /// <summary>
    /// The width left between the insets on both sides; the lines and large buttons of the sheet
    /// share it.
    /// </summary>
    private const float Room = Width - 2 * Space.Inset;
    private const float Line = 46;
    private const float Face = 92;

    /// <param name="order">Over the screen that it belongs to.</param>
    public static SongOptionPopup Build(int order)
    {
        var canvas = Screens.AddCanvas("SongOptions", order);
        var container = canvas.AddPopupLayer();
        // The popup switches this layer on and off, while it sits itself on the canvas around it
        // and so is not switched off with it.
        var popup = new SongOptionPopup { container = container };
        var sheet = container.AddPopup(Icon.Note, Skin.Violet, Width);
        popup.songName = sheet.AddLabel("", TextStyle.Subject, Room, 0.5f);
        popup.songFacts = sheet.AddLabel("", TextStyle.Remark, Room, 0.5f);
        var board = sheet.AddIconButton(Icon.Cup, Skin.Paper, 46);
        // Taken out of the flow of the sheet, so that it can sit in the corner beside the song's
        // name.
        board.Rectangle.IsFree = true;
        board.At(Anchor.TopRight, Space.Inset, Space.Inset).Clicked.Bind(popup.OnClickLeaderboard);
        popup.songLeaderboardButton = board.GameObject;
        AddSides(sheet, popup);
        AddOptions(sheet, popup);
        AddWays(sheet, popup);
        // Must stay last: on waking, the popup attaches itself to the difficulty button, the
        // switches and the time fields, which have to exist by then.
        canvas.Add(popup);
        return popup;
    }

    /// <summary>
    /// The faces stand 96 to either side of the switch. Being 92 wide, their inner edges lie 50
    /// from the middle, which leaves 100 for the switch. Off means the left face sings, on the
    /// right one.
    /// </summary>
    private static void AddSides(GameObject sheet, SongOptionPopup popup)
    {
        var line = new GameObject("sides", sheet);
        line.Add<Rectangle>().SizeOffset = new(Room, Face + 8);
        popup.swapCharacter = line.AddSwitch().At(Anchor.Middle);
        popup.character1 = AddFace(-96);
        popup.character2 = AddFace(96);

        Image AddFace(float x)
        {
            var face = line.AddPicture(new(Face)).At(Anchor.Middle, x, 6);
            // The popup looks for this component on the face and enables it only for the one who
            // sings.
            face.GameObject.Add(new Swaying { degrees = 7, growth = 0.06f });
            return face;
        }
    }

    private static void AddOptions(GameObject sheet, SongOptionPopup popup)
    {
        var singer = sheet
            .AddSettingLine(Icon.Character, "Who sings?", Room, Line)
            .AddPressable("singer", new(160, Line), Skin.Paper)
            .At(Anchor.Right);
        singer.Clicked.Bind(popup.ChooseSinger);
        popup.singerName = singer.GameObject.AddLabel("", new(20, Palette.Ink), 140, 0.5f);
        popup.singerName.At(Anchor.Middle).MovesWithButton();
        popup.selectMode = sheet
            .AddSettingLine(Icon.Flame, "Difficulty", Room, Line)
            .AddDifficultyButton(160)
            .At(Anchor.Right);
        // Without this, stepping through the difficulties here would also change the one that all
        // other songs are played at.
        popup.selectMode.isForOneSong = true;
        // The popup hides the parent of this switch, and not just the switch, for songs or modes
        // without rising notes.
        popup.noteUp = AddSwitch(Icon.Rise, "Notes up");
        popup.botPlay = AddSwitch(Icon.Eye, "Just watch");
        popup.settingEnableMechanism = AddSwitch(Icon.Puzzle, "Surprises on stage");
        // Unlike the other switches, this one is stored as soon as it changes. It is a setting for
        // all songs, and so does not count as customising this one.
        popup.settingEnableMechanism.Changed.Bind(popup.OnClickButtonEnableMechanism);
        var part = sheet.AddSettingLine(Icon.Clock, "Seconds, from and to", Room, Line);
        // Placed from the right end: the end time covers 0 to 88, the dash 92 to 112 and the start
        // time 116 to 204, with gaps of 4 between them.
        popup.endTime = AddTime(part, 0);
        part.AddLabel("–", new(22, Palette.Quiet), 20, 0.5f).At(Anchor.Right, 92);
        popup.startTime = AddTime(part, 116);

        Toggle AddSwitch(Icon icon, string english) =>
            sheet.AddSettingLine(icon, english, Room, Line).AddLineSwitch();
    }

    private static TextField AddTime(GameObject line, float x)
    {
        // Four digits allow up to 9999 seconds. The popup reads an empty field as 0.
        var field = line.AddField("", 88).At(Anchor.Right, x);
        (field.kind, field.mostLetters) = (TextKind.WholeNumber, 4);
        return field;
    }

    /// <summary>
    /// Both large buttons say "Play", and the popup shows one at a time: the amber play button
    /// while the chosen way is open, else the one with the advert, along with the guiding text.
    /// </summary>
    private static void AddWays(GameObject sheet, SongOptionPopup popup)
    {
        var guide = sheet.AddText(
            "Watch an ads to unlock all feature",
            TextStyle.Remark,
            Room,
            0.5f
        );
        popup.guideText = guide.GameObject;
        var size = new Vector2(Room, 58);
        var play = sheet.AddButton("Play", size, Skin.Amber, Icon.Play);
        play.Clicked.Bind(popup.Play);
        popup.buttonPlay = play.GameObject;
        popup.buttonPlay.Name = "PlayWithOptions";
        var ads = sheet.AddButton("Play", size, Skin.Amber, Icon.Ad);
        ads.Clicked.Bind(popup.PlayWithAds);
        popup.buttonPlayByAds = ads.GameObject;
        var others = new GameObject("others", sheet).Add(
            new Row { FillAcross = true, Spacing = new(12, 0) }
        );
        others.Transform.Rectangle!.SizeOffset = new(Room, Space.Button);
        AddOther("Story", Icon.Book, popup.OpenStoryMode);
        AddOther("Reset", Icon.Undo, popup.OnResetAll);
        // Both buttons carry the same word but differ in what they do: the first asks beforehand,
        // the second fetches at once. ShowDownloads leaves at most one of them on.
        popup.downloadButton = AddOther("Download", Icon.Download, popup.DownloadSong);
        popup.redownloadButton = AddOther("Download", Icon.Replay, popup.ReDownloadSong);

        GameObject AddOther(string english, Icon icon, Action act)
        {
            var button = others.GameObject.AddButton(
                english,
                new(0, Space.Button),
                Skin.Paper,
                icon
            );
            // With a width of 0 to start from, equal growth gives the buttons equal shares of the
            // line.
            button.Rectangle.Grow = 1;
            button.Clicked.Bind(act);
            return button.GameObject;
        }
    }
}
