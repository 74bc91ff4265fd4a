namespace Lumo.Files;

/// <summary>The system's own dialogs for files.</summary>
public interface IFilePicker
{
    /// <summary>The path of a file with one of these extensions, or nothing when none was chosen.</summary>
    Task<string?> PickFile(string[] extensions);

    /// <summary>Puts a copy of a file where the player wants it. Gives its name there, or nothing when the player would rather not.</summary>
    Task<string?> ExportFile(string path);
}
