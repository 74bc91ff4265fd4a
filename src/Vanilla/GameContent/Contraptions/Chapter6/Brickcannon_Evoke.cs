namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>The next missile is a dangerous one, and it comes at once.</summary>
[AutoEntityBehaviourDefinition("brick_cannon/evoke")]
public class Brickcannon_Evoke(string nsp, string name) : ContraptionEvokeBehaviour(nsp, name)
{
    public override bool CanEvoke(Entity entity) =>
        entity.State != BrickCannon.STATE_LAUNCH && !BrickCannon.IsDanger(entity) && base.CanEvoke(entity);

    public override void Evoke(Entity entity)
    {
        base.Evoke(entity);
        BrickCannon.ReloadImmediate(entity);
        BrickCannon.SetDanger(entity, true);
        entity.PlaySound(VanillaSoundID.reverseVampire);
    }
}
