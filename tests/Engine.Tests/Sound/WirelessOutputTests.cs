/*
 * Checks how WirelessOutput tells from three kinds of system text whether the sound leaves through
 * a wireless output. The answer is true, false, or null where the text does not decide it.
 */
using Lanternfall.Engine.Sound;

namespace Lanternfall.Engine.Tests.Sound;

public sealed class WirelessOutputTests
{
    [Theory]
    [InlineData("bluez_output.AC_12_2F_4E_01_9B.1\n", true)]
    [InlineData("alsa_output.pci-0000_00_1f.3.analog-stereo\n", false)]
    [InlineData("", null)]
    public void TheSinksNameTells(string name, bool? expected) =>
        Assert.Equal(expected, WirelessOutput.ReadSink(name));

    /// <summary>
    /// The other device stands first in the list, so a reader that took the first transport it met
    /// would fail both cases.
    /// </summary>
    [Theory]
    [InlineData("bluetooth", "builtin", true)]
    [InlineData("builtin", "bluetooth", false)]
    public void OnlyTheDefaultOutputCounts(string heard, string other, bool expected) =>
        Assert.Equal(
            expected,
            WirelessOutput.ReadProfile(
                $$"""
                { "SPAudioDataType": [{ "_items": [
                  { "coreaudio_device_transport": "coreaudio_device_type_{{other}}" },
                  {
                    "coreaudio_default_audio_output_device": "spaudio_yes",
                    "coreaudio_device_transport": "coreaudio_device_type_{{heard}}"
                  }
                ] }] }
                """
            )
        );

    /// <summary>
    /// INTELAUDIO gives null, not false: a name that settles nothing must not pass for a wired
    /// output.
    /// </summary>
    [Theory]
    [InlineData("BTHENUM", true)]
    [InlineData("BTHHFENUM", true)]
    [InlineData("HDAUDIO", false)]
    [InlineData("INTELAUDIO", null)]
    [InlineData("", null)]
    public void WhatWindowsHasTheOutputFromTells(string name, bool? expected) =>
        Assert.Equal(expected, WirelessOutput.ReadEnumerator(name));
}
