namespace Lumo.Saves;

/// <summary>Keeps the player profiles: their list, and for the current one its progress in every mod.</summary>
public sealed partial class SaveManager : IGlobalSaveData
{
    public const int MAX_USER_COUNT = 8;

    private readonly string dataFolder;
    private readonly FileManager files;
    private readonly IUnlockContent content;
    private readonly Func<IEnumerable<IModLogic>> getMods;
    private readonly IGlobalGame game;
    private readonly IGlobalLocalization texts;
    private readonly TimeProvider clock;

    // Always of the profile that the list calls the current one; empty while none is loaded, and then nothing is saved.
    private IReadOnlyList<ModSaveData> modSaveDatas = [];
    private UserDataList? userDataList;

    /// <param name="dataFolder">Where everything of the player is.</param>
    /// <param name="files">How it is read and written.</param>
    /// <param name="content">What can be unlocked.</param>
    /// <param name="getMods">The mods that keep progress, in order.</param>
    /// <param name="game">What the mods have made, and who hears of a new player.</param>
    /// <param name="texts">For names that the game has to invent.</param>
    /// <param name="clock">Counts the time played.</param>
    public SaveManager(
        string dataFolder, FileManager files, IUnlockContent content, Func<IEnumerable<IModLogic>> getMods, IGlobalGame game, IGlobalLocalization texts,
        TimeProvider? clock = null)
    {
        this.dataFolder = dataFolder;
        this.files = files;
        this.content = content;
        this.getMods = getMods;
        this.game = game;
        this.texts = texts;
        this.clock = clock ?? TimeProvider.System;
        lastPlayTime = this.clock.GetTimestamp();
    }

    /// <summary>Another profile is played now: its slot and its name.</summary>
    public event Action<int, string>? OnUserLoad;
    public event Action<int, string>? OnUserNameChanged;

    /// <summary>The player's progress is not on disk. Raised once until saving works again, with what went wrong.</summary>
    public event Action<string>? OnSavingFailed;

    /// <summary>
    /// Something of a profile was damaged, and what was saved before it is played: the profile's name, and where the damaged files are kept.
    /// </summary>
    public event Action<string, string>? OnBackupLoaded;

    /// <summary>Newly earned, in the order of the documents.</summary>
    public event Action<NamespaceID[]>? OnAchievementsEarned;

    /// <summary>To be called once, before anything is saved or read.</summary>
    public static void RegisterClasses()
    {
        SerializeHelper.RegisterClass<SerializableUserDataList>();
        SerializeHelper.RegisterClass<SerializableSaveDataMeta>();
        SerializeHelper.RegisterClass<SerializableUserDataPackMetadata>();
    }

    /// <summary>
    /// Loads a profile and makes it the current one. When anything of it fails, the one before stays, with all its progress.
    /// </summary>
    public void LoadUserData(int userIndex)
    {
        var mods = getMods().ToArray();
        var loaded = Array.ConvertAll(mods, mod => LoadModData(userIndex, mod));
        var previous = (modSaveDatas, Index: GetCurrentUserIndex());
        try
        {
            Use(loaded, userIndex);
            foreach (var mod in mods)
                mod.PostAllSaveDataLoaded();
            var name = GetUserName(userIndex) ?? string.Empty;
            OnUserLoad?.Invoke(userIndex, name);
            game.RunCallback(LogicCallbacks.POST_USER_LOAD, new(userIndex, name));
        }
        catch
        {
            Use(previous.modSaveDatas, previous.Index);
            throw;
        }
    }

    private void Use(IReadOnlyList<ModSaveData> data, int userIndex)
    {
        modSaveDatas = data;
        userDataList?.CurrentUserIndex = userIndex;
        EvaluateUnlocks(true);
    }
}
