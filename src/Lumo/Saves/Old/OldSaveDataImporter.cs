using System.Text;

namespace Lumo.Saves.Old;

/// <summary>Looks for what the game before this one has left. It ran on Windows only.</summary>
public static class OldSaveDataImporter
{
    private static readonly string oldFolder = Path.Combine("Bravik Studio", "Fernwick", "saves");

    public static OldGlobalSave? Import(string dataFolder) => OperatingSystem.IsWindows() ? ImportFrom(GetOldSaveFolder(dataFolder)) : null;

    public static OldGlobalSave? ImportFrom(string saveFolder)
    {
        if (!Directory.Exists(saveFolder) || ImportOldUserList(Path.Combine(saveFolder, "users.dat")) is not { } users)
            return null;
        return new OldGlobalSave(users, [.. users.usernames.Select((name, slot) =>
            string.IsNullOrEmpty(name) ? null : new OldSaveDataLoader(Path.Combine(saveFolder, $"user{slot}")).Load())]);
    }

    public static OldUserList? ImportOldUserList(string path)
    {
        if (!File.Exists(path))
            return null;
        try
        {
            var users = new OldUserList();
            using var reader = new BinaryReader(File.OpenRead(path));
            reader.ReadByte();
            while (reader.BaseStream.Position < reader.BaseStream.Length)
            {
                var slot = reader.ReadByte();
                users.usernames[slot] = Encoding.UTF8.GetString(reader.ReadBytes(reader.ReadByte()));
            }

            return users;
        }
        catch (Exception exception)
        {
            Log.LogError($"An error occured while importing users.dat from the old version: {exception}");
            return null;
        }
    }

    /// <summary>Beside this game's own folder, or where Windows has programs write that may do little else.</summary>
    public static string GetOldSaveFolder(string dataFolder)
    {
        var programs = Path.GetDirectoryName(Path.GetFullPath(dataFolder))!;
        var beside = Path.Combine(programs, oldFolder);
        return Directory.Exists(beside) ? beside : Path.Combine(programs, "..", "LocalLow", oldFolder);
    }
}
