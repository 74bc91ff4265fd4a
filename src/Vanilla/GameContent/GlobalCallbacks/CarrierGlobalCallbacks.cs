/*
 * Whenever a plant is initialized, looks through the grids it takes and has the carrier on each of
 * them update itself at once through its ICarrierBehaviour behaviours.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>A carrier takes care of its passenger at once.</summary>
[ModGlobalCallbacks]
public class CarrierGlobalCallbacks : VanillaGlobalCallbacks
{
    public override void Apply(Mod mod) =>
        mod.AddTrigger(LevelCallbacks.POST_ENTITY_INIT, EntityInitCallback, 0, CallbackFilter.Of(EntityTypes.PLANT));

    private void EntityInitCallback(EntityCallbackParams param, CallbackResult result)
    {
        // The buffer is rented for this call and goes back to the pool when lease is disposed, so
        // it must not be kept beyond the method.
        using var lease = ListPool<LawnGrid>.Rent(out var gridBuffer);
        param.entity.GetTakenGridsNonAlloc(gridBuffer);
        foreach (var grid in gridBuffer)
        {
            if (grid.GetCarrierEntity() is not { } carrier)
                continue;
            foreach (var behaviour in carrier.Definition.GetBehaviours<ICarrierBehaviour>())
                behaviour.UpdateCarrier(carrier);
        }
    }
}
