namespace Lumo.Platform;

/// <summary>What a published game brings along besides its code.</summary>
public static class ProgramFiles
{
    public static string Folder { get; } = Find(AppContext.BaseDirectory);

    /// <summary>It lies beside the program. Only an app for the Mac has a folder of its own for it, without which it could not be signed.</summary>
    public static string Find(string program)
    {
        // Beside any other program a folder of that name is the player's own.
        var isApp = Path.GetFileName(Path.TrimEndingDirectorySeparator(program)) == "MacOS";
        var resources = Path.GetFullPath(Path.Combine(program, "..", "Resources"));
        return isApp && Directory.Exists(resources) ? resources : program;
    }
}
