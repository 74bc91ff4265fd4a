namespace Lumo.Engine.Entities;

/// <summary>How an armor came to be destroyed.</summary>
public class ArmorDestroyInfo(
    Entity entity, Armor armor, NamespaceID slot, DamageEffectList? effects, ILevelSourceReference? source, ArmorDamageResult? damage)
{
    public DamageEffectList? Effects { get; set; } = effects;
    /// <summary>The wearer.</summary>
    public Entity Entity { get; set; } = entity;
    public ILevelSourceReference? Source { get; set; } = source;
    /// <summary>The hit that destroyed it, if it was one.</summary>
    public ArmorDamageResult? Damage { get; set; } = damage;
    public Armor Armor { get; set; } = armor;
    public NamespaceID Slot { get; set; } = slot;

    public bool HasEffect(NamespaceID effect) => Effects?.HasEffect(effect) ?? false;
}
