namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>A dispenser that does nothing but shoot. Its evocation is over at once.</summary>
public abstract class SimpleDispenser(string nsp, string name) : DispenserFamily(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (!entity.IsEvoked())
            ShootTick(entity);
    }
}
