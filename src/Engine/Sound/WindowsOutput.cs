/*
 * Reaches the Windows sound devices through COM: FindEnumerator goes from the default output to
 * its properties, reads one of them and gives it back as text, which WirelessOutput.Find judges by
 * its name. The interfaces, the key and PropertyValue below only mirror what Windows expects, so
 * their order and sizes are fixed.
 */
using System.Runtime.InteropServices;
using System.Runtime.Versioning;

namespace Lanternfall.Engine.Sound;

/// <summary>Asks Windows what its default output is.</summary>
[SupportedOSPlatform("windows")]
internal static class WindowsOutput
{
    private const int Render = 0;
    private const int Console = 0;
    private const int ReadOnly = 0;
    /// <summary>
    /// Under this Kind, Content points to UTF-16 text; under any other it may be no pointer at all
    /// and must not be followed.
    /// </summary>
    private const ushort Text = 31;

    private static readonly PropertyKey EnumeratorName = new(
        new Guid("a45c254e-df1c-4efd-8020-67d146a850e0"),
        24
    );

    /// <summary>What has brought the output to the system, such as "HDAUDIO" or "BTHENUM"; empty when it isn't told.</summary>
    public static string FindEnumerator()
    {
        var outputs = (IMMDeviceEnumerator)new MMDeviceEnumerator();
        // A failing COM call throws here and leaves the method; only a property without text ends
        // as "".
        var output = outputs.GetDefaultAudioEndpoint(Render, Console);
        var properties = output.OpenPropertyStore(ReadOnly);
        properties.GetValue(in EnumeratorName, out var value);
        try
        {
            return value.Kind == Text ? Marshal.PtrToStringUni(value.Content) ?? "" : "";
        }
        finally
        {
            // Frees what Windows allocated for the value, so it has to come after the text is
            // copied into a string.
            _ = PropVariantClear(ref value);
        }
    }

    [DllImport("ole32")]
    private static extern int PropVariantClear(ref PropertyValue value);

    private readonly record struct PropertyKey(Guid Group, uint Number);

    /// <summary>
    /// Windows writes the whole of it: 8 bytes up to Content, then two pointers, 24 bytes in a
    /// 64-bit process. Without the unread fields Content would be misplaced and the write would run
    /// past the end.
    /// </summary>
    private struct PropertyValue
    {
        public ushort Kind;
        private readonly ushort reserved1;
        private readonly ushort reserved2;
        private readonly ushort reserved3;
        public nint Content;
        private readonly nint moreContent;
    }

    [ComImport, Guid("bcde0395-e52f-467c-8e3d-c4579291692e")]
    private class MMDeviceEnumerator;

    // Windows finds each method by its place, so what isn't called stands here too, down to the last one that is.
    [ComImport, Guid("a95664d2-9614-4f35-a746-de8db63617e6")]
    [InterfaceType(ComInterfaceType.InterfaceIsIUnknown)]
    private interface IMMDeviceEnumerator
    {
        void EnumAudioEndpoints(int direction, int states, out nint devices);
        IMMDevice GetDefaultAudioEndpoint(int direction, int role);
    }

    [ComImport, Guid("d666063f-1587-4e43-81f1-b948e807363f")]
    [InterfaceType(ComInterfaceType.InterfaceIsIUnknown)]
    private interface IMMDevice
    {
        void Activate(in Guid type, int context, nint parameters, out nint activated);
        IPropertyStore OpenPropertyStore(int access);
    }

    [ComImport, Guid("886d8eeb-8cf2-4446-8d02-cdba1dbdcf99")]
    [InterfaceType(ComInterfaceType.InterfaceIsIUnknown)]
    private interface IPropertyStore
    {
        void GetCount(out uint count);
        void GetAt(uint place, out PropertyKey key);
        void GetValue(in PropertyKey key, out PropertyValue value);
    }
}
