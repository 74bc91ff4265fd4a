namespace Lumo.Files;

/// <summary>
/// Keeps other games away from a player's folder: each would write over the other's progress. The system lets go of it when the game
/// ends, however that happens.
/// </summary>
public sealed class DataFolderHold : IDisposable
{
    private const string FILE_NAME = "lumo.lock";

    private readonly FileStream file;

    private DataFolderHold(FileStream file) => this.file = file;

    /// <summary>Null when another game has the folder. Throws, with words for the player, when nothing can be kept there.</summary>
    public static DataFolderHold? TryTake(string folder, Disk? disk = null)
    {
        try
        {
            Directory.CreateDirectory(folder);
            AllowWriting(folder);
            return new((disk ?? Disk.Real).Take(Path.Combine(folder, FILE_NAME)));
        }
        catch (IOException exception) when (Disk.IsInUse(exception))
        {
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"游戏无法使用保存进度的文件夹。\nThe game cannot use the folder that keeps its progress.\n{exception.Message}", exception);
        }
    }

    public void Dispose() => file.Dispose();

    // Whoever copies his progress from a disc gets files that nobody may write. Links lead to what is not the game's, or round and round.
    private static void AllowWriting(string folder)
    {
        var options = new EnumerationOptions { RecurseSubdirectories = true };
        options.AttributesToSkip |= FileAttributes.ReparsePoint;
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*", options))
        {
            try
            {
                if (file.IsReadOnly)
                    file.IsReadOnly = false;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                // It is gone meanwhile, or somebody else's. Most can be replaced all the same.
            }
        }
    }
}
