using System.Runtime.InteropServices;
using System.Runtime.Versioning;
using Raylib_cs;
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>
/// Keeps the input methods of Windows, with which Chinese, Japanese and Korean are written, away from keys that control the game: the window
/// library never reports a key that they have handled, and Shift switches some of them.
/// </summary>
[SupportedOSPlatform("windows")]
internal sealed partial class InputMethod
{
    private const uint RestoreDefault = 0x10;

    private bool isOn = true;

    /// <summary>Call each frame, on the window's thread.</summary>
    public unsafe void Sync()
    {
        if (TextInput.Focused != null == isOn)
            return;
        isOn = !isOn;
        ImmAssociateContextEx((nint)Raylib.GetWindowHandle(), 0, isOn ? RestoreDefault : 0);
    }

    [LibraryImport("imm32.dll")]
    private static partial int ImmAssociateContextEx(nint window, nint context, uint options);
}
