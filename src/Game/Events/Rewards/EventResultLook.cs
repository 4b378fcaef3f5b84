/*
 * Builds the popup for the result of an ended event and returns the controller that runs it. The
 * labels start empty and the canvas hidden; the controller fills and shows them for each result,
 * and its claim button hides them again.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Events;

/// <summary>Over the menu: how an event ended for the player, and what he gets for it.</summary>
internal static class EventResultLook
{
    private const float Width = 460;
    /// <summary>
    /// What is left of the width between the insets on both sides.
    /// </summary>
    private const float Room = Width - 2 * Space.Inset;

    public static EventDistrubuteRewardController Build()
    {
        var canvas = Screens.AddCanvas("EventResult", order: 3);
        canvas.SetActive(false);
        var popup = canvas.AddClosedLayer().AddPopup(Icon.Cup, Skin.Gold, Width);
        var name = popup.AddLabel("", TextStyle.Subject, Room, 0.5f);
        var info = popup.AddParagraph("", new(21, Palette.Quiet), Room);
        var prizes = new GameObject("prizes", popup);
        prizes.Add(new Row { Spacing = new(10, 0), Align = new(0.5f) });
        prizes.Transform.Rectangle!.SizeOffset = new(Room, 96);
        var claim = popup.AddButton("Collect", Popups.Answer, Skin.Amber);
        var controller = new EventDistrubuteRewardController
        {
            container = canvas,
            eventNameText = name,
            infoText = info,
            rewardListParent = prizes,
            claimText = claim.GameObject.InChildren<Label>(includeInactive: true)!,
        };
        claim.Clicked.Bind(controller.OnClickClaimReward);
        // The controller gets an object of its own, outside the hidden canvas, so that it is
        // active and can look for results while nothing is shown.
        return new GameObject("EventDistrubuteRewardController").Add(controller);
    }
}
