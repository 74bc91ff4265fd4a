namespace Lumo.Files;

/// <summary>The system's own dialogs for files.</summary>
public interface IFilePicker
{
    /// <summary>The path of a file with one of these extensions, or nothing when none was chosen.</summary>
    Task<string?> PickFile(string[] extensions);

    /// <summary>Puts a copy of a file where the player wants it, and tells whether that happened.</summary>
    Task<bool> ExportFile(string path);
}
