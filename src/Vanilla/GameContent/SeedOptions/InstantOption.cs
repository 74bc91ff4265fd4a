namespace Lumo.Vanilla.GameContent.SeedOptions;

/// <summary>A blueprint that acts at once on the whole level.</summary>
public abstract class InstantOption(string nsp, string name) : SeedOptionDefinition(nsp, name)
{
    public sealed override void Use(SeedPack seedPack)
    {
        base.Use(seedPack);
        Use(seedPack.Level);
    }

    public sealed override void Use(LevelEngine level, SeedDefinition seedDefinition)
    {
        base.Use(level, seedDefinition);
        Use(level);
    }

    protected abstract void Use(LevelEngine level);
}

/// <summary>One that cannot be picked while it would do nothing.</summary>
public abstract class ConditionalOption(string nsp, string name) : InstantOption(nsp, name)
{
    public sealed override void Update(SeedPack seedPack, float rechargeSpeed)
    {
        base.Update(seedPack, rechargeSpeed);
        seedPack.SetProperty(EngineSeedProps.DISABLE_ID, IsValid(seedPack.Level) ? null : LogicBlueprintErrors.invalid);
    }

    protected abstract bool IsValid(LevelEngine level);
}
