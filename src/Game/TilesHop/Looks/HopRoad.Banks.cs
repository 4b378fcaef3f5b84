using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>What stands along the canal: houses, lamps and, where the banks are wide, those who watch.</summary>
public sealed partial class HopRoad
{
    private const float HouseStep = 8;
    private const float LampStep = 6;
    private const float FolkStep = 2;

    /// <summary>From the water to the first houses, and from there to the next street.</summary>
    private const float Quay = 1.5f;
    private const float StreetWidth = 8.5f;

    /// <summary>On each side of the canal. Further away, the first one hides the others.</summary>
    private const int Streets = 3;
    private const float StreetsSeen = 26;

    /// <summary>What is nearer has left a narrow window. A wide one shows more of the banks.</summary>
    private const float NearestBank = 12;

    /// <summary>How high the people leap to the beat: a little, and more with every hit in a row.</summary>
    private const float Leap = 0.12f;
    private const float HighestLeap = 0.8f;
    private const int LongCombo = 40;

    private void CollectBanks(HopView view)
    {
        float nearest = MathF.Min(NearestBank, view.DistanceToEdge(HopBank.Edge));
        foreach (int i in Row(view, HouseStep, nearest))
        {
            float distance = view.DistanceOf(i * HouseStep);
            int streets = distance < StreetsSeen ? Streets : 1;
            for (int street = 1; street <= streets; street++)
                if (distance > view.DistanceToEdge(HopBank.Edge + HouseAside(street)))
                    AddPair(Kind.House, distance, street, i);
        }
        foreach (int i in Row(view, LampStep, nearest))
            AddPair(Kind.Lamp, view.DistanceOf(i * LampStep), 1, i);
        if (!view.IsWide)
            return;
        foreach (int i in Row(view, FolkStep, nearest))
            AddPair(Kind.Folk, view.DistanceOf(i * FolkStep), 1, i);

        void AddPair(Kind kind, float distance, int side, int number)
        {
            standing.Add(new(kind, distance, side, number, default));
            standing.Add(new(kind, distance, -side, number, default));
        }
    }

    private static float HouseAside(int street) => Quay + (street - 1) * StreetWidth;

    private void DrawHouse(SKCanvas canvas, HopView view, HopPictures from, Standing one)
    {
        int street = Math.Abs(one.Side);
        int kind = (one.Number * 2 + street + (one.Side > 0 ? 0 : 2)) % HopBank.Houses;
        var foot = OnBank(view, one, HouseAside(street));
        from.Houses[kind].Draw(canvas, foot, one.Distance, paint, one.Side < 0);
    }

    private void DrawFolk(SKCanvas canvas, HopView view, HopPictures from, Standing one)
    {
        // Everybody has a place of his own, and keeps it.
        uint who = (uint)HashCode(one.Number * 2 + (one.Side > 0 ? 1 : 0));
        if (who % 5 > 1)
            return;
        float aside = 1.2f + who / 5 % 7 * 0.7f;
        var foot = OnBank(view, one, aside);
        foot.Y -= LeapOf(who) * view.UnitAt(one.Distance);
        from.Folk[who / 35 % HopBank.Folk].Draw(canvas, foot, one.Distance, paint);
    }

    /// <summary>How high somebody is over the ground.</summary>
    private float LeapOf(uint who)
    {
        if (manager?.gameController is not { musicController: { } clock } game)
            return 0;
        float beat = clock.GetCurrentTimePlay() * clock.bpm / 60 + who % 2 * 0.5f;
        float joy = Math.Clamp((float)game.Score.Combo / LongCombo, 0, 1);
        return (Leap + (HighestLeap - Leap) * joy) * MathF.Abs(MathF.Sin(beat * MathF.PI));
    }

    private static SKPoint OnBank(HopView view, Standing one, float aside) =>
        view.Place(Math.Sign(one.Side) * (HopBank.Edge + aside), HopBank.Height, one.Distance);

    private static int HashCode(int number) => (number * 7919 + 104729) * 31 % 99991 & int.MaxValue;
}
