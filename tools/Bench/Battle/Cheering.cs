namespace Lumo.Bench.Battle;

/// <summary>Lends defenders nearby a buff.</summary>
internal sealed class Cheering() : AuraEffectDefinition(Cheered.ID, 10)
{
    private readonly List<IEntityCollider> found = [];

    public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
    {
        if (auraEffect.Source.GetEntity() is not { ID: < 10 } entity)
            return;
        found.Clear();
        var friends = OverlapParams.Friendly(Kind.DEFENDERS, EntityCollisionHelper.MASK_PLANT);
        entity.Level.OverlapSphereNonAlloc(entity.Position, Garden.CELL, friends, found);
        foreach (var collider in found)
            results.Add(collider.Entity);
    }
}
