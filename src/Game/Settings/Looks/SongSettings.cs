/*
 * Builds the card with a small playing song, the choices for its notes below it and a column of
 * switches beside it. Add makes the picture first, because AddLamps hands parts of it to the
 * switches, and leaves it with the two selectors in the SettingController, whose handlers answer
 * the presses. The card gets its height last, from what AddLamps returns.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using static Lanternfall.Game.Settings.SettingController;

namespace Lanternfall.Game.Settings;

/// <summary>What one sees in a song. A small one plays beside the lamps and shows at once what they change.</summary>
internal static class SongSettings
{
    private const float Phone = 198;
    /// <summary>
    /// What a line has left once the phone and a gap of 10 are taken off, so that both columns
    /// together fill the card between its insets. A wider phone makes the switches narrower.
    /// </summary>
    private const float Lamps = SettingsScreen.Room - Phone - 10;

    public static void Add(GameObject cards, SettingController settings)
    {
        const float left = Space.Inset;
        var card = cards.AddCard(new(Space.Width, 0));
        var song = settings.preview = AddPhone(card);
        // Both sides lead to the same handler, so it makes no difference which of them is pressed.
        settings.noteDirectionSetting = Selector.Add(
            card,
            Phone,
            settings.OnNoteDirectionClick,
            settings.OnNoteDirectionClick
        );
        settings.noteDirectionSetting.Panel.At(Anchor.TopLeft, left, 372);
        settings.tapAreaPositionSetting = Selector.Add(
            card,
            Phone,
            settings.OnMinusTapAreaPosition,
            settings.OnAddTapAreaPosition
        );
        settings.tapAreaPositionSetting.Panel.At(Anchor.TopLeft, left, 428);
        // Built only for a value above 0. The rows at 372, 428 and 484 are 56 apart, and as this
        // is the last of them, no hole is left when it is missing.
        if (GameConfig.CUSTOM_TAP_AREA_POSITION_ENABLE > 0)
            card.AddButton("Hit line", new(Phone, 46), Skin.Paper, Icon.Sort)
                .At(Anchor.TopLeft, left, 484)
                .Clicked.Bind(settings.OnShowCustomTapAreaPositionScreen);
        var side = new GameObject("lamps", card);
        side.Add<Rectangle>().SizeOffset = new(Lamps, 0);
        float height = AddLamps(side.At(Anchor.TopRight, Space.Inset, Space.Inset), song, settings);
        // The tile is found by its name, which has to match the label in AddLamps. Unlike the hit
        // line button it is built first and then hidden, so the height measured before still
        // counts it.
        side.Find("Shadows")!.SetActive(GameConfig.MULTI_NOTE_HIT_FADE_EFFECT_ENABLE > 0);
        // Only the switches decide the height. The left column reaches down to 484 + 46 = 530 and
        // is not measured, so it has to fit beside them when switches are taken away.
        card.Transform.Rectangle!.SizeOffset = new(Space.Width, height + 2 * Space.Inset - 4);
    }

    private static PlayingPicture AddPhone(GameObject card)
    {
        // The picture keeps its proportions: its width shrinks to what the frame leaves of the
        // 198, and the height of the phone follows from the same scale, with the frame added at
        // top and bottom.
        float scale = (Phone - 2 * PhoneFrame.Width) / PlayingPicture.Width;
        var size = new Vector2(Phone, PlayingPicture.Height * scale + 2 * PhoneFrame.Width);
        var phone = new GameObject("phone", card);
        phone.Add<Rectangle>().SizeOffset = size;
        phone.At(Anchor.TopLeft, Space.Inset, Space.Inset);
        var window = new GameObject("window", phone).Add<ClipArea>();
        window.Rectangle.Fill(new(PhoneFrame.Width));
        var song = PlayingPicture.Add(window.GameObject);
        song.Transform.LocalScale = new(scale);
        phone.AddPiece("frame", size, new PhoneFrame());
        return song;
    }

    /// <summary>
    /// The states come from SettingController by the static using, the handlers from the instance.
    /// The last value of a switch is the part of the small song that belongs to it; "Combo show",
    /// "Held sparks", "Fewer chords" and "Shadows" have none.
    /// </summary>
    private static float AddLamps(GameObject side, PlayingPicture song, SettingController on) =>
        LampTiles.Add(
            side,
            Lamps,
            3,
            0,
            new(Icon.Star, "Rating", IsShowRating, on.OnShowRatingClick, song.rating.GameObject),
            new(Icon.Flame, "Combo", IsShowCombo, on.OnShowComboClick, song.combo),
            new(
                Icon.Medal,
                "Combo show",
                IsContinuosComboEffectEnable,
                on.OnContinuosComboEffectClick
            ),
            new(
                Icon.Touch,
                "Sparks",
                IsShowNoteSplash,
                on.OnShowNoteSplashClick,
                song.spark.GameObject
            ),
            new(
                Icon.Replay,
                "Held sparks",
                IsTouchEffectRepeatingEnable,
                on.OnTouchEffectRepeatingClick
            ),
            new(Icon.Energy, "Flashes", isFlashLightEnable, on.OnShowFlashLightClick, song.flashes),
            new(
                Icon.FullScreen,
                "Zooms",
                IsCameraEffectEnable,
                on.OnShowCameraEffectClick,
                song.zooms
            ),
            new(
                Icon.Camera,
                "Nudges",
                IsCameraMoveEffectEnable,
                on.OnShowCameraMoveEffectClick,
                song.nudges
            ),
            new(Icon.Clock, "Song time", IsShowSongLength, on.OnShowSongLengthClick, song.songTime),
            new(Icon.Display, "Signs", IsShowHUD, on.OnShowHUDClick, song.score),
            new(Icon.Speed, "Frame rate", IsShowFPS, on.OnShowFPSClick, song.frameRate),
            new(
                Icon.Eye,
                "See-through",
                TapAreaTransparentEnabled,
                on.OnTapAreaTransparentClick,
                song.clearSigns
            ),
            new(
                Icon.Character,
                "Rival's notes",
                isDisplayOpNote,
                on.OnDisPlayOpNoteClick,
                song.rival
            ),
            new(Icon.Link, "Fewer chords", IsCombineNote, on.OnCombineNoteClick),
            new(Icon.Friends, "Shadows", MultiNoteHitEffectEnable, on.OnMultiNoteHitEffectClick)
        );
}
