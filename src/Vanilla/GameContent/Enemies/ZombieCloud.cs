namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Rains. Lightning turns it into a thunderstorm, ice into snow, and neither hurts it.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.zombieCloud)]
public class ZombieCloud : AIEntityBehaviour
{
    public const int VARIANT_NORMAL = 0;
    public const int VARIANT_THUNDER = 1;
    public const int VARIANT_SNOW = 2;
    public const float THUNDER_SHOCK_RADIUS = 20;

    public static readonly Color SMOKE_COLOR_NORMAL = new(241 / 255f, 191 / 255f, 227 / 255f);
    public static readonly Color SMOKE_COLOR_THUNDER = new(54 / 255f, 54 / 255f, 54 / 255f);
    public static readonly Color SMOKE_COLOR_SNOW = new(191 / 255f, 228 / 255f, 241 / 255f);

    private const float FLY_HEIGHT = 80;
    private const float DROP_SECONDS = 0.25f;
    private const float THUNDER_SECONDS = 3;
    private const float WIDTH = 32;

    public ZombieCloud(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.PRE_APPLY_STATUS_EFFECT, PreEntitySlowCallback, 0, filter: VanillaBuffID.Enemy.slow);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        FlyBuff.AddToEntity(entity, FLY_HEIGHT).SetProperty(FlyBuff.PROP_WORKS_ON_FROZEN, true);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        switch (entity.GetVariant())
        {
            case VARIANT_NORMAL:
                Drop(entity, VanillaEffectID.zombieCloudRaindrop);
                break;
            case VARIANT_THUNDER:
                Drop(entity, VanillaEffectID.zombieCloudRaindrop);
                if (entity.IsSecondsInterval(THUNDER_SECONDS))
                    Strike(entity);
                break;
            case VARIANT_SNOW:
                Drop(entity, VanillaEffectID.zombieCloudSnowflake);
                break;
        }
    }

    public override void PreTakeDamage(DamageInput input, CallbackResult result)
    {
        base.PreTakeDamage(input, result);
        if (input.HasEffect(VanillaDamageEffects.LIGHTNING))
            ChangeVariant(input.Entity, VARIANT_THUNDER);
        else if (input.HasEffect(VanillaDamageEffects.ICE))
            ChangeVariant(input.Entity, VARIANT_SNOW);
        else
            return;
        input.Multiply(0);
        result.Break();
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        SpawnSmoke(entity);
        entity.Remove();
    }

    public static void ChangeVariant(Entity entity, int variant)
    {
        if (entity.GetVariant() == variant)
            return;
        entity.SetVariant(variant);
        SpawnSmoke(entity);
    }

    public static Color GetSmokeColor(Entity entity) => entity.GetVariant() switch
    {
        VARIANT_THUNDER => SMOKE_COLOR_THUNDER,
        VARIANT_SNOW => SMOKE_COLOR_SNOW,
        _ => SMOKE_COLOR_NORMAL,
    };

    private static void Drop(Entity entity, NamespaceID effectID)
    {
        if (!entity.IsSecondsInterval(DROP_SECONDS))
            return;
        var x = entity.RNG.NextFloat() * WIDTH - WIDTH / 2;
        entity.Spawn(effectID, entity.Position + new Vector3(x, 0, 0));
    }

    private static void Strike(Entity entity)
    {
        var target = entity.Position with { Y = entity.Level.GetGroundY(entity.Position) };
        TeslaCoil.Shock(entity, entity.GetDamage(), entity.GetFaction(), THUNDER_SHOCK_RADIUS, target);
        TeslaCoil.CreateArc(entity, entity.Position, target);
        entity.PlaySound(VanillaSoundID.thunder);
    }

    private static void SpawnSmoke(Entity entity)
    {
        var param = entity.GetSpawnParams();
        param.SetProperty(EngineEntityProps.TINT, GetSmokeColor(entity));
        entity.Spawn(VanillaEffectID.smokeCluster, entity.GetCenter(), param);
    }

    private static void PreEntitySlowCallback(VanillaLevelCallbacks.PreApplyStatusEffectParams param, CallbackResult result)
    {
        if (!param.entity.IsEntityOf(VanillaEnemyID.zombieCloud))
            return;
        ChangeVariant(param.entity, VARIANT_SNOW);
        result.SetFinalValue(false);
    }
}
