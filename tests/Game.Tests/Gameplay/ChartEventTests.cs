/*
 * Sends single chart events through GameController.HandleEvent and looks at what they change:
 * zoom, singers, lyrics, chat and triggers. The constructor puts two singers on a stage, starts a
 * song with it and rests the camera at 6. The Event helper fills arguments that a test leaves out
 * with empty strings, so each test names only what matters to it. Effects that take time are read
 * after Play.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Tests.Stage;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class ChartEventTests : StageTest
{
    private readonly GameController game;
    private readonly MapData stage;

    public ChartEventTests()
    {
        stage = new GameObject("stage").Add<MapData>();
        stage.myPlayer = Cast("Wick");
        stage.opPlayer = Cast("baron");
        game = StartSong(stage);
        game.mapCamera = new GameObject("map").Add(new Camera { size = 6 });
        game.StageCamera.Rest(6);
        game.musicController!.timePerBeat = 0.5f;
    }

    [Fact]
    public void EmptyArgumentsHaveTheirUsualValues()
    {
        game.HandleEvent(Event(EventTriggerType.Add_Camera_Zoom));
        // The empty amount counts as 0.015, so the size is 6 * 0.985 = 5.91.
        Assert.Equal(6 * (1 - 0.015f), game.mapCamera!.size, 0.0001f);
        game.HandleEvent(Event(EventTriggerType.Add_Map_Zoom, "none"));
        Play(30);
        // This comes to 1.015 - 0.0291 = 0.9859, so the map settles slightly below its full size
        // and not at 1.
        Assert.Equal(1 + 0.015f - 0.03f / 1.03f, stage.Transform.LocalScale.X, 0.0001f);
        game.HandleEvent(Event(EventTriggerType.Set_Cam_Zoom, "2", "0"));
        Assert.Equal(3, game.mapCamera.size);
    }

    [Theory]
    [InlineData("bf", " WICK ", "Wick")]
    [InlineData("bf", "Posy", "posy")]
    [InlineData("bf", "nobody", "Wick")]
    public void OnlyAnotherCharacterOfTheSideStepsIn(string side, string name, string singer)
    {
        var posy = Cast("posy");
        // Posy waits switched off in the list of the side, so being active afterwards shows that
        // she was swapped in. Names match without regard to case or outer spaces; " WICK " is the
        // one already singing, and an unknown name changes nothing.
        posy.GameObject.SetActive(false);
        stage.myPlayers = [posy];
        game.HandleEvent(Event(EventTriggerType.Change_Character, side, name));
        Assert.Equal(singer, stage.myPlayer!.GameObject.Name);
        Assert.True(stage.myPlayer.GameObject.IsActive);
        Assert.Equal(singer == "posy", posy.GameObject.IsActive);
    }

    [Fact]
    public void WhoeverSingsTheOtherPartIsMeantWithIt()
    {
        // After the swap "bf" means the singer in opPlayer, so the animation has to reach him and
        // leave the other with none.
        new GameObject("level").Add<LevelController>().Play.Swap(true);
        game.HandleEvent(Event(EventTriggerType.Play_Animation, "Hey", "bf"));
        Assert.Equal(("", "Hey"), (stage.myPlayer!.curAnim, stage.opPlayer!.curAnim));
    }

    [Fact]
    public void ALineIsShownInThePlayersLanguageAndItsColour()
    {
        var label = new GameObject("line", stage.GameObject).Add<Canvas>().GameObject.Add<Label>();
        // With the animation and the hiding off, the whole text can be read right after the event,
        // without Play.
        label.GameObject.Add(
            new TextAnimation
            {
                textUI = label,
                isPlayAnimation = false,
                autoHideWhenFinish = false,
            }
        );
        SettingController.CurrentLanguage = 1;
        var line = Event(EventTriggerType.Lyric, "", "Good night", "\"ff0000\"");
        // The list is indexed by language, so 1 picks the second entry over the plain text of the
        // event. The quotes around the colour are dropped and a # is put before it.
        line.mappingEventData2List = ["Good night", "Gute Nacht"];
        game.HandleEvent(line);
        Assert.Equal("<color=#ff0000>Gute Nacht</color>", label.Text);
    }

    [Fact]
    public void LinesOfChatStackUpAndFadeTogether()
    {
        for (int line = 1; line <= 7; line++)
        {
            game.HandleEvent(Event(EventTriggerType.Chat_Overlay, "Nell", "line " + line));
            Play(15);
        }
        var labels = World.FindAll<Label>();
        Assert.Equal("<Nell> line 3", labels[0].Text);
        Assert.Equal(5, labels.Count);
        Assert.True(labels[0].Transform.Position.Y > labels[4].Transform.Position.Y);

        // Label 4 is the newest line, so it outlives the cut from five lines to three and can be
        // compared before and after.
        float left = labels[4].Transform.Position.X;
        ChatOverlay.Instance!.SetHorizontalAlignment(ChatHorizontalAlignment.Right, 20);
        ChatOverlay.Instance.SetChatDisplayArea(300, 400, 3);
        Play(15);
        Assert.True(labels[4].Transform.Position.X > left);
        Assert.Equal(3, World.FindAll<Label>().Count);
        Play(200);
        Assert.Empty(World.FindAll<Label>());
    }

    [Fact]
    public void FlashesStayAwayWhenThePlayerWantsNone()
    {
        int flashes = 0;
        var flash = Event(EventTriggerType.Set_Cam_Zoom, "2", "0");
        flash.noteTag = "BigFlash";
        flash.onTrigger.Add(() => flashes++);
        game.HandleEvent(flash);
        SettingController.IsShowNoteSplash = false;
        game.HandleEvent(flash);
        // The trigger ran for the first event only, so the count stays at 1. The size of 3 is the
        // zoom of 2 from a rest of 6.
        Assert.Equal((1, 3), (flashes, game.StageCamera.Size));
    }

    private static NoteEventItem Event(
        EventTriggerType type,
        string first = "",
        string second = "",
        string third = ""
    ) =>
        new()
        {
            triggerType = type,
            mappingEventData1 = first,
            mappingEventData2 = second,
            mappingEventData3 = third,
        };
}
