namespace Lumo.Publish;

/// <summary>The game as it is handed on to players of one system.</summary>
internal sealed record Publication(string Target, string Version, string System, bool IsQuick)
{
    public string Folder { get; } = Path.Combine(Target, $"Lumo-{Version}-{System}");

    public bool IsForWindows => System.StartsWith("win", StringComparison.Ordinal);
    public bool IsForMac => System.StartsWith("osx", StringComparison.Ordinal);

    /// <summary>Where the program lies. A Mac shows a folder of this shape as one thing to open.</summary>
    public string ProgramFolder => IsForMac ? Path.Combine(Folder, "Lumo.app", "Contents", "MacOS") : Folder;

    /// <summary>Where all lies that the program looks for. Beside it a Mac expects nothing but code, or it cannot be signed.</summary>
    public string ResourceFolder => IsForMac ? Path.Combine(Folder, "Lumo.app", "Contents", "Resources") : Folder;

    public static string FindVersion()
    {
        var git = ".git";
        // Sources can be handed on without their history.
        if (!Path.Exists(git))
            return "0.0.0";
        // A second work tree only names the folder that is its own.
        if (File.Exists(git))
            git = File.ReadAllText(git)["gitdir: ".Length..].Trim();
        return new GitDescriber(git).Describe();
    }
}
