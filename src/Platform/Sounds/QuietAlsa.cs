using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Lumo.Platform.Sounds;

/// <summary>Keeps Linux's sound library from filling the terminal when there is no sound card; the game's log says it in one line.</summary>
internal static unsafe class QuietAlsa
{
    public static void Install()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var set))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)set)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* format)
    {
    }
}
