/*
 * Spreads to free water cells around it when evoked, and names the buffs used when it carries
 * another contraption. OnEvoke scans the block of three by three cells and hands each suitable one
 * to Spread.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

/// <summary>Floats, so that others can stand on water. Evoked, it spreads.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.lilyPad)]
public class LilyPad(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        for (var column = entity.GetColumn() - 1; column <= entity.GetColumn() + 1; column++)
        {
            for (var lane = entity.GetLane() - 1; lane <= entity.GetLane() + 1; lane++)
            {
                // The null check covers positions without a grid: a pad in column 0 also asks for
                // column -1.
                if (entity.Level.GetGrid(column, lane) is { } grid && grid.IsWater() && grid.IsEmpty() && !grid.IsDisabled())
                    Spread(entity, grid);
            }
        }

        entity.Level.PlaySound(VanillaSoundID.water);
    }

    private static void Spread(Entity entity, LawnGrid grid)
    {
        // If nothing was spawned there is no pad to take the buff and the splash.
        if (entity.Spawn(VanillaContraptionID.lilyPad, grid.GetEntityPosition()) is not { } pad)
            return;
        pad.AddBuff<LilyPadEvocationBuff>();
        pad.PlaySplashEffect();
    }
}

/// <summary>
/// Supplies the two buff IDs, one for the carrier and one for the carried; the carrying itself is
/// left to CarrierContraptionBehaviour.
/// </summary>
[AutoEntityBehaviourDefinition("lily_pad_carrier")]
public class LilyPadCarrier(string nsp, string name) : CarrierContraptionBehaviour(nsp, name)
{
    protected override NamespaceID GetCarrierBuffID() => VanillaBuffID.Contraption.carryingOther;
    protected override NamespaceID GetPassenagerBuffID() => VanillaBuffID.Contraption.carriedByLilyPad;
}
