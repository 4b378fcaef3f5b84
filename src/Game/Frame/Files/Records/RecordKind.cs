namespace Lanternfall.Game.Frame;

/// <summary>The pieces of the format [MS-NRBF] that record files are written with.</summary>
internal enum RecordKind : byte
{
    Header = 0,
    ClassAgain = 1,
    Class = 5,
    Text = 6,
    Number = 8,
    Reference = 9,
    Nothing = 10,
    End = 11,
    Library = 12,
    Array = 16,
}
