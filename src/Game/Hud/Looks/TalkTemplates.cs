/*
 * Registers the talk boxes as templates under their paths. The public Define names a path, a text
 * and a build method for each; the private one prepares a switched-off canvas root with its dialog
 * and voices, then lets the build method lay out the sheet and its buttons. BuildTalk and
 * BuildAdvice add the night and a TalkStage, BuildGoodbye adds music to BuildTalk, and BuildPrompt
 * leaves the stage as it is.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Hud;

/// <summary>The boxes in which the game talks, by their paths. Stages name the first one in their files.</summary>
internal static class TalkTemplates
{
    private const string Story = "maps/StoryDialogue";
    private const int Order = 5;
    private const float UnderStage = 400;

    public static void Define(World world)
    {
        Define(world, Story, "", BuildTalk);
        Define(world, "maps/TutorialWinDialogCanvas", "TutorialWinDialogue", BuildGoodbye);
        Define(world, "maps/TutorialLoseDialogCanvas", "TutorialLoseDialogue", BuildGoodbye);
        Define(
            world,
            "maps/TutorialAdjustLatencyAudioCanvas",
            "TutorialAdjustLatency",
            BuildAdvice,
            () => new RecommendAdjustLatencyDialog()
        );
        Define(world, "tutorial-first-note", "TutorialFirstNote", BuildPrompt);
        Define(world, "tutorial-opponent-note", "TutorialOpponentNote", BuildPrompt);
        Define(world, "tutorial-long-note", "TutorialLongNote", BuildPrompt);
        Define(world, "tutorial-wrong-tap", "TutorialWrongTap", BuildPrompt);
    }

    private static void Define(
        World world,
        string path,
        string text,
        Action<GameObject, Dialog> build,
        Func<Dialog>? make = null
    ) =>
        Templates.Define(
            world,
            path,
            root =>
            {
                root.SetActive(false);
                root.BecomeCanvas(Order);
                var dialog = make?.Invoke() ?? new Dialog();
                dialog.dialogTextId = text;
                dialog.isPartOfStory = path == Story;
                // The first voice is the player's, and the others go to AddSound, where clips that
                // do not load are left out. The list must have at least one entry.
                dialog.myPlayerSound = root.World.Resources.Load<AudioClip>(SpeakerVoices.All[0]);
                // Within the loop, path is that of a voice and hides the template's, which the
                // story test above needs.
                foreach (var path in SpeakerVoices.All.Skip(1))
                    if (root.World.Resources.Load<AudioClip>(path) is { } voice)
                        dialog.AddSound(voice);
                build(root, dialog);
                // Added after build, which fills in its text label, speakers and buttons, so the
                // dialog does not join the root half made.
                root.Add(dialog);
            }
        );

    /// <summary>Between the singers, on a stage that comes near. The whole screen takes the taps.</summary>
    private static void BuildTalk(GameObject root, Dialog dialog)
    {
        var night = AddNight(root);
        // Negative margins stretch the button 2000 past the edges of the safe area, so taps
        // outside it count as well.
        AddTap(root.SafeArea(), dialog).Rectangle.Fill(new(-2000));
        SpeechBox.Add(root.SafeArea(), dialog);
        root.Add(new TalkStage { dialog = dialog, night = night });
    }

    /// <summary>It comes after the song, when no music of the stage is left.</summary>
    private static void BuildGoodbye(GameObject root, Dialog dialog)
    {
        BuildTalk(root, dialog);
        root.Add(new ScreenMusic { music = "Audio/talk/market" });
    }

    /// <summary>Waits for an answer, which no tap beside it gives.</summary>
    private static void BuildAdvice(GameObject root, Dialog dialog)
    {
        // The template's make must give a RecommendAdjustLatencyDialog; a plain Dialog would fail
        // this cast.
        var advice = (RecommendAdjustLatencyDialog)dialog;
        var night = AddNight(root);
        var sheet = SpeechBox.Add(root.SafeArea(), dialog);
        sheet.Find("next")!.SetActive(false);
        // The sheet keeps 84 free below its text for the sign; the row of answers stands there
        // instead, so 12 is enough.
        sheet.Get<Column>()!.Padding = new(38, 12, 38, 48);
        var answers = new GameObject("answers", sheet);
        answers.Add(new Row { Spacing = new(Space.Gap, 0), Align = new(0.5f) });
        answers.Transform.Rectangle!.SizeOffset = new(0, Space.Button + 24);
        advice.buttonNo = AddAnswer("No", Skin.Paper, dialog.End);
        advice.buttonYes = AddAnswer("Yes", Skin.Amber, advice.OnClickYes);
        advice.buttonContinue = AddAnswer("Continue", Skin.Amber, dialog.End);
        // Yes and No are there from the start, while Continue waits unseen in the same row.
        advice.buttonContinue.GameObject.SetActive(false);
        root.Add(new TalkStage { dialog = dialog, night = night });

        Button AddAnswer(string english, Skin skin, Action answer)
        {
            var button = answers.AddButton(english, new(220, Space.Button), skin);
            button.Clicked.Bind(answer);
            return button;
        }
    }

    /// <summary>Where notes enter the lanes, which can still be played.</summary>
    private static void BuildPrompt(GameObject root, Dialog dialog)
    {
        var sheet = SpeechBox.Add(root.SafeArea(), dialog, isTalk: false);
        // Replaces the place SpeechBox gave the sheet. In a wide window SpeechRoom puts it at the
        // foot again when it wakes.
        sheet.At(Anchor.Top, 0, UnderStage);
        var tap = AddTap(sheet, dialog);
        // Free of the sheet's column, so that it can cover the sheet instead of taking a row in
        // it.
        tap.Rectangle.IsFree = true;
        // With the sign that invites to go on, which hangs over the lower edge.
        tap.Rectangle.Fill(new(0, -34, 0, 0));
        // First among the children, so it lies behind the text and the speakers.
        tap.GameObject.SiblingIndex = 0;
    }

    private static Button AddTap(GameObject parent, Dialog dialog)
    {
        var tap = new GameObject("tap", parent).Add<Button>();
        tap.GameObject.Add<MainButton>();
        tap.Clicked.Bind(dialog.OnSkip);
        return tap;
    }

    /// <summary>Below the stage, whose picture ends behind the sheet.</summary>
    private static GameObject AddNight(GameObject root)
    {
        const float border = 0.19f;
        var night = new GameObject("night", root).Add<Rectangle>().Fill().GameObject;
        var lanes = new GameObject("lanes", night).Add(new Image { color = Palette.Night1 });
        lanes.Rectangle.Fill(new(-20, -20, -20, 0));
        // Set after Fill, so that only the upper edge moves: the colour covers the lowest 19
        // percent, 190 of a height of 1000.
        lanes.Rectangle.AnchorMax = new(1, border);
        var dusk = night.AddPiece("dusk", new(0, 90), new Nightfall());
        (dusk.Rectangle.AnchorMin, dusk.Rectangle.AnchorMax) = (new(0, border), new(1, border));
        dusk.Rectangle.Pivot = Anchor.Bottom;
        night.SiblingIndex = 0;
        return night;
    }
}
