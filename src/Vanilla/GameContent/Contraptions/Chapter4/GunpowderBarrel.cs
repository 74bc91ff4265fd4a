/*
 * Produces gunpowder pickups on a timer and explodes against its own side on death. UpdateAI
 * drives the production and with it a glow, which is stored in a behaviour field and reaches the
 * entity's colour through a modifier. Evocation sets the furious flag, which this class does not
 * clear again: from then on the pickup is the furious kind and a second evocation is refused. In
 * I, Zombie levels nothing is produced, but the blast is stronger.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

/// <summary>Makes gunpowder, and one day goes off among its friends.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.gunpowderBarrel)]
public class GunpowderBarrel : ContraptionBehaviour, IDeathEffectsBehaviour
{
    /// <summary>
    /// The first wait is drawn between these bounds, later ones last the full 1080. The first
    /// gunpowder thus needs at most a third of a normal cycle, and barrels planted together tend to
    /// drift apart.
    /// </summary>
    public const int PRODUCTION_TIME_START_MIN = 90;
    public const int PRODUCTION_TIME_START_MAX = 360;
    public const int PRODUCTION_TIME = 1080;
    public const float I_ZOMBIE_EXPLOSION_DAMAGE_MULTIPLIER = 3;

    public static readonly NamespaceID ID = VanillaContraptionID.gunpowderBarrel;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_PRODUCTION_TIMER = new("ProductionTimer");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_FURIOUS = new("fury");
    public static readonly VanillaEntityPropertyMeta<Color> PROP_COLOR_OFFSET = new("color_offset");

    private const int DEFAULT_ENERGY_VALUE = 50;
    private const int FLASH_TIME = 15;

    private static readonly DamageEffectList blastEffects = new(
        VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.MUTE);

    public GunpowderBarrel(string nsp, string name) : base(nsp, name) =>
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, PROP_COLOR_OFFSET, 0));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetProductionTimer(entity, new FrameTimer(entity.RNG.Next(PRODUCTION_TIME_START_MIN, PRODUCTION_TIME_START_MAX)));
        if (entity.Level.IsIZombie())
            entity.SetCanDeactive(false);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (!entity.Level.IsIZombie() && GetProductionTimer(entity) is { } timer)
            ProductionUpdate(entity, timer);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetModelProperty("Furious", IsFurious(entity));
    }

    public override bool CanEvoke(Entity entity) => !IsFurious(entity) && base.CanEvoke(entity);

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        SetFurious(entity, true);
        WhiteFlashBuff.AddToEntity(entity, FLASH_TIME);
        entity.PlaySound(VanillaSoundID.fuse);
    }

    /// <summary>
    /// In I, Zombie the level's own multiplier is replaced by 3, not combined with it: a damage of
    /// 100 becomes 300. The callback runs last, when the blast has already been dealt, and is
    /// filtered by the definition ID so that listeners can pick one contraption.
    /// </summary>
    public void DeathEffects(Entity entity, DeathInfo deathInfo)
    {
        var level = entity.Level;
        var damage = entity.GetDamage() * (level.IsIZombie() ? I_ZOMBIE_EXPLOSION_DAMAGE_MULTIPLIER : level.GetGunpowderDamageMultiplier());
        var (center, range) = (entity.GetCenter(), entity.GetRange());
        entity.ExplodeAgainstFriendly(center, range, entity.GetFaction(), damage, blastEffects);
        Explosion.Spawn(entity, center, range);
        entity.PlaySound(VanillaSoundID.explosion);
        level.Triggers.RunCallbackFiltered(VanillaLevelCallbacks.POST_CONTRAPTION_DETONATE, new(entity), entity.GetDefinitionID());
    }

    private static void ProductionUpdate(Entity entity, FrameTimer timer)
    {
        var ready = EnergyProduction.Run(entity, timer);
        // The new glow is worked out from the previous one, so it has to be stored between
        // updates. This comes before the early return, as the glow must also change while the
        // barrel is still waiting.
        entity.SetBehaviourField(ID, PROP_COLOR_OFFSET, EnergyProduction.GetGlow(entity.GetBehaviourField(ID, PROP_COLOR_OFFSET), timer));
        if (!ready)
            return;
        Produce(entity, IsFurious(entity) ? VanillaPickupID.furiousGunpowder : VanillaPickupID.gunpowder);
        timer.ResetTime(PRODUCTION_TIME);
    }

    /// <summary>
    /// A barrel that is not friendly drops no pickup and makes no sound; its yield goes to
    /// EnergyProduction.Burn instead. For a friendly one, damage and range are written into the
    /// pickup as they stand now, so it carries the barrel's strength at the time of production.
    /// </summary>
    private static void Produce(Entity entity, NamespaceID pickup)
    {
        if (!entity.IsFriendlyEntity())
        {
            EnergyProduction.Burn(entity.Level, pickup, DEFAULT_ENERGY_VALUE);
            return;
        }
        var param = entity.GetSpawnParams();
        param.SetProperty(VanillaEntityProps.DAMAGE, entity.GetDamage());
        param.SetProperty(VanillaEntityProps.RANGE, entity.GetRange());
        entity.Produce(pickup, param);
        entity.PlaySound(VanillaSoundID.throwSound);
    }

    public static FrameTimer? GetProductionTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_PRODUCTION_TIMER);
    public static void SetProductionTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_PRODUCTION_TIMER, timer);
    public static bool IsFurious(Entity entity) => entity.GetBehaviourField(ID, PROP_FURIOUS);
    public static void SetFurious(Entity entity, bool value) => entity.SetBehaviourField(ID, PROP_FURIOUS, value);
}
