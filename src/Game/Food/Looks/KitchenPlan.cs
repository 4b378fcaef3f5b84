using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Food;

/// <summary>Where everything in the kitchen has its place: at the table, and on the stage that it becomes for a song.</summary>
internal sealed record KitchenPlan
{
    /// <summary>The kitchen lies over the lanes, and is seen from further away for a song.</summary>
    public static readonly KitchenPlan Upright = new()
    {
        Beyond = 0.39f,
        Stage = new(new(0, 1 - 530 / 1920f), new(1, 1)),
        WallNear = new(0, 0, 1),
        WallFar = new(0, -8, 0.62f),
        TableNear = new(0, 560, 1),
        TableFar = new(0, 212, 0.62f),
        HostAtTable = new(0, 624, 1.9f),
        HostOnStage = new(196, 306, 1.05f),
        Singing = new(-176, 318, 1),
        Waiting = [new(-62, 250, 0.5f), new(20, 262, 0.5f), new(102, 250, 0.5f)],
        AtTable =
        [
            new(-204, 780, 1.08f),
            new(-126, 950, 1.16f),
            new(126, 950, 1.16f),
            new(204, 780, 1.08f),
        ],
    };

    /// <summary>The player sits at one side, and the dishes stand in a row at the other. For a song the lanes come in there.</summary>
    public static readonly KitchenPlan Wide = new()
    {
        Beyond = 0.2f,
        Stage = new(default, new(WideWindow.LanesLeft, 1)),
        WallNear = new(0, 0, 1.25f, Host),
        WallFar = new(0, -30, 1.25f),
        TableNear = new(0, 660, 1.1f, Host),
        TableFar = new(0, 590, 1.1f),
        HostAtTable = new(0, 740, 2.7f, Host),
        Plate = new(0, 870, 1.15f, Host),
        HostOnStage = new(0, 900, 2.5f, 0.18f),
        Singing = new(0, 930, 2.2f, -0.17f),
        Waiting = [new(-135, 725, 0.8f), new(-10, 740, 0.8f), new(115, 725, 0.8f)],
        AtTable =
        [
            new(0, 890, 1.5f, -0.06f),
            new(0, 1010, 1.5f, 0.09f),
            new(0, 890, 1.5f, 0.24f),
            new(0, 1010, 1.5f, 0.39f),
        ],
    };

    private const float Host = -0.27f;

    /// <summary>For the player's empty plate, where there is room for one.</summary>
    public Spot? Plate { get; init; }

    /// <summary>Of the window, during a song: as shares of its size, y upwards.</summary>
    public required Bounds Stage { get; init; }

    /// <summary>How much wider than the window wall and table are at each side, as a share of its width.</summary>
    public required float Beyond { get; init; }
    public required Spot WallNear { get; init; }
    public required Spot WallFar { get; init; }
    public required Spot TableNear { get; init; }
    public required Spot TableFar { get; init; }
    public required Spot HostAtTable { get; init; }
    public required Spot HostOnStage { get; init; }

    /// <summary>For the dish that is sung.</summary>
    public required Spot Singing { get; init; }

    /// <summary>For the others, during a song.</summary>
    public required Spot[] Waiting { get; init; }

    /// <summary>In the order of the lanes, whose keys choose them too.</summary>
    public required Spot[] AtTable { get; init; }
}
