using System.Text;

namespace Lumo.Levels;

// Levels that were left half-way: a file for each, of two lines.
public sealed partial class LevelManager
{
    /// <summary>To be raised when levels that were saved before can no longer go on.</summary>
    public const int CURRENT_DATA_VERSION = 4;

    // Goes on beside the game, and gives what went wrong. Whoever looks for a level's file, or writes one, waits for its end.
    private Task<string?> writing = Task.FromResult<string?>(null);

    // Writes what the disk has not taken yet.
    private Action? unsaved;

    public string GetLevelStatePath(NamespaceID stageID)
    {
        var saves = Main.SaveManager;
        return Path.Combine(saves.GetUserModSaveDataDirectory(saves.GetCurrentUserIndex(), stageID.SpaceName), "level", $"{stageID.Path}.lvl");
    }

    public bool HasLevelState(NamespaceID stageID)
    {
        writing.Wait();
        return File.Exists(GetLevelStatePath(stageID));
    }

    /// <summary>What cannot be deleted stays, and holds nobody up.</summary>
    public void RemoveLevelState(NamespaceID stageID)
    {
        unsaved = null;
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

    /// <summary>Throws when it is not on the disk afterwards.</summary>
    public void SaveLevel()
    {
        if (!controller.Exists())
            return;
        unsaved = TakeLevel(controller);
        WriteUnsaved();
    }

    /// <summary>
    /// For whoever leaves now: saves a battle as it stands, and between two rounds the end of the last one, if it is not saved yet. Gives what
    /// went wrong; null when all is on the disk.
    /// </summary>
    public string? TrySaveLevel() => Try(controller?.Phase == LevelPhase.Battle ? SaveLevel : WriteUnsaved);

    /// <summary>Saves a battle that goes on meanwhile. Gives what went wrong.</summary>
    public Task<string?> SaveLevelAside()
    {
        if (!controller.Exists())
            return Task.FromResult<string?>(null);
        writing.Wait();
        var write = TakeLevel(controller);
        UpdateCurrentEndlessFlags(controller.GetStartStageID(), controller.GetCurrentFlag());
        return writing = Task.Run(() => Try(write));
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

    // Nothing is half-way when the game ends.
    protected override void OnDestroy() => writing.Wait();

    private void WriteUnsaved()
    {
        if (unsaved is null || !controller.Exists())
            return;
        writing.Wait();
        unsaved();
        unsaved = null;
        UpdateCurrentEndlessFlags(controller.GetStartStageID(), controller.GetCurrentFlag());
    }

    // Takes the state at once. Writing it takes ten times as long, and any thread can do that.
    private Action TakeLevel(LevelController controller)
    {
        var files = Main.FileManager;
        var path = GetLevelStatePath(controller.GetStartStageID());
        var (header, content) = (controller.SaveGameHeader(), controller.SaveGame());
        return () =>
        {
            FileHelper.ValidateDirectory(path, files.Disk);
            // Only a whole file takes the place of the one before.
            using var file = files.OpenFileWrite(path);
            using (var writer = new StreamWriter(file, new UTF8Encoding(false), leaveOpen: true) { NewLine = "\n" })
            {
                SerializeHelper.WriteBson(writer, header);
                writer.WriteLine();
                SerializeHelper.WriteBson(writer, content);
                writer.WriteLine();
            }
            file.Commit();
        };
    }

    private static string? Try(Action save)
    {
        try
        {
            save();
            return null;
        }
        catch (Exception exception)
        {
            Log.LogException(exception);
            return exception.Message;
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
