using System.IO.Compression;

namespace Lumo.Debugs;

public sealed partial class LumoLogger
{
    /// <summary>Packs this run's log and the last one, for the player to send. False when there is nothing to pack.</summary>
    public bool ExportLogFilePack(string destPath)
    {
        if (!Directory.Exists(dataFolder))
            return false;
        CloneCurrentLog();
        try
        {
            FileHelper.ValidateDirectory(destPath);
            using var archive = new ZipArchive(File.Create(destPath), ZipArchiveMode.Create);
            foreach (var path in new[] { GetLogClonePath(), GetPrevLogPath() }.Where(File.Exists))
                archive.CreateEntryFromFile(path, Path.GetRelativePath(dataFolder, path).Replace('\\', '/'));
        }
        finally
        {
            DeleteLogClone();
        }
        return true;
    }

    private void CloneCurrentLog()
    {
        lock (logExportlock)
        {
            CloseLogWriter();
            DeleteLogClone();
            if (File.Exists(GetLogPath()))
                File.Copy(GetLogPath(), GetLogClonePath());
        }
    }

    private void DeleteLogClone() => File.Delete(GetLogClonePath());
}
