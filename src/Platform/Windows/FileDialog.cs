using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lumo.Platform.Windows;

/// <summary>Kinds of files to choose from: a name for the player, and endings like "png;jpg".</summary>
public readonly record struct FileKind(string Name, string Endings);

/// <summary>The system's own dialogs for choosing a file. A system without any throws.</summary>
public static unsafe class FileDialog
{
    /// <summary>The path of a file to read; null when the player chose none.</summary>
    public static Task<string?> OpenAsync(string? folder, params IReadOnlyList<FileKind> kinds) => Show(false, folder, kinds);

    /// <summary>The path of a file to write, which may exist; null when the player chose none.</summary>
    public static Task<string?> SaveAsync(string? suggestion, params IReadOnlyList<FileKind> kinds) => Show(true, suggestion, kinds);

    private static Task<string?> Show(bool isSaving, string? place, IReadOnlyList<FileKind> kinds)
    {
        var question = new Question(kinds);
        var handle = GCHandle.ToIntPtr(GCHandle.Alloc(question));
        // It stays before the window that asks.
        var window = SDL_GetKeyboardFocus();
        if (isSaving)
            SDL_ShowSaveFileDialog(&Answer, handle, window, question.Filters, kinds.Count, place);
        else
            SDL_ShowOpenFileDialog(&Answer, handle, window, question.Filters, kinds.Count, place, false);
        return question.Answer.Task;
    }

    // May come on any thread; whoever awaits goes on where he was.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Answer(nint user, byte** files, int filter)
    {
        var handle = GCHandle.FromIntPtr(user);
        var question = (Question)handle.Target!;
        handle.Free();
        if (files is null)
            question.Answer.TrySetException(new DisplayException($"No file can be chosen: {SDL_GetError()}"));
        else
            question.Answer.TrySetResult(files[0] is null ? null : Marshal.PtrToStringUTF8((nint)files[0]));
        question.Free();
    }

    /// <summary>Keeps the kinds in place for as long as the dialog is open.</summary>
    private sealed class Question
    {
        private readonly int count;

        public Question(IReadOnlyList<FileKind> kinds)
        {
            count = kinds.Count;
            Filters = (SDL_DialogFileFilter*)NativeMemory.AllocZeroed((nuint)Math.Max(1, count), (nuint)sizeof(SDL_DialogFileFilter));
            for (var i = 0; i < count; i++)
            {
                var (name, endings) = (Marshal.StringToCoTaskMemUTF8(kinds[i].Name), Marshal.StringToCoTaskMemUTF8(kinds[i].Endings));
                Filters[i] = new() { name = (byte*)name, pattern = (byte*)endings };
            }
        }

        public SDL_DialogFileFilter* Filters { get; }
        public TaskCompletionSource<string?> Answer { get; } = new(TaskCreationOptions.RunContinuationsAsynchronously);

        public void Free()
        {
            for (var i = 0; i < count; i++)
            {
                Marshal.FreeCoTaskMem((nint)Filters[i].name);
                Marshal.FreeCoTaskMem((nint)Filters[i].pattern);
            }
            NativeMemory.Free(Filters);
        }
    }
}
