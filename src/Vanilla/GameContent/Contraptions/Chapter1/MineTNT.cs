namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

/// <summary>Rises slowly out of the ground, and blows up whoever steps on it then.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.mineTNT)]
public class MineTNT(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public static readonly NamespaceID ID = VanillaContraptionID.mineTNT;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_RISE_TIMER = new("RiseTimer");

    private const int RISE_TIME = 450;
    private const int SURFACE_TIME = 30;
    private const int SEED_COUNT = 2;
    private const float SEED_ARC_HEIGHT = 32;

    private static readonly DamageEffectList blastEffects = new(
        VanillaDamageEffects.MUTE,
        VanillaDamageEffects.IGNORE_ARMOR,
        VanillaDamageEffects.REMOVE_ON_DEATH,
        VanillaDamageEffects.NO_DEATH_EFFECTS,
        VanillaDamageEffects.EXPLOSION);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.CollisionMaskHostile |= EntityCollisionHelper.MASK_ENEMY;
        var timer = new FrameTimer(RISE_TIME);
        if (entity.Level.IsIZombie())
            timer.Frame = 0;
        SetRiseTimer(entity, timer);
        UpdateReady(entity, timer);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (GetRiseTimer(entity) is not { } timer)
            return;
        timer.Run(entity.GetAttackSpeed());
        if (timer.Frame == SURFACE_TIME)
            entity.PlaySound(VanillaSoundID.dirtRise);

        // Breaking through the ground, it cannot be hurt.
        var surfacing = timer.Frame < SURFACE_TIME && !timer.Expired;
        if (!surfacing)
            entity.RemoveBuffs(VanillaBuffID.Contraption.mineTNTInvincible);
        else if (!entity.HasBuff(VanillaBuffID.Contraption.mineTNTInvincible))
            entity.AddBuff(VanillaBuffID.Contraption.mineTNTInvincible);
        UpdateReady(entity, timer);
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var mine = collision.Entity;
        var other = collision.Other;
        if (state != EntityCollisionHelper.STATE_EXIT
            && other.IsVulnerableEntity()
            && other.ExistsAndAlive()
            && mine.IsHostile(other)
            && collision.OtherCollider.IsForMain()
            && GetRiseTimer(mine) is { Expired: true })
            Explode(mine);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        if (GetRiseTimer(entity) is { Frame: > SURFACE_TIME } timer)
            timer.Frame = SURFACE_TIME;

        // Into the two rightmost columns that have room.
        var targets = entity.Level.GetAllGrids()
            .OfType<LawnGrid>()
            .Where(static grid => grid.CanSpawnEntity(ID))
            .OrderBy(static grid => grid.Lane)
            .GroupBy(static grid => grid.Column)
            .OrderByDescending(static column => column.Key)
            .Take(2)
            .SelectMany(column => column.Randomize(entity.RNG))
            .ToArray();
        foreach (var grid in targets.Take(SEED_COUNT))
            FireSeed(entity, grid);
    }

    /// <summary>Throws a seed that plants another mine.</summary>
    public static Entity? FireSeed(Entity contraption, LawnGrid grid)
    {
        if (contraption.Spawn(VanillaProjectileID.mineTNTSeed, contraption.Position) is not { } seed)
            return null;
        var level = contraption.Level;
        var x = level.GetEntityColumnX(grid.Column);
        var z = level.GetEntityLaneZ(grid.Lane);
        var target = new Vector3(x, level.GetGroundY(x, z), z);
        var maxY = MathF.Max(contraption.Position.Y, target.Y) + SEED_ARC_HEIGHT;
        seed.Velocity = VanillaProjectileExt.GetLobVelocity(contraption.Position, target, maxY, seed.GetGravity());
        return seed;
    }

    private static void Explode(Entity mine)
    {
        mine.Explode(mine.Position, mine.GetRange(), mine.GetFaction(), mine.GetDamage(), blastEffects);
        mine.Spawn(VanillaEffectID.mineDebris, mine.Position);
        mine.Remove();
        mine.PlaySound(VanillaSoundID.mineExplode);
        mine.Level.ShakeScreen(10, 0, 15);
        mine.Level.Triggers.RunCallbackFiltered(VanillaLevelCallbacks.POST_CONTRAPTION_DETONATE, new(mine), mine.GetDefinitionID());
    }

    private static void UpdateReady(Entity entity, FrameTimer timer) => entity.SetAnimationBool("Ready", timer.Frame < SURFACE_TIME);

    public static FrameTimer? GetRiseTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_RISE_TIMER);
    public static void SetRiseTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_RISE_TIMER, timer);
}
