/*
 * Checks how LuaEventScriptConverter turns Lua event scripts into note events. One test looks at
 * the beats read from a condition, one at the event made from a single call, and one at a whole
 * script that mixes steps and beats. What the converter cannot work out gives no event instead of
 * an error.
 */
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Tests.Chart;

public sealed class EventScriptTests : GameTest
{
    [Theory]
    [InlineData("curBeat == 4 or curBeat == 8", "4,8")]
    [InlineData("curBeat >= 8 and curBeat < 10", "8,9")]
    [InlineData("curBeat > 8 and curBeat <= 10", "9,10")]
    [InlineData("curBeat == 4 or curBeat == 4", "4")]
    [InlineData("curBeat % 4 == 0", "")]
    [InlineData("curBeat > 4", "")]
    [InlineData("curBeat == (4)", "")]
    [InlineData("curBeat == 50001", "")]
    [InlineData("curBeat > 2147483647 and curBeat < 2147483647", "")]
    [InlineData("curBeat >= 49999 and curBeat < 2000000000", "49999,50000")]
    [InlineData("curBeat == 18 % 5", "")]
    public void ACallHappensOnEachBeatOfItsCondition(string condition, string beats)
    {
        // A range with both ends is listed beat by beat, with nothing above 50000 and no beat
        // twice. A condition with no upper end, a remainder or brackets gives nothing. The case
        // with 2147483647 would overflow if 1 were simply added to the bound.
        var script = $"function onBeatHit()\n\tif {condition} then\n\t\tshake()\n\tend\nend";
        var events = LuaEventScriptConverter.ConvertBlocks(script, isBeat: true);
        Assert.Equal(beats, string.Join(",", events.Select(one => one.curBeat)));
    }

    [Theory]
    [InlineData(
        "triggerEvent('Play Animation', 'hey', 'bf')",
        "Play Animation- hey- bf|Play Animation|hey|bf|"
    )]
    [InlineData("triggerEvent('Lyric', 'a', 'b', 'c')", "makeLuaText- a- b|Lyric| a| b| c")]
    [InlineData("triggerEvent('Hey!','','1')", "triggerEvent('Hey!','','1')|Hey!||1|")]
    [InlineData(
        "cameraShake('game', 0.05, 0.2)",
        "Screen Shake- 0.05- 0.2|Screen Shake| 0.05| 0.2|"
    )]
    [InlineData("cameraShake('game')", "")]
    [InlineData(
        "doTweenZoom('z', 'camGame', 1.2, 0.5, 'linear')",
        "doTweenZoom- camGame- 1.2|Set Cam Zoom| 1.2| 0.5|"
    )]
    [InlineData("doTweenZoom('z','hud',1,2)", "doTweenZoom('z','hud',1,2)|doTweenZoom|hud|1|2")]
    [InlineData("makeLuaText('set','Hello',5)", "makeLuaText-Hello|Lyric|set|Hello|5")]
    [InlineData("setTextString('line','Hello')", "makeLuaText-line-Hello|Lyric|line|Hello|")]
    [InlineData(" flash()", "flash()|flash|||")]
    [InlineData("end", "")]
    [InlineData(") oops (", "")]
    public void EachCallBecomesItsEvent(string line, string expected)
    {
        // The result reads tag, name and three data fields, and a second event would run into the
        // first and fail. A shake loses its camera, and a zoom becomes Set Cam Zoom for camGame
        // but not for hud.
        var events = LuaEventScriptConverter.ConvertLine(line, [8], null);
        Assert.Equal(
            expected,
            string.Join(
                "",
                events.Select(one =>
                    $"{one.tag}|{one.eventName}|{one.eventData1}|{one.eventData2}|{one.eventData3}"
                )
            )
        );
    }

    [Fact]
    public void SingleStepsMoveToTheirBeat()
    {
        var script = LuaEventScriptConverter.RewriteStepConditions(
            """
            function onSongStart()
                begin()
            end
            function onStepHit()
                if curStep == 18 then
                    one()
                elseif curStep >= 20 and curStep <= 21 then
                    two()
                end
            end
            """
        );
        // Step 18 becomes beat 18 / 4 = 4 without its remainder, while the range from 20 to 21
        // stays in steps, one event for each. The counter an event does not use is -1.
        Assert.Equal(
            ["one -1 4", "begin 0 -1", "two 20 -1", "two 21 -1", "begin 0 -1"],
            LuaEventScriptConverter
                .ConvertBlocks(script, isBeat: true)
                .Concat(LuaEventScriptConverter.ConvertStepBlocks(script))
                .Select(one => $"{one.eventName} {one.curStep} {one.curBeat}")
        );
    }
}
