namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Puts out fires, and cools a contraption's blueprint so that it is ready sooner.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.coolingCell)]
public class CoolingCell(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public const float RECHARGE_VALUE = 900;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Spawn(VanillaEffectID.smokeCluster, entity.GetCenter());
        entity.PlaySound(VanillaSoundID.fizz);
        if (entity.GetGrid() is not { } grid)
            return;
        var cooled = false;
        foreach (var layer in VanillaGridLayers.coolingCellLayers)
        {
            if (grid.GetLayerEntity(layer) is not { } contraption || !CanCool(contraption))
                continue;
            if (contraption.HasBehaviour<Hellfire>() && !Hellfire.IsCursed(contraption))
                Hellfire.Extinguish(contraption);
            if (cooled || GetCoolTargetBlueprint(contraption) is not { } blueprint)
                continue;
            blueprint.SetRecharge(MathF.Min(blueprint.GetRecharge() + RECHARGE_VALUE, blueprint.GetMaxRecharge()));
            cooled = true;
        }
    }

    public static bool CanCool(Entity entity) => entity.ExistsAndAlive() && entity.Type == EntityTypes.PLANT;

    /// <summary>Of its blueprints that still recharge, the one that needs it most.</summary>
    public static SeedPack? GetCoolTargetBlueprint(Entity contraption)
    {
        var id = contraption.IsEntityOf(VanillaContraptionID.commandBlock) ? CommandBlock.GetTargetEntity(contraption) : contraption.GetDefinitionID();
        return contraption.Level.GetAllSeedPacks()
            .OfType<SeedPack>()
            .Where(pack => pack.GetDefinitionID() == id && !pack.IsCharged())
            .MinBy(static pack => pack.GetRecharge());
    }
}
