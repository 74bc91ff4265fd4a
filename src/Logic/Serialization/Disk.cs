#pragma warning disable RS0030 // No battle gets here: the application saves through this.

namespace Lumo.Logic.Serialization;

/// <summary>
/// All that saving does to files, one step each, so that a test can end the game between any two of them. Virus scanners and backups hold
/// what was just written, but let go of it soon: until then a step is tried again.
/// </summary>
public class Disk
{
    private const int TRIES = 10;

    // Three seconds: nobody can play without what is there. By then a game that was started a moment before has its window, and hides no message.
    private const int TRIES_TO_PLAY = 150;

    // The systems' numbers for a file that somebody else has open: 32, 33 and 1224 on Windows, 11 on Linux, 35 on macOS.
    private static readonly int[] inUse = [11, 32, 33, 35, 1224];

    // Whoever wants to change it may also hear that access is denied, a folder is not empty, or a file cannot be replaced.
    private static readonly int[] inTheWay = [.. inUse, 5, 145, 1175, 1176, 1177];

    public static Disk Real { get; } = new();

    /// <summary>Whether a file could not be opened only because somebody else has it open. Nothing is wrong with it then.</summary>
    public static bool IsInUse(Exception exception) => inUse.Contains(exception.HResult & 0xFFFF);

    /// <summary>Opens a file to be read. Until it is closed, nobody can keep the game from reading it again.</summary>
    public FileStream Open(string path) => Open(path, FileMode.Open, FileAccess.Read, FileShare.Read, TRIES_TO_PLAY);

    /// <summary>Opens a file that nobody else can open until it is closed, and makes it if it is not there.</summary>
    public FileStream Take(string path) => Open(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, TRIES_TO_PLAY);

    public virtual FileStream Create(string path) => Open(path, FileMode.Create, FileAccess.Write, FileShare.None, TRIES);

    /// <summary>Has the content reach the disk itself, so that a rename never gets there before it.</summary>
    public virtual void Flush(FileStream file) => file.Flush(true);

    public virtual void Move(string source, string destination, bool overwrite) => Insist(() => File.Move(source, destination, overwrite));

    /// <summary>Puts a file in its place. Whatever was there becomes the backup.</summary>
    public virtual void Replace(string source, string destination, string backup) => Insist(() =>
    {
        // Windows can make the backup and then fail, with nothing in its place.
        if (File.Exists(destination))
            File.Replace(source, destination, backup);
        else
            File.Move(source, destination);
    });

    public virtual void Copy(string source, string destination) => File.Copy(source, destination, true);
    public virtual void Delete(string path) => Insist(() => File.Delete(path));
    public virtual void CreateFolder(string path) => Directory.CreateDirectory(path);
    public virtual void DeleteFolder(string path) => Insist(() => Directory.Delete(path, true));

    /// <summary>Between two tries.</summary>
    protected virtual void Wait() => Thread.Sleep(20);

    private FileStream Open(string path, FileMode mode, FileAccess access, FileShare share, int tries)
    {
        FileStream? file = null;
        Insist(() => file = new(path, mode, access, share), inUse, tries);
        return file!;
    }

    private void Insist(Action step) => Insist(step, inTheWay, TRIES);

    private void Insist(Action step, int[] obstacles, int tries)
    {
        while (true)
        {
            try
            {
                step();
                return;
            }
            catch (Exception exception) when (--tries > 0 && obstacles.Contains(exception.HResult & 0xFFFF))
            {
                Wait();
            }
        }
    }
}
