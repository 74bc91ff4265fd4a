namespace Lumo.Debugs;

// What was written in the console, the newest first.
public sealed partial class DebugManager
{
    private const string HISTORY_NOT_KEPT = "<color=red>输入过的命令没有保存下来。请看看磁盘是不是满了。</color>";

    public string commandHistoryFileName = "commands.txt";

    private bool isHistoryBroken;

    public string GetCommandHistoryPath() => Path.Combine(Main.DataFolder, commandHistoryFileName);

    public void SaveCommandHistory(IEnumerable<string> history)
    {
        var path = GetCommandHistoryPath();
        FileHelper.ValidateDirectory(path);
        var isKept = SerializeHelper.Write(path, string.Join('\n', history), Main.FileManager.Disk);
        // Once is enough, until it works again.
        if (!isKept && !isHistoryBroken)
            PrintLine(Translate(HISTORY_NOT_KEPT));
        isHistoryBroken = !isKept;
    }

    public void LoadCommandHistory(List<string> history)
    {
        var path = GetCommandHistoryPath();
        if (File.Exists(path))
            history.AddRange(File.ReadLines(path));
    }
}
