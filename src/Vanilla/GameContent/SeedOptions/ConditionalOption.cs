namespace Lumo.Vanilla.GameContent.SeedOptions;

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
