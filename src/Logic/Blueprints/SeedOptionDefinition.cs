namespace Lumo.Logic.Blueprints;

/// <summary>What a blueprint does that places nothing.</summary>
public abstract class SeedOptionDefinition(string nsp, string name) : Definition(nsp, name)
{
    public override string GetDefinitionType() => LogicDefinitionTypes.SEED_OPTION;

    /// <summary>Picked from a slot or the conveyor.</summary>
    public virtual void Use(SeedPack seedPack) { }
    /// <summary>Picked up from the lawn.</summary>
    public virtual void Use(LevelEngine level, SeedDefinition seedDefinition) { }
    /// <summary>Each tick, for every pack of this option in the level.</summary>
    public virtual void Update(SeedPack seedPack, float rechargeSpeed) { }
}
