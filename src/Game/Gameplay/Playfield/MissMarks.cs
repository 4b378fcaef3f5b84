using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Says in a lane that a note was missed there.</summary>
internal sealed class MissMarks : Component
{
    /// <summary>By lane.</summary>
    public Animator[] marks = [];

    /// <summary>Takes another word, if there is one.</summary>
    public void Say(Sprite? word)
    {
        if (word != null)
            foreach (var mark in marks)
                mark.GameObject.Find("word")!.Get<SpriteRenderer>()!.sprite = word;
    }

    public void Show(int lane) => marks[lane].SetTrigger("Show");

    public void Hide(int lane) => marks[lane].SetTrigger("Hide");
}
