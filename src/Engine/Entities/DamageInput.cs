namespace Lumo.Engine.Entities;

/// <summary>A damage on its way to an entity. Whatever it passes may change its amount.</summary>
public class DamageInput(
    float amount, DamageEffectList? effects, Entity entity, ILevelSourceReference? source, NamespaceID? shieldTarget = null)
{
    public float OriginalAmount { get; set; } = amount;
    public float Amount { get; set; } = amount;
    public DamageEffectList? Effects { get; set; } = effects;
    public Entity Entity { get; set; } = entity;

    /// <summary>The slot of the shield that it hits in place of armor and body.</summary>
    public NamespaceID? ShieldTarget { get; set; } = shieldTarget;
    public ILevelSourceReference? Source { get; set; } = source;

    public void Add(float value) => Amount += value;
    public void SetAmount(float value) => Amount = value;
    public void Multiply(float value) => Amount *= value;
    public bool HasEffect(NamespaceID effect) => Effects?.HasEffect(effect) ?? false;
}
