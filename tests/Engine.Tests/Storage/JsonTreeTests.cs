/*
 * Checks JsonTree, a parsed JSON text whose values can be asked for as a whole number, a float, a
 * text or a flag, whatever kind they are. Lookups do not throw: a missing place gives a value that
 * does not exist and answers with the caller's defaults. Parsing does throw, on text that is
 * malformed or nested too deeply, while halves of characters and faulty bytes are replaced.
 */
using System.Text;
using System.Text.Json;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Tests.Storage;

public class JsonTreeTests
{
    [Theory]
    [InlineData("150", 150, 150f, "150", true)]
    [InlineData("150.0", 150, 150f, "150.0", true)]
    [InlineData("-2.75", -2, -2.75f, "-2.75", true)]
    [InlineData("123456789012345.6", int.MaxValue, 123456789012345.6f, "123456789012345.6", true)]
    [InlineData("\" 1.5e1 \"", 15, 15f, " 1.5e1 ", true)]
    [InlineData("\"Hurt \\u266a\"", 0, 0f, "Hurt ♪", true)]
    [InlineData("1e30", int.MaxValue, 1e30f, "1e30", true)]
    [InlineData("1e999", 0, 0f, "1e999", false)]
    [InlineData("\"NaN\"", 0, 0f, "NaN", true)]
    [InlineData("0", 0, 0f, "0", false)]
    [InlineData("\"\"", 0, 0f, "", false)]
    [InlineData("\"False\"", 0, 0f, "False", false)]
    [InlineData("true", 0, 0f, "true", true)]
    [InlineData("[1, { \"a\" : \"b\" }]", 0, 0f, "[1,{\"a\":\"b\"}]", true)]
    public void ValuesReadAsTheKindAskedFor(
        string json,
        int whole,
        float number,
        string text,
        bool flag
    )
    {
        // Whole numbers are cut towards zero, so -2.75 gives -2, and are held at int.MaxValue when
        // too large; 1e999 has no finite value and counts as 0. The text of a number keeps its
        // spelling, as in "150.0". Of the quoted texts here, only the empty one and "False" are
        // false as flags.
        var value = JsonTree.Parse($"[{json}]")[0];

        Assert.Equal(
            (whole, number, text, flag),
            (value.AsInt(), value.AsFloat(), value.AsText(), value.AsFlag())
        );
    }

    [Fact]
    public void WhatIsMissingGivesTheDefault()
    {
        var tree = JsonTree.Parse("""{ "nothing": null, "list": [1] }""");

        foreach (
            var value in new[]
            {
                tree["nothing"],
                tree["x"]["y"][2],
                tree["list"][1],
                tree["list"][-1],
                tree[0],
            }
        )
        {
            // A null member counts as missing, and so do an index of -1, an index into an object
            // and a chain of names that broke at its first step.
            Assert.False(value.Exists);
            Assert.Equal(
                (7, 7f, "", true),
                (value.AsInt(7), value.AsFloat(7), value.AsText(), value.AsFlag(true))
            );
            Assert.Empty(value.Items);
            Assert.Empty(value.Members);
        }
    }

    [Fact]
    public void MembersKeepTheirOrder()
    {
        // The comma before the closing bracket and the comment are accepted, though strict JSON
        // has neither.
        var tree = JsonTree.Parse(
            """{ "z": 1, "a": [[], {}, 2,], /* note */ "z": 3, "\u0110\u00eam \"1\"": 4 }"""
        );

        Assert.Equal(["z", "a", "z", "Đêm \"1\""], tree.Members.Select(member => member.Name));
        // Both members named "z" are listed above, but the lookup gives the last.
        Assert.Equal(3, tree["z"].AsInt());
        Assert.Equal(4, tree["Đêm \"1\""].AsInt());
        Assert.Equal(3, tree["a"].Count);
        Assert.Equal(["[]", "{}", "2"], tree["a"].Items.Select(item => item.ToString()));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{")]
    [InlineData("{\"a\":1}}")]
    [InlineData("{\"a\" 1}")]
    [InlineData("[01]")]
    [InlineData("\0")]
    public void AMalformedTextFailsClearly(string json) =>
        Assert.ThrowsAny<JsonException>(() => JsonTree.Parse(json));

    [Fact]
    public void EndlessNestingFailsClearly()
    {
        // 64 levels still pass; the outermost list has one item, the next list.
        Assert.Equal(1, JsonTree.Parse(new string('[', 64) + new string(']', 64)).Count);
        Assert.ThrowsAny<JsonException>(() => JsonTree.Parse(new string('[', 1_000_000)));
    }

    [Theory]
    [InlineData("\\ud83c", "\ufffd")]
    [InlineData("\\udfee\\ud83c\\udfee", "\ufffd🏮")]
    [InlineData("\\\\ud83c", "\\ud83c")]
    public void HalvesOfCharactersAreMended(string written, string read)
    {
        // The same spelling is used as name and as value, so both have to be mended alike. In the
        // second case the first half stands alone and becomes U+FFFD, while the two after it form
        // one character. In the third the backslash itself is escaped, so there is no half at all.
        var tree = JsonTree.Parse($$"""{ "{{written}}": "{{written}}" }""");

        Assert.Equal(read, tree[read].AsText());
    }

    [Fact]
    public void BytesWithMarksOrFaultsAreRead()
    {
        // 0xC4 opens a character of two bytes, but a quote follows. Only that one byte may be
        // replaced: if the quote went with it, the text would never end.
        byte[] marked = [.. Encoding.UTF8.Preamble, .. "{\"name\":\"L"u8, 0xC4, .. "\"}"u8];

        Assert.Equal("L\ufffd", JsonTree.Parse(marked)["name"].AsText());
    }
}
