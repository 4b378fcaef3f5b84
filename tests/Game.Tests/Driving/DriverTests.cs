/*
 * Checks that the driver can tap, type, drag, scroll and take pictures in the small scene of
 * DeskScene. The constructor defines and loads that scene and waits until it is shown; the cases
 * then act through the driver and read the result from desk or from the output folder.
 */
using Lanternfall.Driving;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Driving;

public sealed class DriverTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lanternfall-driver");
    private readonly Driver driver;
    private readonly DeskScene desk = new();

    public DriverTests()
    {
        driver = new Driver(new DriverOptions(Out: folder.FullName));
        driver.World.Scenes.Define(desk.Definition);
        driver.World.Scenes.Load("Desk");
        driver.Scene("Desk", 1);
        // One more frame after the scene has appeared, before the first step looks for something
        // in it.
        driver.Frame();
    }

    public void Dispose()
    {
        // The driver is closed before the folder it writes to is deleted.
        driver.Dispose();
        folder.Delete(recursive: true);
    }

    [Fact]
    public void TapsWhatIsFoundByNameOrText()
    {
        driver.Tap("Count");
        // The first tap finds the button by the name of its object, the second by its text, so one
        // button counts 2.
        driver.Tap("Press me");

        Assert.Equal(2, desk.Taps);
    }

    [Fact]
    public void TypesIntoTheFieldThatWasTapped()
    {
        driver.Tap("Name");
        driver.Type("Фонарь 灯");

        Assert.Equal("Фонарь 灯", desk.Field.Value);
    }

    [Fact]
    public void DragsAndTurnsALongListToRowsThatWereOutOfSight()
    {
        // Row 14 begins at 13 × 60 = 780, below the 600 that are seen. A drag of 300 shows 300 to
        // 900 and brings it into view.
        Assert.Throws<StepFailedException>(() => driver.Tap("Row 14"));
        driver.Drag("Rows", new(0, 300), 0.2);
        driver.See("Row 14", 1);

        // The last rows lie almost 60,000 down, so it takes many turns of the wheel to reach the
        // end.
        for (int i = 0; i < 600; i++)
            driver.Scroll("Rows", -1);
        driver.See("Row 1000", 2);
    }

    [Fact]
    public void WhatIsCoveredCannotBeTapped()
    {
        desk.Curtain.SetActive(true);

        var failure = Assert.Throws<StepFailedException>(() => driver.Tap("Count"));

        // The failure names what is in the way, and the button must not have counted.
        Assert.Contains("Curtain lies over it", failure.Message);
        Assert.Equal(0, desk.Taps);
    }

    [Fact]
    public void PicturesHaveTheSizeOfTheScreen()
    {
        driver.Shot("pictures/desk.png");

        // The path given to Shot is taken from the output folder, and its subfolder is made on the
        // way.
        using var picture = SKBitmap.Decode(Path.Combine(folder.FullName, "pictures/desk.png"));
        Assert.Equal((540, 960), (picture.Width, picture.Height));
    }
}
