/*
 * Runs the coil as two states on one timer. Idle, it waits out the cooldown and looks for a
 * target; if there is one, it charges in the attack state, strikes when the timer expires and goes
 * back to idle. The target is chosen at the strike, not when charging begins. Evoking stands apart
 * from this cycle and spawns a thunder cloud above the coil, with an arc up to it.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter3;

/// <summary>Charges, then strikes whoever flies nearest. In water everybody gets a share.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.teslaCoil)]
public partial class TeslaCoil(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public static readonly NamespaceID ID = VanillaContraptionID.teslaCoil;
    public static readonly Vector3 ARC_OFFSET = new(0, 96, 0);
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_ATTACK_TIMER = new("AttackTimer");

    private const int ATTACK_COOLDOWN = 65;
    private const int CHARGE_TIME = 25;
    private const int RETRY_TIME = 7;
    private const float SHOCK_RADIUS = 20;
    private const float CLOUD_HEIGHT = 240;
    private const float FLYING_HEIGHT = 40;
    private const float FLYING_PRIORITY = 300;

    private readonly Detector detector = new TeslaCoilDetector(160);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // A new coil has to wait a full cooldown before its first look for a target.
        SetAttackTimer(entity, new FrameTimer(ATTACK_COOLDOWN));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.State is not (VanillaContraptionStates.IDLE or VanillaContraptionStates.TESLA_COIL_ATTACK))
            return;
        // Cooldown and charge both run at the attack speed. At speed 1, with a target at hand,
        // strikes are about 65 + 25 = 90 ticks apart.
        if (GetAttackTimer(entity) is not { } timer || !timer.RunToExpired(entity.GetAttackSpeed()))
            return;
        if (entity.State == VanillaContraptionStates.TESLA_COIL_ATTACK)
        {
            // The cooldown follows even if Strike finds nobody left to hit.
            Strike(entity);
            timer.ResetTime(ATTACK_COOLDOWN);
            entity.State = VanillaContraptionStates.IDLE;
        }
        else if (detector.DetectExists(entity))
        {
            entity.State = VanillaContraptionStates.TESLA_COIL_ATTACK;
            timer.ResetTime(CHARGE_TIME);
            entity.PlaySound(VanillaSoundID.teslaPower);
        }
        else
        {
            // With nobody in reach it looks again after 7 frames instead of a whole cooldown, so a
            // newcomer isn't kept waiting for long.
            timer.Frame = RETRY_TIME;
        }
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var attacking = entity.State == VanillaContraptionStates.TESLA_COIL_ATTACK;
        entity.SetAnimationBool("Attacking", attacking);
        entity.SetAnimationBool("ShowArc", !attacking && !entity.IsAIFrozen());
        entity.SetAnimationFloat("AttackSpeed", entity.GetAttackSpeed());
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.PlaySound(VanillaSoundID.lightningAttack);
        var cloud = entity.Position + Vector3.Up * CLOUD_HEIGHT;
        entity.SpawnWithParams(VanillaEffectID.thunderCloud, cloud);
        CreateArc(entity, entity.Position + ARC_OFFSET, cloud);
    }

    /// <summary>The highest is struck: who flies, then who is near.</summary>
    public static float GetTargetPriority(Entity self, Entity target)
    {
        // Distance is measured flat, so height doesn't make a flyer count as farther away.
        var distance = ((target.Position - self.Position) with { Y = 0 }).Magnitude;
        // A flyer 150 away gets 300 - 150 = 150, while a ground target 10 away gets -10. The bonus
        // is larger than the detector's 160, so flyers go first and nearness decides among equals.
        return target.Position.Y > self.Position.Y + FLYING_HEIGHT ? FLYING_PRIORITY - distance : -distance;
    }

    private void Strike(Entity entity)
    {
        // The target may have left during the charge. Then there is no shock, arc or sound.
        if (detector.DetectEntityWithTheMost(entity, target => GetTargetPriority(entity, target)) is not { } target)
            return;
        var point = target.Position;
        // A target below the ground is struck at ground level. That still passes the ground test
        // in Shock, so the strike can spread over water.
        point = point with { Y = MathF.Max(point.Y, entity.Level.GetGroundY(point)) };
        Shock(entity, entity.GetDamage(), entity.GetFaction(), SHOCK_RADIUS, point);
        CreateArc(entity, entity.Position + ARC_OFFSET, point);
        entity.PlaySound(VanillaSoundID.teslaAttack);
    }

    /// <summary>
    /// The timer is kept on the entity under ID, so each coil has its own.
    /// </summary>
    public static FrameTimer? GetAttackTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_ATTACK_TIMER);
    public static void SetAttackTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_ATTACK_TIMER, timer);
}
