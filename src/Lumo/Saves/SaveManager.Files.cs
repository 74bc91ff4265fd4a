namespace Lumo.Saves;

// One file for each profile and mod, with the ones before it as backups.
public sealed partial class SaveManager
{
    private const string TEMP = ".temp";
    private const int backupCount = 8;

    private readonly Lock _saveLock = new();
    private bool isSavingBroken;

    // Goes on beside the game. Whoever needs a profile's files waits for its end.
    private Task<string?> writing = Task.FromResult<string?>(null);

    /// <summary>Other things of this profile and mod are in there too.</summary>
    public string GetUserModSaveDataDirectory(int userIndex, string nsp) => Path.Combine(GetUserSaveDataDirectory(userIndex), nsp);
    public string GetUserModSaveDataTempPath(int userIndex, string nsp) => GetUserModSaveDataPath(userIndex, nsp, 0) + TEMP;

    /// <summary>The newest backup is 1, and 0 is the save itself.</summary>
    public string GetUserModSaveDataPath(int userIndex, string nsp, int backup) =>
        Path.Combine(GetUserModSaveDataDirectory(userIndex, nsp), backup < 1 ? "user.dat" : $"user.dat.bak{backup}");

    /// <summary>
    /// Writes the current profile's progress in every mod, and the list of profiles. A failure is logged and told the player, never thrown:
    /// rules call this.
    /// </summary>
    public void SaveToFile()
    {
        var problem = TrySaveToFile();
        if (problem is not null && !isSavingBroken)
            OnSavingFailed?.Invoke(problem);
        isSavingBroken = problem is not null;
    }

    /// <summary>As <see cref="SaveToFile"/>, but gives what went wrong to the caller; null when all is on the disk.</summary>
    public string? TrySaveToFile()
    {
        var time = TakePlayTime();
        var saves = getMods().Select<IModLogic, Action>(mod => () => SaveModData(GetCurrentUserIndex(), mod.Namespace, time));
        // Whoever changed the list may not have been able to write it.
        return Try([.. saves, SaveUserList]);
    }

    /// <summary>Writes the progress as it is now while the game goes on, but not the list of profiles. Gives what went wrong.</summary>
    public Task<string?> SaveAside()
    {
        writing.Wait();
        UpdatePlayTime();
        var user = GetCurrentUserIndex();
        var saves = new List<Action>();
        foreach (var mod in getMods())
        {
            if (GetModSaveData(mod.Namespace) is not { } data)
                continue;
            var text = SerializeHelper.ToBson(data.ToSerializable());
            saves.Add(() => WriteSaveData(user, mod, text));
        }
        return writing = Task.Run(() => Try(saves));
    }

    private static string? Try(IEnumerable<Action> saves)
    {
        var failures = new List<string>();
        foreach (var save in saves)
        {
            try
            {
                save();
            }
            catch (Exception exception)
            {
                Log.LogException(exception);
                failures.Add(exception.Message);
            }
        }
        return failures.Count > 0 ? string.Join('\n', failures) : null;
    }

    /// <summary>A profile that nobody has played yet has no files. This makes them.</summary>
    public void WriteFirstSaves(int userIndex)
    {
        if (!UserExists(userIndex) || Directory.Exists(GetUserSaveDataDirectory(userIndex)))
            return;
        foreach (var mod in getMods())
            WriteSaveData(userIndex, mod.Namespace, mod.CreateSaveData());
    }

    public void SaveCurrentModData(string nsp, long milliseconds)
    {
        if (userDataList is not null)
            SaveModData(GetCurrentUserIndex(), nsp, milliseconds);
    }

    public void SaveModData(int userIndex, string nsp, long milliseconds)
    {
        if (GetModSaveData(nsp) is not { } data)
            return;
        UpdatePlayTime(data, milliseconds);
        WriteSaveData(userIndex, nsp, data);
    }

    /// <summary>Throws when the data is not in place afterwards; then the save before it is.</summary>
    public void WriteSaveData(int userIndex, string nsp, ModSaveData data)
    {
        writing.Wait();
        if (GetMod(nsp) is { } mod)
            WriteSaveData(userIndex, mod, SerializeHelper.ToBson(data.ToSerializable()));
    }

    private void WriteSaveData(int userIndex, IModLogic mod, string text)
    {
        var nsp = mod.Namespace;
        lock (_saveLock)
        {
            var path = GetUserModSaveDataPath(userIndex, nsp, 0);
            var tempPath = GetUserModSaveDataTempPath(userIndex, nsp);
            FileHelper.ValidateDirectory(path, files.Disk);
            // Or an old one could pass for what is written now.
            files.Disk.Delete(tempPath);
            WriteValidated(userIndex, mod, tempPath, text);
            PutInPlace(path, () =>
            {
                CycleSaveDataBackups(userIndex, nsp);
                files.Disk.Replace(tempPath, path, GetUserModSaveDataPath(userIndex, nsp, 1));
            });
        }
    }

    /// <summary>Makes room for a new backup. One that is missing already is room enough.</summary>
    public void CycleSaveDataBackups(int userIndex, string nsp)
    {
        var free = 1;
        while (free < backupCount && File.Exists(Backup(free)))
            free++;
        for (var i = free - 1; i > 0; i--)
            FileHelper.Move(Backup(i), Backup(i + 1), true, files.Disk);

        string Backup(int number) => GetUserModSaveDataPath(userIndex, nsp, number);
    }

    private void WriteValidated(int userIndex, IModLogic mod, string tempPath, string text)
    {
        if (!files.WriteStringFile(tempPath, text))
            throw NotWritten(tempPath);
        try
        {
            var written = files.ReadStringFile(tempPath);
            mod.LoadSaveData(written);
            if (written != text)
                throw new InvalidDataException("The file differs from what was written.");
        }
        catch (Exception exception)
        {
            files.Disk.Delete(tempPath);
            throw new InvalidDataException($"保存用户{userIndex}的Mod{mod.Namespace}的存档文件时发生错误，存档文件验证失败：{exception.Message}", exception);
        }
    }

    // Throws when there are files and none can be read. Without any the profile is new. One that is in use is not unreadable, and throws as well:
    // to go on from an older one would soon push it out.
    private ModSaveData LoadModData(int userIndex, IModLogic mod)
    {
        writing.Wait();
        var unreadable = new List<string>();
        for (var i = 0; i <= backupCount; i++)
        {
            var path = GetUserModSaveDataPath(userIndex, mod.Namespace, i);
            if (!File.Exists(path))
                continue;
            try
            {
                var data = mod.LoadSaveData(files.ReadStringFile(path));
                if (i > 0)
                    Log.LogWarning($"用户{userIndex}的MOD{mod.Namespace}的存档将以第{i}份备份开始游戏。");
                if (unreadable.Count > 0)
                {
                    var kept = KeepAside(unreadable);
                    OnBackupLoaded?.Invoke(GetUserName(userIndex) ?? string.Empty, kept);
                }
                return data;
            }
            catch (Exception exception) when (!Disk.IsInUse(exception))
            {
                unreadable.Add(path);
                Log.LogWarning($"用户{userIndex}的MOD{mod.Namespace}的存档的第{i}份备份读取失败：{exception}");
            }
        }
        if (unreadable.Count > 0)
            throw new InvalidDataException($"No save of user {userIndex} in {mod.Namespace} can be read. They are kept as {KeepAside(unreadable)}.");
        Log.LogWarning($"无法读取用户{userIndex}的MOD{mod.Namespace}的存档或任何备份，创建一个新存档。");
        return mod.CreateSaveData();
    }

    // Newer backups would soon push them out, and somebody may still mend them.
    private string KeepAside(List<string> paths) => string.Join('\n', paths.ConvertAll(path =>
    {
        try
        {
            return DataFolder.KeepAside(dataFolder, path, files.Disk);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.LogException(exception);
            return path;
        }
    }));

    private IModLogic? GetMod(string nsp) => getMods().FirstOrDefault(mod => mod.Namespace == nsp);
}
