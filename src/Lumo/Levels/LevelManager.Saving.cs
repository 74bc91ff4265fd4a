using System.Text;

namespace Lumo.Levels;

// Levels that were left half-way: a file for each, of two lines.
public sealed partial class LevelManager
{
    /// <summary>To be raised when levels that were saved before can no longer go on.</summary>
    public const int CURRENT_DATA_VERSION = 4;

    public string GetLevelStatePath(NamespaceID stageID)
    {
        var saves = Main.SaveManager;
        return Path.Combine(saves.GetUserModSaveDataDirectory(saves.GetCurrentUserIndex(), stageID.SpaceName), "level", $"{stageID.Path}.lvl");
    }

    public bool HasLevelState(NamespaceID stageID) => File.Exists(GetLevelStatePath(stageID));

    /// <summary>What cannot be deleted stays, and holds nobody up.</summary>
    public void RemoveLevelState(NamespaceID stageID)
    {
        try
        {
            if (HasLevelState(stageID))
                Main.FileManager.Disk.Delete(GetLevelStatePath(stageID));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.LogException(exception);
        }
        UpdateCurrentEndlessFlags(stageID, 0);
    }

    public LevelDataIdentifierList GetLevelStateIdentifierList() =>
        new() { identifiers = [.. Main.ModManager.GetAllModInfos().Select(static mod => new LevelDataIdentifier(mod.Namespace, mod.LevelDataVersion))] };

    public void SaveLevel()
    {
        if (!controller.Exists())
            return;
        var stageID = controller.GetStartStageID();
        var path = GetLevelStatePath(stageID);
        FileHelper.ValidateDirectory(path, Main.FileManager.Disk);
        // Only a whole file takes the place of the one before.
        using (var file = Main.FileManager.OpenFileWrite(path))
        {
            using (var writer = new StreamWriter(file, new UTF8Encoding(false), leaveOpen: true) { NewLine = "\n" })
            {
                SerializeHelper.WriteBson(writer, controller.SaveGameHeader());
                writer.WriteLine();
                SerializeHelper.WriteBson(writer, controller.SaveGame());
                writer.WriteLine();
            }
            file.Commit();
        }
        UpdateCurrentEndlessFlags(stageID, controller.GetCurrentFlag());
    }

    /// <summary>What cannot be read is told the player, who may begin anew or leave.</summary>
    public void LoadLevel(NamespaceID areaID, NamespaceID stageID)
    {
        if (!controller.Exists() || !HasLevelState(stageID))
            return;
        controller.SetActive(true);
        try
        {
            using var file = Main.FileManager.OpenFileRead(GetLevelStatePath(stageID));
            // The second line has millions of letters, and a reader that looks for its end takes four times the memory.
            var text = file.GetBuffer().AsSpan(0, (int)file.Length).TrimEnd((byte)'\n');
            var end = text.IndexOf((byte)'\n');
            if (end < 0)
                throw new FormatException("The file of a level has only one line.");
            if (!controller.ValidateGameStateHeader(Read<SerializableLevelControllerHeader>(text[..end]))
                || !controller.LoadGame(Read<SerializableLevelController>(text[(end + 1)..]), Main.Game, areaID, stageID))
                return;
            UpdateCurrentEndlessFlags(stageID, controller.GetCurrentFlag());
        }
        catch (Exception exception)
        {
            Log.LogException(exception);
            controller.ShowLevelErrorLoadingDialog(exception);
        }
    }

    private static T Read<T>(ReadOnlySpan<byte> line) => SerializeHelper.FromBson<T>(Encoding.UTF8.GetString(line));

    /// <summary>Remembers the round that the player has reached in an endless stage.</summary>
    public void UpdateCurrentEndlessFlags(NamespaceID stageID, int flags)
    {
        if (Main.Game.GetStageDefinition(stageID)?.IsEndless() == true)
            Main.SaveManager.SetCurrentEndlessFlag(stageID, flags);
    }
}
