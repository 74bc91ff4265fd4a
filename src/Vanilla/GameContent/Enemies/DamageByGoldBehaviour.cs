namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Gold hurts it three times as much.</summary>
[AutoEntityBehaviourDefinition("damage_by_gold")]
public class DamageByGoldBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private const float GRID_DAMAGE = 1;
    private const float GOLD_FACTOR = 3;

    private static readonly DamageEffectList goldEffects = new(VanillaDamageEffects.GOLD, VanillaDamageEffects.MUTE);

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.IsOnGround && entity.GetGrid() is { } grid && grid.HasBuff(VanillaBuffID.Grid.goldenGrid))
            entity.TakeDamageSourced(GRID_DAMAGE, goldEffects, new GridSourceReference(grid));
    }

    public override void PreTakeDamage(DamageInput input, CallbackResult result)
    {
        base.PreTakeDamage(input, result);
        if (input.HasEffect(VanillaDamageEffects.GOLD))
            input.Multiply(GOLD_FACTOR);
    }
}
