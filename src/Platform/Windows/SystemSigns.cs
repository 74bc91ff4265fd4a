using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Lumo.Platform.Windows;

/// <summary>
/// The signs that Linux can write. Input methods hand over Chinese in those of the player's language. Where that is not set, or not installed,
/// there is none, and SDL crashes at the first word.
/// </summary>
internal static partial class SystemSigns
{
    private const int CHARACTERS = 0;

    /// <summary>Sees to it that there is Chinese among them. To be called before SDL looks for input methods.</summary>
    public static void Complete()
    {
        if (OperatingSystem.IsLinux() && Marshal.PtrToStringUTF8(SetLocale(CHARACTERS, "")) is null or "C" or "POSIX")
            SDL_setenv_unsafe("LC_ALL"u8, "C.UTF-8"u8, 1);
    }

    [LibraryImport("libc", EntryPoint = "setlocale", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint SetLocale(int category, string locale);
}
