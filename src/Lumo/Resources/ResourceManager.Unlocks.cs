namespace Lumo.Resources;

// Every unlock that the content's conditions name, so that the console can offer them.
public sealed partial class ResourceManager
{
    private readonly OrderedDictionary<NamespaceID, bool> unlockConditionList = [];

    public NamespaceID[] GetAllUnlockConditions() => [.. unlockConditionList.Keys];

    public UnlockGroupMeta? GetUnlockGroupMeta(NamespaceID? id) => Find(id, mod => mod.UnlockMetaList?.groups, group => group.ID);

    private void LoadModResourceUnlocks(ModResource resource)
    {
        AddUnlocks(resource.AchievementMetaList?.metas.Select(achievement => achievement.Unlock));
        AddUnlocks(resource.AlmanacMetaList?.categories.SelectMany(category => category.entries.Concat(category.groups.SelectMany(group => group.entries)))
            .SelectMany(entry => new[] { entry.unlock, entry.encounterUnlock, entry.silhouetteUnlock }));
        AddUnlocks(resource.ArcadeMetaList?.metas.Select(item => item.HiddenUntil));
        AddUnlocks(resource.ArtifactMetaList?.metas.Select(artifact => artifact.UnlockConditions));
        AddUnlocks(resource.TalkCharacterMetaList?.metas.SelectMany(character => character.variants).Select(variant => variant.unlock));
        AddUnlocks(resource.EntityMetaList?.metas.Select(entity => entity.Unlock));
        AddUnlocks(resource.MainmenuViewMetaList?.Metas.Select(view => view.Conditions));
        AddUnlocks(resource.MusicMetaList?.metas.Select(music => music.UnlockConditions));
        AddUnlocks(resource.StageMetaList?.metas.Select(stage => stage.UnlockConditions));
        LoadStoreUnlocks(resource.StoreMetaList);
        AddUnlocks(resource.TalkMetas.Values.SelectMany(talk => talk.groups).Select(group => group.archive.unlockConditions));
        AddUnlocks(resource.UnlockMetaList?.groups.Select(group => group.Conditions));
    }

    private void LoadStoreUnlocks(StoreMetaList? store)
    {
        foreach (var product in store?.Products ?? [])
        {
            foreach (var step in product.Stages)
                AddUnlock(step.Unlocks);
            AddUnlocks([product.UnlockConditions]);
        }
        AddUnlocks(store?.Presets.Select(preset => preset.Conditions));
        AddUnlocks(store?.LoreTalks?.Talks.Select(talk => talk.Conditions));
    }

    private void AddUnlocks(IEnumerable<XMLConditionList?>? lists)
    {
        foreach (var condition in (lists ?? []).SelectMany(list => list?.Conditions ?? []))
        {
            foreach (var id in (condition.Required ?? []).Concat(condition.RequiredNot ?? []))
                AddUnlock(id);
        }
    }

    private void AddUnlock(NamespaceID? id)
    {
        if (id is not null)
            unlockConditionList.TryAdd(id, true);
    }
}
