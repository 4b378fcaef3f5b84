/*
 * Turns a record and all it refers to into bytes, without recursion. Write enlists the root and
 * then empties the queue; WriteObject writes one object, and WriteValue puts a reference in place
 * of each nested one and enlists it for later. Objects, arrays and texts draw their numbers from
 * the one counter lastId, so no number is given twice.
 */
using System.Text;

namespace Lanternfall.Game.Frame;

/// <summary>
/// Writes a record in the binary object-graph format [MS-NRBF]. Objects stand one after the other and refer to each other
/// by number; texts and numbers stand where they belong.
/// </summary>
internal sealed class GraphWriter
{
    private const int LibraryId = 1;
    /// <summary>
    /// Each member is declared with this type whatever its field is, so every value must bring its
    /// own kind byte, as WriteValue sees to.
    /// </summary>
    private const byte AnyMember = 2;

    private readonly MemoryStream bytes = new();
    private readonly BinaryWriter output;
    /// <summary>
    /// Compares by reference: two records with equal content stay two objects.
    /// </summary>
    private readonly Dictionary<object, int> ids = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// The first object of a type carries its name and members; later ones point to that object's
    /// number.
    /// </summary>
    private readonly Dictionary<Type, (RecordLayout Layout, int FirstId)> classes = [];
    private readonly Queue<object> waiting = new();
    /// <summary>
    /// Starts at the library's number, so the root gets 2. If its fields are a text and then a
    /// record, these get 3 and 4.
    /// </summary>
    private int lastId = LibraryId;

    private GraphWriter() => output = new BinaryWriter(bytes, Encoding.UTF8);

    /// <exception cref="NotSupportedException">The record holds something that is no flag, number, text, list or record.</exception>
    public static byte[] Write(object record)
    {
        var writer = new GraphWriter();
        writer.WriteHeader(writer.Enlist(record));
        while (writer.waiting.TryDequeue(out var next))
            writer.WriteObject(next);
        writer.output.Write((byte)RecordKind.End);
        return writer.bytes.ToArray();
    }

    private void WriteHeader(int rootId)
    {
        Begin(RecordKind.Header, rootId);
        output.Write(-1);
        output.Write(1);
        output.Write(0);
        Begin(RecordKind.Library, LibraryId);
        output.Write("Lanternfall");
    }

    private void Begin(RecordKind kind, int id)
    {
        output.Write((byte)kind);
        output.Write(id);
    }

    /// <summary>Gives the object its number, under which it is written later.</summary>
    private int Enlist(object thing)
    {
        // An object met again keeps its number and is not queued twice, so shared objects are
        // written once and circles come to an end.
        if (ids.TryGetValue(thing, out int known))
            return known;
        waiting.Enqueue(thing);
        return ids[thing] = ++lastId;
    }

    private void WriteObject(object thing)
    {
        // Arrays get here from the queue, put there when WriteObject wrote the list they were
        // copied from.
        if (thing is object?[] items)
        {
            Begin(RecordKind.Array, ids[thing]);
            output.Write(items.Length);
            foreach (var item in items)
                WriteValue(item);
            return;
        }
        var layout = WriteClass(thing);
        if (layout.Item != null)
            WriteValue(((IEnumerable)thing).Cast<object?>().ToArray());
        foreach (var field in layout.Fields)
            WriteValue(field.GetValue(thing));
    }

    private RecordLayout WriteClass(object thing)
    {
        int id = ids[thing];
        // If the first object of a type has number 2, a second one with number 5 is written as
        // ClassAgain, 5, 2 and then its values.
        if (classes.TryGetValue(thing.GetType(), out var known))
        {
            Begin(RecordKind.ClassAgain, id);
            output.Write(known.FirstId);
            return known.Layout;
        }
        // Throws for a type that cannot be kept, which ends Write before any bytes are given back.
        var layout = new RecordLayout(thing.GetType());
        classes[thing.GetType()] = (layout, id);
        Begin(RecordKind.Class, id);
        output.Write(layout.Name);
        output.Write(layout.Members.Length);
        foreach (var member in layout.Members)
            output.Write(member);
        // All names come first and then all types, so the two loops cannot be joined.
        foreach (var _ in layout.Members)
            output.Write(AnyMember);
        output.Write(LibraryId);
        return layout;
    }

    private void WriteValue(object? value)
    {
        if (value == null)
            output.Write((byte)RecordKind.Nothing);
        else if (value is string text)
        {
            // Texts stand in place and never enter ids: the same text used twice is written twice,
            // under two numbers.
            Begin(RecordKind.Text, ++lastId);
            output.Write(text);
        }
        else if (RecordLayout.IsPlain(value.GetType()))
            WriteNumber(value);
        else
            Begin(RecordKind.Reference, Enlist(value));
    }

    /// <summary>
    /// Writes the kind, a byte for the type, then the value: an int takes 1 + 1 + 4 = 6 bytes. The
    /// cases must cover each type in RecordLayout.Numbers, as one without a case would leave only
    /// its kind byte and shift all that follows.
    /// </summary>
    private void WriteNumber(object value)
    {
        output.Write((byte)RecordKind.Number);
        switch (value)
        {
            case bool flag:
                output.Write((byte)1);
                output.Write(flag);
                break;
            case double number:
                output.Write((byte)6);
                output.Write(number);
                break;
            case int number:
                output.Write((byte)8);
                output.Write(number);
                break;
            case long number:
                output.Write((byte)9);
                output.Write(number);
                break;
            case float number:
                output.Write((byte)11);
                output.Write(number);
                break;
        }
    }
}
