using System.Runtime.InteropServices;

namespace Lumo.Platform.Windows;

/// <summary>
/// Hears when the player logs out of Windows or shuts it down: that ends a game with a window without closing it, and without any signal.
/// To be kept for as long as the window is open.
/// </summary>
internal sealed partial class SessionWatch
{
    private const int PROCEDURE = -4;
    private const uint QUERY_END_SESSION = 0x11;

    private readonly Listener listener;
    private readonly nint next;

    /// <param name="window">The system's handle of the window.</param>
    /// <param name="ends">Has a few seconds.</param>
    public SessionWatch(nint window, Action ends)
    {
        listener = (target, message, word, number) =>
        {
            if (message == QUERY_END_SESSION)
                ends();
            return CallWindowProc(next, target, message, word, number);
        };
        next = SetWindowLongPtr(window, PROCEDURE, Marshal.GetFunctionPointerForDelegate(listener));
    }

    private delegate nint Listener(nint window, uint message, nint word, nint number);

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLongPtr(nint window, int index, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint word, nint number);
}
