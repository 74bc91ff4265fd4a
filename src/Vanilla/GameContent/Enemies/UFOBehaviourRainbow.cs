namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Bursts into two others.</summary>
public class UFOBehaviourRainbow() : UFOBehaviour(UndeadFlyingObject.VARIANT_RAINBOW)
{
    public const int STAY_TIME = 150;

    private const int CHILDREN = 2;

    private static readonly Color smokeColor = new(1, 0.8f, 1);

    public override void UpdateActionState(Entity entity, int state)
    {
        if (state != STATE_STAY)
            return;
        EnterUpdate(entity);
        if (!GetOrInitStateTimer(entity, STAY_TIME).RunToExpired())
            return;
        SpawnRandomUFOs(entity, CHILDREN);
        entity.Spawn(VanillaEffectID.smokeCluster, entity.GetCenter())?.SetTint(smokeColor);
        entity.Remove();
    }

    public static void SpawnRandomUFOs(Entity rainbow, int count)
    {
        var level = rainbow.Level;
        var faction = rainbow.GetFaction();
        using var lease = ListPool<int>.Rent(out var variants);
        UndeadFlyingObject.FillUFOVariantRandomPool(level, faction, variants);
        if (variants.Count == 0)
            return;
        for (var i = 0; i < count; i++)
        {
            var variant = variants.Random(rainbow.RNG);
            if (UndeadFlyingObject.PickSpawnGrid(level, variant, faction, rainbow.RNG) is { } grid)
                SpawnRandomUFO(variant, rainbow, grid.Column, grid.Lane);
        }
    }

    public static Entity? SpawnRandomUFO(int type, Entity rainbow, int column, int lane)
    {
        var ufo = rainbow.SpawnWithParams(VanillaEnemyID.undeadFlyingObject, rainbow.Position);
        if (ufo is not null)
            UndeadFlyingObject.SetUp(ufo, type, column, lane);
        return ufo;
    }
}
