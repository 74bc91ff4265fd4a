namespace Lumo.Engine.Entities;

/// <summary>Everything that one damage did to one entity.</summary>
public class DamageOutput(Entity entity)
{
    public Entity Entity { get; set; } = entity;
    public BodyDamageResult? BodyResult { get; set; }
    /// <summary>On the main armor.</summary>
    public ArmorDamageResult? ArmorResult { get; set; }
    /// <summary>On the shield at which the damage was aimed.</summary>
    public ArmorDamageResult? ShieldResult { get; set; }
    public NamespaceID? ShieldTarget { get; set; }

    public bool HasDamageAmount() =>
        ArmorResult?.HasDamageAmount() is true || BodyResult?.HasDamageAmount() is true || ShieldResult?.HasDamageAmount() is true;

    public bool HasAnyFatal() => ArmorResult is { Fatal: true } || BodyResult is { Fatal: true } || ShieldResult is { Fatal: true };

    /// <summary>The opposite of <see cref="HasAnyFatal"/>.</summary>
    public bool HasAnyNotFatal() => !HasAnyFatal();

    public float GetTotalAmount() => (ArmorResult?.Amount ?? 0) + (BodyResult?.Amount ?? 0) + (ShieldResult?.Amount ?? 0);

    public float GetTotalSpendAmount() =>
        (ArmorResult?.SpendAmount ?? 0) + (BodyResult?.SpendAmount ?? 0) + (ShieldResult?.SpendAmount ?? 0);

    public DamageResult[] GetAllResults() => [.. new DamageResult?[] { ArmorResult, BodyResult, ShieldResult }.OfType<DamageResult>()];
}
