/*
 * Reads JSON with a cursor and checks that Next gets over whatever the caller left unread. Open
 * enters a list or an object and returns the number that Next needs to stay within it, so loops
 * can be nested.
 */
using System.Text.Json;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Tests.Storage;

public class JsonCursorTests
{
    [Fact]
    public void WhatNobodyReadsIsPassedOver()
    {
        var json = new JsonCursor(
            """{"a":{"b":[1,{"c":[2]}]},"d":[],"e":[[3,[4]],5],"f":"6.5","g":null,"h":{"i":[7]}}"""
        );
        var read = new List<string>();
        int members = json.Open();
        while (json.Next(members))
            if (json.Is("a") || json.Is("h"))
                read.Add(json.Name + json.AsText());
            else if (json.Is("e"))
            {
                int items = json.Open();
                // The first item, [3,[4]], is not opened: it reads as 0, says it is an array, and
                // Next passes over all of it to reach 5.
                while (json.Next(items))
                    read.Add($"{json.AsInt()}{json.IsArray}");
            }
            else
                read.Add(FormattableString.Invariant($"{json.Name}{json.AsFloat(9)}"));
        // d is a list and reads as 0, while g is null and gives the default of 9.
        Assert.Equal(
            ["""a{"b":[1,{"c":[2]}]}""", "d0", "0True", "5False", "f6.5", "g9", """h{"i":[7]}"""],
            read
        );
    }

    [Theory]
    [InlineData("")]
    [InlineData("[1,[2")]
    [InlineData("[1,}")]
    public void ADamagedTextFailsWhereTheDamageIs(string text) =>
        Assert.ThrowsAny<JsonException>(() =>
        {
            var json = new JsonCursor(text);
            int items = json.Open();
            // Nothing is read in the loop, so moving on has to be enough to notice the damage.
            while (json.Next(items)) { }
        });
}
