namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Sits in a boat, which floats off in pieces when it dies.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.boat)]
public class BoatBuff : BuffDefinition
{
    public BoatBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new IntModifier(VanillaEntityProps.WATER_INTERACTION, IntegerOperator.Set, WaterInteraction.FLOAT, 0));
        AddModifier(new IntModifier(VanillaEntityProps.AIR_INTERACTION, IntegerOperator.Set, AirInteraction.FLOAT, 0));
        AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, static (param, _) => PostEntityDeath(param.entity));
    }

    private static void PostEntityDeath(Entity entity)
    {
        if (!entity.HasBuff<BoatBuff>())
            return;
        if (entity.Spawn(VanillaEffectID.brokenArmor, entity.GetCenter()) is { } boat)
        {
            boat.Velocity = new Vector3(boat.RNG.NextFloat() * 20 - 10, 5, 0);
            boat.ChangeModel(VanillaModelID.boatItem);
            boat.SetDisplayScale(entity.GetDisplayScale());
        }

        entity.RemoveBuffs<BoatBuff>();
    }
}
