/*
 * Shoots only while it has fuel, which it gains from sacrifices and loses by one with each shot.
 * UpdateAI picks normal or evoked shooting, then looks for a sacrifice, then updates bar, fire and
 * light. Fuel lives in a behaviour field and is changed through SetFuel, which keeps it between 0
 * and 120.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

/// <summary>Burns the contraption in front of it and shoots with what is left of its soul.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.soulFurnace)]
public partial class SoulFurnace(string nsp, string name) : DispenserFamily(nsp, name)
{
    public const int MAX_FUEL = 120;
    public const int REFUEL_THRESOLD = 20;
    public const int I_ZOMBIE_FUEL = 25;

    public static readonly NamespaceID ID = VanillaContraptionID.soulFurnace;
    public static readonly VanillaEntityPropertyMeta<int> PROP_FUEL = new("Fuel");
    public static readonly VanillaEntityPropertyMeta<float> PROP_DISPLAY_FUEL = new("DisplayFuel");

    private const float LIGHT_RANGE = 240;
    private const float EVOKED_SPEED_MULTIPLIER = 2;

    private readonly Detector evocationDetector = new SoulFurnaceEvocationDetector();

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
        SetFuel(entity, entity.Level.IsIZombie() ? I_ZOMBIE_FUEL : 0);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        // Read once at the start, so fuel spent or gained during this update shows in light and
        // bar only on the next one.
        var fuel = GetFuel(entity);
        var glow = 0f;
        if (fuel >= 1)
        {
            if (entity.IsEvoked())
                EvokedUpdate(entity);
            else
                ShootTick(entity);
            // Even the last unit glows at about half strength: 60 fuel gives 0.75 and a full 120
            // gives 1.
            glow = 0.5f + 0.5f * MathF.Min(fuel / (float)MAX_FUEL, 1);
        }
        UpdateSacrifice(entity);

        // Moves the bar half the way to the real value on each update. After a jump from 0 to 120
        // it shows 0.5, then 0.75.
        SetDisplayFuel(entity, fuel / (float)MAX_FUEL * 0.5f + GetDisplayFuel(entity) * 0.5f);
        entity.SetAnimationFloat("Light", glow);
        entity.SetAnimationFloat("Bar", GetDisplayFuel(entity));
        entity.SetIsFire(fuel > 0);
        entity.SetLightSource(fuel > 0);
        entity.SetLightRange(Vector3.One * (LIGHT_RANGE * glow));
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetAnimationBool("Frozen", entity.IsAIFrozen());
    }

    public override Entity? Shoot(Entity entity)
    {
        var projectile = base.Shoot(entity);
        // Fuel is spent even when the base returns no projectile.
        SpendFuel(entity, 1);
        return projectile;
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        // At least 20 fuel is needed here, because UpdateAI skips EvokedUpdate on an empty furnace
        // and the evoked flag would then stay on.
        SetFuel(entity, Math.Max(GetFuel(entity), REFUEL_THRESOLD));
        entity.SetEvoked(true);
    }

    private void EvokedUpdate(Entity entity)
    {
        using var lease = ListPool<IEntityCollider>.Rent(out var detectBuffer);
        evocationDetector.DetectMultiple(entity, detectBuffer);
        // Without a target it fires straight ahead. Otherwise it aims at a random one, with Y set
        // to 0 so that the shot flies level.
        var direction = entity.GetFacingDirection();
        if (detectBuffer.Count > 0)
        {
            var difference = detectBuffer.Random(entity.RNG).Entity.Position - entity.GetShootPoint();
            direction = difference.Normalized with { Y = 0 };
        }

        var speed = entity.GetShotVelocity().Magnitude * EVOKED_SPEED_MULTIPLIER;
        if (entity.ShootProjectile(entity.GetProjectileID(), direction * speed) is { } projectile)
        {
            SoulfireBall.SetBlast(projectile, true);
            entity.PlaySound(VanillaSoundID.darkSkiesCast);
        }
        // Fires and pays on every update, so 20 fuel last 20 updates. A sacrifice made meanwhile
        // prolongs the evocation, which ends only when the fuel is gone. Shoot is not used here,
        // so the cost has to be taken separately.
        SpendFuel(entity, 1);
        if (GetFuel(entity) < 1)
            entity.SetEvoked(false);
    }

    public static int GetFuel(Entity entity) => entity.GetBehaviourField(ID, PROP_FUEL);
    public static void SetFuel(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_FUEL, Math.Clamp(value, 0, MAX_FUEL));
    public static void AddFuel(Entity entity, int value) => SetFuel(entity, GetFuel(entity) + value);

    public static void SpendFuel(Entity entity, int value)
    {
        var before = GetFuel(entity);
        AddFuel(entity, -value);
        // Sounds only on the step from some fuel to none, not when an empty furnace is charged
        // again.
        if (before > 0 && GetFuel(entity) < 1)
            entity.PlaySound(VanillaSoundID.fizz);
    }

    public static float GetDisplayFuel(Entity entity) => entity.GetBehaviourField(ID, PROP_DISPLAY_FUEL);
    public static void SetDisplayFuel(Entity entity, float value) => entity.SetBehaviourField(ID, PROP_DISPLAY_FUEL, value);
}
