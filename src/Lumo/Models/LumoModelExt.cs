namespace Lumo.Models;

/// <summary>Armor on models.</summary>
public static class LumoModelExt
{
    // Asked for in each frame, for all that is worn.
    private static readonly Dictionary<NamespaceID, NamespaceID> keys = [];

    public static string? GetAnchorOfArmorSlot(IGlobalGame game, NamespaceID slot) => game.GetArmorSlotDefinition(slot)?.Anchor;

    public static Model? CreateArmor(this Model model, string? anchor, NamespaceID slot, NamespaceID id) => model.CreateChildModel(anchor, GetKey(slot), id);
    public static bool RemoveArmor(this Model model, NamespaceID slot) => model.RemoveChildModel(GetKey(slot));
    public static Model? GetArmorModel(this Model model, NamespaceID slot) => model.GetChildModel(GetKey(slot));

    private static NamespaceID GetKey(NamespaceID slot) =>
        keys.TryGetValue(slot, out var key) ? key : keys[slot] = EngineArmorExt.GetModelKeyOfArmorSlot(slot);
}
