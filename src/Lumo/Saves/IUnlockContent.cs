namespace Lumo.Saves;

/// <summary>What the documents say of everything that a player can unlock or earn.</summary>
public interface IUnlockContent
{
    UnlockGroupMeta? GetUnlockGroupMeta(NamespaceID? id);
    NamespaceID[] GetAllAchievements();
    AchievementMeta? GetAchievementMeta(NamespaceID? id);
    NamespaceID[] GetAllProductsID();
    ProductMeta? GetProductMeta(NamespaceID? id);
}
