namespace Lumo.Levels;

// A level that is left half-way goes on exactly where it was.
public sealed partial class LevelController
{
    public const string ERROR_LOAD_LEVEL_CORRUPTED = "读取关卡失败，文件可能已损坏。";
    public const string ERROR_LOAD_LEVEL_EXCEPTION = "加载关卡失败，出现错误：{0}";
    public const string ERROR_LOAD_LEVEL_IDENTIFIER_NOT_MATCH = "加载关卡失败，存档状态和当前游戏状态不匹配：\n{0}";
    public const string ERROR_LOAD_LEVEL_IDENTIFIER = "{0}（版本{1}）";
    public const string ERROR_LOAD_LEVEL_IDENTIFIER_PAIR = "{0}（版本{1}，当前状态为{2}）";
    public const string ERROR_LOAD_LEVEL_IDENTIFIER_VERSION_NOT_MATCH = "版本号不匹配：\n{0}";
    public const string ERROR_LOAD_LEVEL_IDENTIFIER_MISSING_IDENTIFIER = "丢失的模组：\n{0}";
    public const string ERROR_LOAD_LEVEL_IDENTIFIER_ADDITIONAL_IDENTIFIER = "多出的模组：\n{0}";

    // The screen has room for some ten of a kind, and each one more takes its time.
    private const int MOST_OF_A_KIND = 1000;

    /// <summary>For parts that have fields in the level's own record, to fill them and to read them.</summary>
    public event Action<SerializableLevelController>? OnSave;
    public event Action<SerializableLevelController>? OnLoad;

    public SerializableLevelControllerHeader SaveGameHeader() => new() { identifiers = Main.LevelManager.GetLevelStateIdentifierList() };

    public SerializableLevelController SaveGame()
    {
        var seri = new SerializableLevelController
        {
            rng = RNG.ToSerializable(),
            level = level.ToSerializable(),
            parts = [.. parts.Select(static part => part.ToSerializable()).OfType<SerializableLevelControllerPart>()],
        };
        OnSave?.Invoke(seri);
        return seri;
    }

    /// <summary>Whether the game is still the one that the level was saved in. If not, the player is told.</summary>
    public bool ValidateGameStateHeader(SerializableLevelControllerHeader header)
    {
        var result = Main.LevelManager.GetLevelStateIdentifierList().Compare(header.identifiers);
        if (!result.valid)
            Dialogs.ShowLevelErrorLoadingDialog(GetMismatchMessage(result));
        return result.valid;
    }

    public void ShowLevelErrorLoadingDialog(Exception exception) =>
        Dialogs.ShowLevelErrorLoadingDialog(Main.LanguageManager._(ERROR_LOAD_LEVEL_EXCEPTION, exception.Message), Disk.IsInUse(exception));

    /// <summary>False when it cannot go on. The player is told then.</summary>
    public bool LoadGame(SerializableLevelController seri, GlobalGame game, NamespaceID areaID, NamespaceID stageID)
    {
        try
        {
            ReadFromSerializable(seri, game, areaID, stageID);
        }
        catch (Exception exception)
        {
            ShowLevelErrorLoadingDialog(exception);
            Log.LogException(exception);
            return false;
        }
        GoOn();
        return true;
    }

    private void ReadFromSerializable(SerializableLevelController seri, GlobalGame game, NamespaceID areaID, NamespaceID stageID)
    {
        if (seri.level is null)
            throw new MissingSerializeDataException(Main.LanguageManager._(ERROR_LOAD_LEVEL_CORRUPTED));
        RNG = seri.rng is null ? CreateOwnRNG() : RandomGenerator.FromSerializable(seri.rng);
        var restored = LevelEngine.CreateFromSerializable(seri.level, game, game, builtinCollisionSystem);
        int[] shown = [restored.GetSeedSlotCount(), restored.GetConveyorSlotCount(), restored.GetStarshardSlotCount(), restored.GetTotalFlags()];
        if (shown.Max() > MOST_OF_A_KIND)
            throw new InvalidDataException(Main.LanguageManager._(ERROR_LOAD_LEVEL_CORRUPTED));
        level = restored;
        InitLevelEngine(level, game, areaID, stageID);
        level.InitComponentsFromSerializable(seri.level);
        level.LoadComponentsFromSerializable(seri.level);
        OnLoad?.Invoke(seri);
        ReadFromSerializable_Parts(seri);
    }

    private void ReadFromSerializable_Parts(SerializableLevelController seri)
    {
        foreach (var part in parts.Where(static part => part.ID is not null))
        {
            if (Array.Find(seri.parts ?? [], saved => saved?.id == part.ID) is { } found)
                part.LoadFromSerializable(found);
            else
                Log.LogWarning($"Could not find serialized LevelControllerPart data with id {part.ID}.");
        }
    }

    private void GoOn()
    {
        level.ResetHeldItem();
        UpdateUIAtLevelInit();
        inputAndUIDisabled = GetUIPreset().IsUIDisabled();
        SetGameStarted(true);
        foreach (var component in level.GetComponents())
            (component as ILumoLevelComponent)?.PostLevelLoad();
        foreach (var part in parts)
            part.PostLevelLoad();
        PauseGame();
        Dialogs.ShowLevelLoadedDialog();
        level.AreaDefinition.PostLoad(level);
    }

    private string GetMismatchMessage(LevelDataIdentifierCompareResult result)
    {
        string?[] sections =
        [
            GetSection(ERROR_LOAD_LEVEL_IDENTIFIER_VERSION_NOT_MATCH, result.versionMismatches, pair =>
                Main.LanguageManager._(ERROR_LOAD_LEVEL_IDENTIFIER_PAIR, pair.lhs.spaceName, pair.rhs.dataVersion, pair.lhs.dataVersion)),
            GetSection(ERROR_LOAD_LEVEL_IDENTIFIER_MISSING_IDENTIFIER, result.missingMismatches, mod =>
                Main.LanguageManager._(ERROR_LOAD_LEVEL_IDENTIFIER, mod.spaceName, mod.dataVersion)),
            GetSection(ERROR_LOAD_LEVEL_IDENTIFIER_ADDITIONAL_IDENTIFIER, result.additionalMismatches, mod =>
                Main.LanguageManager._(ERROR_LOAD_LEVEL_IDENTIFIER, GetModName(mod.spaceName), mod.dataVersion)),
        ];
        return Main.LanguageManager._(ERROR_LOAD_LEVEL_IDENTIFIER_NOT_MATCH, string.Join("\n\n", sections.OfType<string>()));
    }

    private string? GetSection<T>(string title, T[] items, Func<T, string> describe) =>
        items.Length == 0 ? null : Main.LanguageManager._(title, string.Join('\n', items.Select(describe)));

    private string GetModName(string nsp) => Main.ModManager.GetModInfo(nsp)?.DisplayName is { Length: > 0 } name ? name : nsp;
}
