/*
 * Checks what Copy does with a tree of GameObjects: where links lead, which components wake, and
 * that a template is not kept alive by its copies. Recorder components write their calls to a list
 * shared by all of them, which the tests read with Take.
 */
using System.Runtime.CompilerServices;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Scenes;

public class CopierTests : IDisposable
{
    private readonly World world = new();

    /// <summary>
    /// The list is static and would otherwise still hold the calls of earlier tests.
    /// </summary>
    public CopierTests() => Recorder.Calls.Clear();

    public void Dispose() => world.Close();

    [Fact]
    public void LeadsLinksInsideTheTreeToTheCopyAndLeavesOthers()
    {
        var outside = new GameObject("outside").Add<Recorder>();
        var original = new GameObject("original");
        var inner = new GameObject("inner", original).Add<Recorder>();
        var numbers = new[] { 7 };
        original.Add(new Recorder { Friend = inner, Numbers = numbers });
        // The links run from original to inner to outside. In the copy the first must lead to the
        // new inner, the second still to the same outside.
        inner.Friend = outside;

        var copy = original.Copy();

        var copied = copy.Get<Recorder>()!;
        Assert.Equal("original(Clone)", copy.Name);
        Assert.Same(copy.Find("inner")!.Get<Recorder>(), copied.Friend);
        Assert.Same(outside, copied.Friend!.Friend);
        // Changes the array of the original after copying; the copy has its own and keeps 7.
        numbers[0] = 8;
        Assert.Equal([7], copied.Numbers);
    }

    [Fact]
    public void ATemplateGoesWithTheLastWhoHoldsIt()
    {
        var template = MakeAndLeave();
        world.RunFrame(0.02);
        GC.Collect();

        Assert.False(template.IsAlive);
    }

    [Fact]
    public void WhatIsSwitchedOffStaysOffInTheCopy()
    {
        var original = new GameObject("icon");
        original.Add<Recorder>().IsEnabled = false;
        // Drops what the original recorded, so that only the copy's calls are compared.
        Recorder.Calls.Clear();

        var copy = original.Copy();
        world.RunFrame(0.02);

        Assert.False(copy.Get<Recorder>()!.IsEnabled);
        Assert.Equal("icon(Clone) wake", Recorder.Take());
    }

    /// <summary>
    /// Must not be inlined: its local variable could then live on in the test's frame and keep the
    /// template from being collected.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference MakeAndLeave()
    {
        var template = world.Scenes.MakeTemplate(
            "stage",
            stage => new GameObject("sky", stage).Add<Image>()
        );
        template.Copy();
        return new WeakReference(template);
    }

    [Fact]
    public void WakesOnlyTheCopiesOfATemplate()
    {
        var template = world.Scenes.MakeTemplate(
            "note",
            note => new GameObject("body", note).Add<Recorder>()
        );
        world.RunFrame(0.02);
        Assert.Equal("", Recorder.Take());
        Assert.Empty(world.FindAll<Recorder>(includeInactive: true));

        template.Copy();

        // No frame runs between Copy and this check, so the copy has to wake within the call.
        Assert.Equal("body wake, body enabled", Recorder.Take());
    }
}
