namespace Lumo.Vanilla.GameContent.Buffs.Projectiles;

/// <summary>A meteor may come from far outside; once it is nearly down, it is a shot like any other.</summary>
[AutoBuffDefinition(VanillaBuffNames.Projectile.beaconMeteorNoDestroy)]
public class BeaconMeteorNoDestroyBuff : BuffDefinition
{
    private const float LOW_HEIGHT = 80;

    public BeaconMeteorNoDestroyBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new BooleanModifier(VanillaProjectileProps.NO_DESTROY_OUTSIDE_LAWN, true, 0));

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity()?.GetRelativeY() <= LOW_HEIGHT)
            buff.Remove();
    }
}
