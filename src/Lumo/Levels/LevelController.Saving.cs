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

    public SerializableLevelControllerHeader SaveGameHeader() => new() { identifiers = LevelManager.GetLevelStateIdentifierList() };

    public SerializableLevelController SaveGame()
    {
        var seri = new SerializableLevelController
        {
            rng = rng.ToSerializable(),
            level = level.ToSerializable(),
            entities = [.. entities.Select(static view => view.ToSerializable())],
            parts = [.. parts.Select(static part => part.ToSerializable())],
            twinkleTime = twinkleTime,
            energyActive = energyActive,
            blueprintsActive = blueprintsActive,
            pickaxeActive = Tools.PickaxeActive,
            starshardActive = Tools.StarshardActive,
            triggerActive = Tools.TriggerActive,
            uiPreset = GetUIPreset().ToSerializable(),
        };
        WriteToSerializable_Audio(seri);
        cries.WriteToSerializable_Cry(seri);
        WriteToSerializable_Model(seri);
        Progress.WriteToSerializable_ProgressBar(seri);
        WriteToSerializable_Grids(seri);
        return seri;
    }

    /// <summary>Whether the game is still the one that the level was saved in. If not, the player is told.</summary>
    public bool ValidateGameStateHeader(SerializableLevelControllerHeader header)
    {
        var result = LevelManager.GetLevelStateIdentifierList().Compare(header.identifiers);
        if (!result.valid)
            ShowLevelErrorLoadingDialog(GetMismatchMessage(result));
        return result.valid;
    }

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
            throw new MissingSerializeDataException(Localization._(ERROR_LOAD_LEVEL_CORRUPTED));
        rng = seri.rng is null ? CreateOwnRNG() : RandomGenerator.FromSerializable(seri.rng);
        level = LevelEngine.CreateFromSerializable(seri.level, game, game, builtinCollisionSystem);
        InitLevelEngine(level, game, areaID, stageID);
        level.InitComponentsFromSerializable(seri.level);
        level.LoadComponentsFromSerializable(seri.level);
        UpdateArtifacts();

        Progress.ReadFromSerializable_ProgressBar(seri);
        twinkleTime = seri.twinkleTime;
        EnergyActive = seri.energyActive;
        BlueprintsActive = seri.blueprintsActive;
        Tools.PickaxeActive = seri.pickaxeActive;
        Tools.StarshardActive = seri.starshardActive;
        Tools.TriggerActive = seri.triggerActive;
        if (seri.uiPreset is not null)
            GetUIPreset().LoadFromSerializable(seri.uiPreset);
        GetUIPreset().UpdateFrame(0);
        cries.ReadFromSerializable_Cry(seri);
        ReadFromSerializable_Audio(seri);
        ReadFromSerializable_Grids(seri);
        ReadFromSerializable_Parts(seri);
        ReadFromSerializable_Entities(seri);
        ReadFromSerializable_Model(seri);
    }

    private void ReadFromSerializable_Parts(SerializableLevelController seri)
    {
        foreach (var part in parts)
        {
            if (Array.Find(seri.parts ?? [], saved => saved?.id == part.ID) is { } found)
                part.LoadFromSerializable(found);
            else
                Log.LogWarning($"Could not find serialized LevelControllerPart data with id {part.ID}.");
        }
    }

    private void GoOn()
    {
        GetUIPreset().SetUIVisibleState(LevelUIPreset.VisibleState.InLevel);
        SetCameraPosition(LevelCameraPosition.Lawn);
        UpdateCamera();
        UpdateCameraByLevel(level);
        level.ResetHeldItem();
        UpdateUIAtLevelInit();
        UpdateUIAtLevelStart();
        ShowMoney();
        UpdateLighting();
        SetGameStarted(true);
        foreach (var component in level.GetComponents())
            (component as ILumoLevelComponent)?.PostLevelLoad();
        foreach (var part in parts)
            part.PostLevelLoad();
        PauseGame();
        ShowLevelLoadedDialog();
        levelLoaded = true;
        level.AreaDefinition.PostLoad(level);
    }

    private string GetMismatchMessage(LevelDataIdentifierCompareResult result)
    {
        string?[] sections =
        [
            GetSection(ERROR_LOAD_LEVEL_IDENTIFIER_VERSION_NOT_MATCH, result.versionMismatches, pair =>
                Localization._(ERROR_LOAD_LEVEL_IDENTIFIER_PAIR, pair.lhs.spaceName, pair.rhs.dataVersion, pair.lhs.dataVersion)),
            GetSection(ERROR_LOAD_LEVEL_IDENTIFIER_MISSING_IDENTIFIER, result.missingMismatches, mod =>
                Localization._(ERROR_LOAD_LEVEL_IDENTIFIER, mod.spaceName, mod.dataVersion)),
            GetSection(ERROR_LOAD_LEVEL_IDENTIFIER_ADDITIONAL_IDENTIFIER, result.additionalMismatches, mod =>
                Localization._(ERROR_LOAD_LEVEL_IDENTIFIER, GetModName(mod.spaceName), mod.dataVersion)),
        ];
        return Localization._(ERROR_LOAD_LEVEL_IDENTIFIER_NOT_MATCH, string.Join("\n\n", sections.OfType<string>()));
    }

    private string? GetSection<T>(string title, T[] items, Func<T, string> describe) =>
        items.Length == 0 ? null : Localization._(title, string.Join('\n', items.Select(describe)));

    private string GetModName(string nsp) => Main.ModManager.GetModInfo(nsp)?.DisplayName is { Length: > 0 } name ? name : nsp;
}
