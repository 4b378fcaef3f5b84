/*
 * Fills the dialog's buttons and icon and then opens it. Overloads with labels pass them to
 * SetAnswers, which goes through all four buttons and shows, fills or hides each; Open then writes
 * the texts and switches the container on last. Overloads with a picture set the icon first and
 * hand the rest to the matching Show. One popup serves all callers, so labels, actions and icon
 * stay from one opening to the next until a call replaces them. A press runs whatever action its
 * field holds at that moment.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Paper;

/// <summary>The ways to open the popup. Those that name no buttons leave them as they were, and so it is with the icon.</summary>
public sealed partial class CommonPopup
{
    public Button? button1;
    public Button? button2;
    public Button? button3;
    public Button? button4;
    public Label? button1Text;
    public Label? button2Text;
    public Label? button3Text;
    public Label? button4Text;
    /// <summary>
    /// SetAnswer writes these only for a button that gets a label, so the field of a hidden button
    /// keeps its former action.
    /// </summary>
    public Action? button1Action;
    public Action? button2Action;
    public Action? button3Action;
    public Action? button4Action;

    /// <param name="close">Whether a press beside the dialog closes it.</param>
    public void Show(string title, string message, bool close) => Open(title, message, close);

    public void Show(string title, string message, string label1, Action? action1, bool close)
    {
        SetAnswers((label1, action1));
        Open(title, message, close);
    }

    public void Show(
        string title,
        string message,
        string label1,
        Action? action1,
        string label2,
        Action? action2,
        bool close
    )
    {
        SetAnswers((label1, action1), (label2, action2));
        Open(title, message, close);
    }

    public void Show(
        string title,
        string message,
        string label1,
        Action? action1,
        string label2,
        Action? action2,
        string label3,
        Action? action3,
        bool close
    )
    {
        // The place in this list decides the button: an empty label2 hides button 2, and label3
        // still goes to button 3.
        SetAnswers((label1, action1), (label2, action2), (label3, action3));
        Open(title, message, close);
    }

    public void Show(
        string title,
        string message,
        string label1,
        Action? action1,
        string label2,
        Action? action2,
        string label3,
        Action? action3,
        string label4,
        Action? action4,
        bool close
    )
    {
        SetAnswers((label1, action1), (label2, action2), (label3, action3), (label4, action4));
        Open(title, message, close);
    }

    /// <param name="picture">None hides the icon.</param>
    [Promised]
    public void ShowWithIcon(string title, string message, Sprite? picture, bool close)
    {
        // Set before Show, so that the icon already fits the message when Open switches the
        // container on.
        SetIcon(picture);
        Show(title, message, close);
    }

    public void ShowWithIcon(
        string title,
        string message,
        Sprite? picture,
        string label1,
        Action? action1,
        bool close
    )
    {
        SetIcon(picture);
        Show(title, message, label1, action1, close);
    }

    [Promised]
    public void ShowWithIcon(
        string title,
        string message,
        Sprite? picture,
        string label1,
        Action? action1,
        string label2,
        Action? action2,
        bool close
    )
    {
        SetIcon(picture);
        Show(title, message, label1, action1, label2, action2, close);
    }

    public void ShowWithIcon(
        string title,
        string message,
        Sprite? picture,
        string label1,
        Action? action1,
        string label2,
        Action? action2,
        string label3,
        Action? action3,
        bool close
    )
    {
        SetIcon(picture);
        Show(title, message, label1, action1, label2, action2, label3, action3, close);
    }

    [Promised]
    public void ShowWithIcon(
        string title,
        string message,
        Sprite? picture,
        string label1,
        Action? action1,
        string label2,
        Action? action2,
        string label3,
        Action? action3,
        string label4,
        Action? action4,
        bool close
    )
    {
        SetIcon(picture);
        Show(
            title,
            message,
            label1,
            action1,
            label2,
            action2,
            label3,
            action3,
            label4,
            action4,
            close
        );
    }

    /// <summary>
    /// OnFirstFrame adds these methods to the buttons once. Reading the field at the press lets a
    /// later Show change the action without touching the listeners. With a null action the press
    /// does nothing and the popup stays open.
    /// </summary>
    public void OnClickButton1() => button1Action?.Invoke();

    public void OnClickButton2() => button2Action?.Invoke();

    public void OnClickButton3() => button3Action?.Invoke();

    public void OnClickButton4() => button4Action?.Invoke();

    /// <summary>
    /// Does nothing on a popup that has no icon. Otherwise a null picture switches the icon's
    /// object off, and a later picture switches it on again.
    /// </summary>
    private void SetIcon(Sprite? picture)
    {
        if (icon == null)
            return;
        icon.Sprite = picture;
        icon.keepsShape = true;
        icon.GameObject.SetActive(picture != null);
    }

    /// <summary>Hides the buttons that have none.</summary>
    private void SetAnswers(params ReadOnlySpan<(string Label, Action? Action)> answers)
    {
        // All four places are gone through on each call, so buttons left from a longer question
        // disappear: with two answers, places 2 and 3 lie past the end, and buttons 3 and 4 are
        // hidden.
        SetAnswer(answers, 0, button1, button1Text, ref button1Action);
        SetAnswer(answers, 1, button2, button2Text, ref button2Action);
        SetAnswer(answers, 2, button3, button3Text, ref button3Action);
        SetAnswer(answers, 3, button4, button4Text, ref button4Action);
    }

    /// <summary>
    /// Takes the action by reference because it is static and has to replace the popup's own field.
    /// </summary>
    private static void SetAnswer(
        ReadOnlySpan<(string Label, Action? Action)> answers,
        int place,
        Button? button,
        Label? text,
        ref Action? action
    )
    {
        // An empty label counts as no answer, even when an action comes with it. The length is
        // tested first, so a place past the end is never read.
        bool isNamed = place < answers.Length && answers[place].Label != "";
        button?.GameObject.SetActive(isNamed);
        if (!isNamed)
            return;
        action = answers[place].Action;
        if (text != null)
            text.Text = answers[place].Label;
    }
}
