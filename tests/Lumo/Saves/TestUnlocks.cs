namespace Lumo.Tests.Saves;

/// <summary>Conditions that a test has set.</summary>
internal sealed class TestUnlocks : IUnlockContent
{
    public Dictionary<NamespaceID, XMLConditionList?> Achievements { get; } = [];
    public Dictionary<NamespaceID, XMLConditionList?> Products { get; } = [];
    public Dictionary<NamespaceID, XMLConditionList?> Groups { get; } = [];

    public UnlockGroupMeta? GetUnlockGroupMeta(NamespaceID? id) =>
        id is not null && Groups.TryGetValue(id, out var conditions) ? new UnlockGroupMeta { ID = id.Path, Conditions = conditions } : null;

    public NamespaceID[] GetAllAchievements() => [.. Achievements.Keys];
    public AchievementMeta? GetAchievementMeta(NamespaceID? id) => id is not null && Achievements.TryGetValue(id, out var conditions)
        ? new AchievementMeta { ID = id.Path, Name = id.Path, Description = string.Empty, Unlock = conditions }
        : null;

    public NamespaceID[] GetAllProductsID() => [.. Products.Keys];
    public ProductMeta? GetProductMeta(NamespaceID? id) =>
        id is not null && Products.TryGetValue(id, out var conditions)
            ? new ProductMeta { ID = id.Path, UnlockConditions = conditions, Talks = [], Stages = [] }
            : null;
}
