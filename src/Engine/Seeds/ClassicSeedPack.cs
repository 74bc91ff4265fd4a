/*
 * Charges a slot's card tick by tick up to its present maximum, and turns it into saved form and
 * back. Loading takes two passes: the factory here runs the first, and the inherited
 * LoadFromSerializable must follow for auras and links.
 */
namespace Lumo.Engine.Seeds;

/// <summary>A card of a seed slot, which recharges after each use.</summary>
public class ClassicSeedPack(LevelEngine level, SeedDefinition definition, long id) : SeedPack(level, definition, id)
{
    /// <summary>The pack's slot; -1 outside the slots.</summary>
    public int GetIndex() => Level.GetSeedPackIndex(this);
    public override bool Exists() => GetIndex() >= 0;
    public override BuffReference GetBuffReference(Buff buff) => new BuffReferenceClassicSeedPack(ID, buff.ID);

    public override void OnUpdate(float rechargeSpeed)
    {
        var max = this.GetMaxRecharge();
        var recharge = this.GetRecharge();
        // The cap stops overshoot: at 99.5 of 100 with a step of 1, it stores 100. A recharge
        // already at or above the maximum stays untouched.
        if (recharge < max)
            this.SetRecharge(MathF.Min(recharge + this.GetRechargeSpeed() * rechargeSpeed, max));
    }

    public SerializableClassicSeedPack ToSerializable()
    {
        var seri = new SerializableClassicSeedPack();
        SaveToSerializable(seri);
        return seri;
    }

    /// <summary>Null when there is no such card any more.</summary>
    public static ClassicSeedPack? CreateFromSerializable(SerializableClassicSeedPack seri, LevelEngine level)
    {
        if (level.Content.GetSeedDefinition(seri.seedID) is not { } definition)
            return null;
        // Keeps the saved ID, since buff references name the pack by it.
        var pack = new ClassicSeedPack(level, definition, seri.id);
        pack.InitFromSerializable(seri);
        return pack;
    }

    public override string ToString() => $"ClassicSeedPack_{Definition.GetID()}";
}
