namespace Lumo.Debugs;

// What was written in the console, the newest first.
public sealed partial class DebugManager
{
    public string commandHistoryFileName = "commands.txt";

    public string GetCommandHistoryPath() => Path.Combine(Main.DataFolder, commandHistoryFileName);

    public void SaveCommandHistory(IEnumerable<string> history)
    {
        var path = GetCommandHistoryPath();
        FileHelper.ValidateDirectory(path);
        SerializeHelper.Write(path, string.Join('\n', history), Main.FileManager.Disk);
    }

    public void LoadCommandHistory(List<string> history)
    {
        var path = GetCommandHistoryPath();
        if (File.Exists(path))
            history.AddRange(File.ReadLines(path));
    }
}
