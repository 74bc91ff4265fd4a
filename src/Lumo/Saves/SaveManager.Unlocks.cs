namespace Lumo.Saves;

// What the current profile may use. Conditions are asked only when an unlock changes, and the answers are kept.
public sealed partial class SaveManager
{
    private readonly UnlockCache unlockedContraptionsCache = new();
    private readonly UnlockCache unlockedEnemiesCache = new();
    private readonly UnlockCache unlockedArtifactsCache = new();
    private readonly UnlockCache unlockedProductsCache = new();
    private readonly UnlockCache unlockedAchievementsCache = new();

    public bool IsUnlocked(NamespaceID? unlockID) => FindValid(unlockID)?.IsUnlocked(unlockID!.Path) == true;
    public bool IsGroupUnlocked(NamespaceID? unlockID) => NamespaceID.IsValid(unlockID) && content.GetUnlockGroupMeta(unlockID)?.IsUnlocked(this) == true;

    public void Unlock(NamespaceID unlockID)
    {
        if (Find(unlockID) is not { } data)
            return;
        data.Unlock(unlockID.Path);
        EvaluateUnlocks(false);
    }

    public void Relock(NamespaceID? unlockID)
    {
        if (Find(unlockID) is not { } data)
            return;
        data.Relock(unlockID!.Path);
        EvaluateUnlocks(false);
    }

    public NamespaceID[] GetAllUnlocks() =>
        [.. modSaveDatas.SelectMany(data => data.GetUnlocks().Select(path => new NamespaceID(data.Namespace, path)))];

    public bool IsContraptionUnlocked(NamespaceID contraptionID) => unlockedContraptionsCache.Contains(contraptionID);
    public bool IsEnemyUnlocked(NamespaceID enemyID) => unlockedEnemiesCache.Contains(enemyID);
    public bool IsArtifactUnlocked(NamespaceID id) => unlockedArtifactsCache.Contains(id);
    public NamespaceID[] GetUnlockedContraptions() => unlockedContraptionsCache.ToArray();
    public NamespaceID[] GetUnlockedEnemies() => unlockedEnemiesCache.ToArray();
    public NamespaceID[] GetUnlockedArtifacts() => unlockedArtifactsCache.ToArray();
    public NamespaceID[] GetUnlockedProducts() => unlockedProductsCache.ToArray();

    public bool IsAchievementEarned(NamespaceID id) =>
        content.GetAchievementMeta(id) is { } achievement && achievement.Unlock.IsNullOrMeetsConditions(this);

    // Nobody hears of achievements that a profile had before it was loaded.
    private void EvaluateUnlocks(bool initial)
    {
        EvaluateUnlockedEntities();
        // Unlike all else, an artifact without conditions is not there for the player to choose.
        unlockedArtifactsCache.Set(game.GetAllArtifactDefinitions()
            .Where(artifact => this.MeetsXMLConditions(artifact.GetUnlockConditions()))
            .Select(artifact => artifact.GetID()));
        unlockedProductsCache.Set(content.GetAllProductsID()
            .Where(id => content.GetProductMeta(id) is { } product && product.UnlockConditions.IsNullOrMeetsConditions(this)));
        EvaluateUnlockedAchievements(initial);
    }

    private void EvaluateUnlockedEntities()
    {
        var unlocked = game.GetAllEntityDefinitions().Where(entity => entity.GetEntityUnlock().IsNullOrMeetsConditions(this)).ToLookup(entity => entity.Type);
        unlockedContraptionsCache.Set(unlocked[EntityTypes.PLANT].Select(entity => entity.GetID()));
        unlockedEnemiesCache.Set(unlocked[EntityTypes.ENEMY].Select(entity => entity.GetID()));
    }

    private void EvaluateUnlockedAchievements(bool initial)
    {
        var earned = content.GetAllAchievements().Where(IsAchievementEarned).ToArray();
        var news = initial ? [] : Array.FindAll(earned, id => !unlockedAchievementsCache.Contains(id));
        unlockedAchievementsCache.Set(earned);
        if (news.Length > 0)
            OnAchievementsEarned?.Invoke(news);
    }
}
