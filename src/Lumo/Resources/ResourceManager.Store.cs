namespace Lumo.Resources;

public sealed partial class ResourceManager
{
    public ProductMeta? GetProductMeta(NamespaceID? id) => Find(productCacheDict, id);
    public bool HasProductMeta(NamespaceID? id) => GetProductMeta(id) is not null;
    public NamespaceID[] GetAllProductsID() => [.. productCacheDict.Keys];

    /// <summary>What a shopkeeper says by the way, from all mods.</summary>
    public StoreChatMeta[]? GetCharacterStoreChats(NamespaceID? characterId) =>
        characterId is not null && storeChats.TryGetValue(characterId, out var chats) ? [.. chats] : null;

    public StorePresetMeta? GetStorePresetMeta(NamespaceID? id) => Find(id, mod => mod.StoreMetaList?.Presets, preset => preset.ID);
    public StorePresetMeta[] GetAllStorePresets() => [.. GetAll(mod => mod.StoreMetaList?.Presets)];
    public NamespaceID[] GetCurrentStoreLoreTalks() => [.. GetAll(mod => mod.StoreMetaList?.LoreTalks?.GetLoreTalks(Main.SaveManager))];

    private void PostLoadMod_Store(string nsp, ModResource resource)
    {
        if (resource.StoreMetaList is not { } store)
            return;
        foreach (var group in store.Chats)
        {
            if (!storeChats.TryGetValue(group.Character, out var chats))
                storeChats[group.Character] = chats = [];
            chats.AddRange(group.Chats);
        }
        Cache(nsp, productCacheDict, [.. store.Products.Where(product => !product.IsEmpty())], product => product.ID);
    }
}
