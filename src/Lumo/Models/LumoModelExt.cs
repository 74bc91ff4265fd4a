namespace Lumo.Models;

/// <summary>Armor on models.</summary>
public static class LumoModelExt
{
    public static string? GetAnchorOfArmorSlot(NamespaceID slot) => MainManager.Instance.Game.GetArmorSlotDefinition(slot)?.Anchor;

    public static Model? CreateArmor(this Model model, string? anchor, NamespaceID slot, NamespaceID id) =>
        model.CreateChildModel(anchor, EngineArmorExt.GetModelKeyOfArmorSlot(slot), id);

    public static bool RemoveArmor(this Model model, NamespaceID slot) => model.RemoveChildModel(EngineArmorExt.GetModelKeyOfArmorSlot(slot));
    public static Model? GetArmorModel(this Model model, NamespaceID slot) => model.GetChildModel(EngineArmorExt.GetModelKeyOfArmorSlot(slot));
}
