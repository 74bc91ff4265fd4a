/*
 * Evoking fires the whole volley within a single call, with no look for a target and no timer.
 * Each shot draws its own random velocity, and subclasses can alter it before it leaves.
 */
namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>Dispensers that, evoked, throw thirty at once high into the air.</summary>
public abstract class DropperFamily(string nsp, string name) : SimpleDispenser(nsp, name)
{
    private const int EVOCATION_SHOTS = 30;

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        for (var i = 0; i < EVOCATION_SHOTS; i++)
        {
            var forward = entity.RNG.Next(10f, 18f);
            var up = entity.RNG.Next(0f, 30f);
            var aside = entity.RNG.Next(-1.5f, 1.5f);
            var param = entity.GetShootParams();
            // Facing turns only the forward part: 12 with a facing of -1 becomes -12.
            param.velocity = new Vector3(forward * entity.GetFacingX(), up, aside);
            // Comes after the velocity is set, so an override can replace that as well.
            ModifyEvocationShot(entity, ref param);
            entity.ShootProjectile(param);
        }
        entity.PlaySound(VanillaSoundID.launch);
    }

    protected virtual void ModifyEvocationShot(Entity entity, ref ShootParams param) { }
}
