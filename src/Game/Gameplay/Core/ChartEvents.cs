/*
 * Carries out the events of a chart. Run raises the event's own trigger, then chooses by trigger
 * type which concern does the work: camera, stage size, scroll speed, characters, words or shakes.
 * The event's three texts are read as numbers through First, Second and Third, and each case
 * brings its own value for a missing one. A type without a case gets no further than the trigger.
 * LeaveOutPresses stands apart from Run and changes the events themselves.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>What the chart's events do. An argument that is missing or makes no sense has a usual value.</summary>
internal sealed class ChartEvents(GameController game)
{
    private const float UsualZoom = 0.015f;
    private const float UsualHudZoom = 0.03f;

    /// <summary>
    /// Zero while there is no music controller, so durations that fall back on it become 0.
    /// </summary>
    private float SecondsABeat => game.musicController?.timePerBeat ?? 0;

    public void Run(NoteEventItem item)
    {
        // Only the trigger of a flash is held back when splashes are switched off; the switch
        // below still runs for it.
        if (SettingController.IsShowNoteSplash || !IsFlash(item))
            item.onTrigger.Raise();
        switch (item.triggerType)
        {
            case EventTriggerType.Add_Camera_Zoom:
                // The numbers are zoom, display zoom and duration. A missing display zoom is 0
                // here, unlike in Add_Map_Zoom, where it is 0.03.
                game.StageCamera.Bump(
                    First(item, UsualZoom),
                    Second(item, 0),
                    Third(item, SecondsABeat)
                );
                break;
            case EventTriggerType.Play_Animation:
                PlayAnimation(item.mappingEventData1, item.mappingEventData2);
                break;
            case EventTriggerType.Change_Character:
                if (game.mapData is { } stage)
                    CharacterSwap.Run(stage, item.mappingEventData1, item.mappingEventData2);
                break;
            case EventTriggerType.Lyric:
                if (game.mapData is { } shown && game.StageChoice.HasWordsOfMusic)
                    Lyrics.Show(shown, item);
                break;
            case EventTriggerType.Screen_Shake:
                ShakeByChart(item);
                break;
            case EventTriggerType.Change_Scroll_Speed:
                // Without numbers this asks for a multiplier of 1 and a duration of 0.
                game.Travel.ChangeScrollSpeed(First(item, 1), Second(item, 0));
                break;
            case EventTriggerType.Add_Map_Zoom:
                float hud = Second(item, UsualHudZoom);
                // A display enlarged by 1 + hud has to shrink by hud / (hud + 1) to be as before,
                // and that share is taken off the map's growth. With both numbers missing it is
                // 0.015 - 0.03 / 1.03, about -0.014, so the map gets smaller.
                game.StageSize.Grow(First(item, UsualZoom) - hud / (hud + 1), SecondsABeat);
                break;
            case EventTriggerType.Set_Cam_Zoom:
                game.StageCamera.SetZoom(
                    First(item, 1),
                    Second(item, SecondsABeat),
                    TextFields.Ease(item.mappingEventData3)
                );
                break;
            case EventTriggerType.Chat_Overlay when game.StageChoice.HasWordsOfMusic:
                ShowChat(item.mappingEventData1, item.mappingEventData2);
                break;
        }
    }

    /// <summary>Keeps events from happening at touches and misses, for modes that have their own.</summary>
    public static void LeaveOutPresses()
    {
        // Changes the loaded items themselves, so it has to come after they are there: without an
        // event handler the loop has nothing to go through, and events loaded later keep their
        // types.
        foreach (var item in Notes.EventHandler.ins?.NoteEvents ?? [])
            if (item.eventType is EventItemType.TOUCHED_NOTE or EventItemType.MISS_NOTE)
                (item.ignoreGenerateNote, item.eventType) = (true, EventItemType.NONE);
    }

    /// <summary>Players can do without flashes.</summary>
    private static bool IsFlash(NoteEventItem item) =>
        item.noteTag.Contains("Flash") || item.noteTag.Contains("flash");

    private static float First(NoteEventItem item, float missing) =>
        TextFields.Number(item.mappingEventData1, missing);

    private static float Second(NoteEventItem item, float missing) =>
        TextFields.Number(item.mappingEventData2, missing);

    private static float Third(NoteEventItem item, float missing) =>
        TextFields.Number(item.mappingEventData3, missing);

    private void PlayAnimation(string animation, string who)
    {
        DebugLog.Log($"Anim to play: {animation} character {who}");
        // Any type but the first two means the opponent's side. Without a map the result is null
        // and ends in the warning below.
        var character = Character.GetCharacterType(who) switch
        {
            CharacterType.Girlfriend => game.mapData?.girlFriendPlayer,
            CharacterType.Boyfriend => game.mapData?.OwnSideCharacter,
            _ => game.mapData?.OpponentSideCharacter,
        };
        if (character.Exists())
            character.PlayAnimationByName(animation);
        else
            Log.Warning("Can not find character to play animation");
    }

    private static void ShowChat(string sender, string text)
    {
        // The overlay is made on an object of its own when the first message finds none.
        var chat =
            ChatOverlayManager.Instance
            ?? new GameObject(nameof(ChatOverlayManager)).Add<ChatOverlayManager>();
        chat.ShowChat(sender, text.Translated());
    }

    private void ShakeByChart(NoteEventItem item)
    {
        // The chart's handler says whether position, rotation and scale take part, so without it
        // nothing shakes.
        if (DataEventHandler.ins is { } chart)
            ScreenShakes.Run(
                game,
                item.mappingEventData1,
                item.mappingEventData2,
                chart.isShakePostion,
                chart.isShakeRotation,
                chart.isShakeScale
            );
    }
}
