using System.Runtime.InteropServices;
using SDL;

namespace Lumo.Platform.Languages;

/// <summary>The language that the player's computer speaks.</summary>
public static unsafe class SystemLanguage
{
    /// <summary>The preferred one, such as "en-GB" or "ja"; an empty text when the system does not say.</summary>
    public static string Find()
    {
        int count;
        var languages = SDL3.SDL_GetPreferredLocales(&count);
        if (languages is null)
            return string.Empty;
        try
        {
            if (count == 0)
                return string.Empty;
            var language = Marshal.PtrToStringUTF8((nint)languages[0]->language) ?? string.Empty;
            return Marshal.PtrToStringUTF8((nint)languages[0]->country) is { Length: > 0 } country ? $"{language}-{country}" : language;
        }
        finally
        {
            SDL3.SDL_free(languages);
        }
    }
}
