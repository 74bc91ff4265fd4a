#pragma warning disable RS0030 // No battle gets here: the application saves through this.

namespace Lumo.Logic.Serialization;

/// <summary>All that saving does to files, one step each, so that a test can end the game between any two of them.</summary>
public class Disk
{
    public static Disk Real { get; } = new();

    public virtual FileStream Create(string path) => new(path, FileMode.Create, FileAccess.Write, FileShare.None);

    /// <summary>Has the content reach the disk itself, so that a rename never gets there before it.</summary>
    public virtual void Flush(FileStream file) => file.Flush(true);

    public virtual void Move(string source, string destination, bool overwrite) => File.Move(source, destination, overwrite);

    /// <summary>Puts a file in the place of another, which becomes the backup. There is never none in that place.</summary>
    public virtual void Replace(string source, string destination, string backup) => File.Replace(source, destination, backup);

    public virtual void Copy(string source, string destination) => File.Copy(source, destination, true);
    public virtual void Delete(string path) => File.Delete(path);
    public virtual void CreateFolder(string path) => Directory.CreateDirectory(path);
    public virtual void DeleteFolder(string path) => Directory.Delete(path, true);
}
