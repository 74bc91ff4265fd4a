/*
 * Turns a head towards the pointer and fires a fan of projectiles while the pointer is held.
 * UpdateAI aims first, so that Shoot uses the direction of the same tick, and then lets the recoil
 * fade. UpdateLogic passes direction and recoil to the animation and turns the rapid level into an
 * attack speed bonus, which the modifier added in the constructor reads. Timer, direction, levels
 * and recoil are kept in fields of the entity, not in this object.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Special;

/// <summary>Looks where the player points, and shoots while the player holds.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.snipenser)]
public class Snipenser : AIEntityBehaviour
{
    public const int FRAME_COUNT = 24;
    /// <summary>
    /// Half of one step when 24 steps make a circle: 360 / 24 / 2.
    /// </summary>
    public const float SPRITE_ANGLE_OFFSET = 7.5f;
    /// <summary>
    /// At the maximum of 4 levels the addition is 1.
    /// </summary>
    public const float ATTACK_SPEED_PER_RAPID_LEVEL = 0.25f;
    public const float ANGLE_PER_SPREAD = 5;
    public const int MAX_RAPID_LEVEL = 4;
    public const int MAX_SPREAD_LEVEL = 4;

    public static readonly NamespaceID ID = VanillaContraptionID.snipenser;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_SHOOT_TIMER = new("shoot_timer");
    public static readonly VanillaEntityPropertyMeta<float> PROP_DIRECTION = new("direction");
    public static readonly VanillaEntityPropertyMeta<int> PROP_RAPID_LEVEL = new("rapid_level");
    public static readonly VanillaEntityPropertyMeta<float> PROP_ATTACK_SPEED_ADDITION = new("attack_speed_addition");
    public static readonly VanillaEntityPropertyMeta<int> PROP_SPREAD_LEVEL = new("spread_level");
    public static readonly VanillaEntityPropertyMeta<Vector2> PROP_HEAD_OFFSET = new("head_offset");

    private const int SHOOT_TIME = 10;
    private const float RECOIL_DAMPING = 0.5f;
    private static readonly Vector3 projectileSize = Vector3.One * 32;

    public Snipenser(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.AddMultiple, PROP_ATTACK_SPEED_ADDITION, 0));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetShootTimer(entity, new FrameTimer(SHOOT_TIME));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        Aim(entity);
        // The timer runs before the pointer is asked, so it also counts while nobody fires, and
        // the first shot can come at once. Only a shot resets it.
        if (GetShootTimer(entity) is { } timer && timer.RunToExpired(entity.GetAttackSpeed()) && IsFiring())
        {
            Shoot(entity);
            timer.Reset();
        }
        SetHeadOffset(entity, Ticks.SmoothDamp(GetHeadOffset(entity), Vector2.Zero, RECOIL_DAMPING));
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var offset = GetHeadOffset(entity);
        entity.SetAnimationFloat("HeadOffsetX", offset.X);
        entity.SetAnimationFloat("HeadOffsetY", offset.Y);
        var direction = GetDirection(entity);
        // Facing left mirrors the angle, so 180 becomes 0. The half step is taken off before
        // wrapping: direction 0 facing right gives 352.5 / 360, about 0.98.
        entity.SetAnimationFloat("HeadSprite", Turn((entity.IsFacingLeft() ? 180 - direction : direction) - SPRITE_ANGLE_OFFSET) / 360);
        // A new rapid level changes the attack speed only once this line has run again.
        entity.SetBehaviourField(ID, PROP_ATTACK_SPEED_ADDITION, GetRapidLevel(entity) * ATTACK_SPEED_PER_RAPID_LEVEL);
    }

    public static void Shoot(Entity entity)
    {
        var angle = GetDirection(entity);
        var direction = Vector2.Right.RotateClockwise(angle);
        // Recoil throws the head one unit against the shot.
        SetHeadOffset(entity, -direction);

        var offset = entity.GetShotOffset();
        // The muzzle turns with the head on the ground plane, X and Z; its height stays.
        var turned = new Vector2(offset.X, offset.Z).RotateClockwise(angle);
        var origin = entity.Position + new Vector3(turned.X, offset.Y, turned.Y);
        // Only the speed is taken; the direction comes from the aim.
        var speed = entity.GetShotVelocity().Magnitude;
        var spread = GetSpreadLevel(entity);
        for (var i = 0; i <= spread; i++)
        {
            // The fan is centred on the aim: level 0 gives one shot at 0 degrees, level 1 two at
            // -2.5 and 2.5, level 2 three at -5, 0 and 5.
            var shot = direction.RotateClockwise(i * ANGLE_PER_SPREAD - spread * ANGLE_PER_SPREAD / 2);
            var param = entity.GetShootParams();
            param.position = origin;
            param.velocity = new Vector3(shot.X, 0, shot.Y) * speed;
            param.spawnParam.SetProperty(EngineEntityProps.SIZE, projectileSize);
            entity.ShootProjectile(param);
        }
    }

    private static void Aim(Entity entity)
    {
        // Without a pointer position the last direction stays.
        if (!Global.Input.TryGetPointerScreenPosition(out var screenPosition))
            return;
        var difference = entity.Level.ScreenToLawnPositionByY(screenPosition, entity.Position.Y) - entity.Position;
        // Clockwise as the player sees it, where depth goes up the screen.
        var angle = difference is { X: 0, Z: 0 } ? 0 : -float.RadiansToDegrees(MathF.Atan2(difference.Z, difference.X));
        SetDirection(entity, Turn(angle));
    }

    private static bool IsFiring() => Global.Input.IsPointerHolding(PointerTypes.MOUSE, 0) || Global.Input.IsPointerHolding(PointerTypes.TOUCH, 0);

    /// <summary>
    /// Brings an angle into a single positive turn: -90 / 360 floors to -1, so -90 becomes 270.
    /// </summary>
    private static float Turn(float angle) => angle - MathF.Floor(angle / 360) * 360;

    public static bool CanUpgradeRapid(Entity entity) => GetRapidLevel(entity) < MAX_RAPID_LEVEL;
    /// <summary>
    /// Does not look at the maximum, so CanUpgradeRapid must be asked first.
    /// </summary>
    public static void UpgradeRapid(Entity entity) => SetRapidLevel(entity, GetRapidLevel(entity) + 1);
    public static int GetRapidLevel(Entity entity) => entity.GetBehaviourField(ID, PROP_RAPID_LEVEL);
    public static void SetRapidLevel(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_RAPID_LEVEL, value);
    public static bool CanUpgradeSpread(Entity entity) => GetSpreadLevel(entity) < MAX_SPREAD_LEVEL;
    /// <summary>
    /// As with the rapid level, the limit is the caller's to check.
    /// </summary>
    public static void UpgradeSpread(Entity entity) => SetSpreadLevel(entity, GetSpreadLevel(entity) + 1);
    public static int GetSpreadLevel(Entity entity) => entity.GetBehaviourField(ID, PROP_SPREAD_LEVEL);
    public static void SetSpreadLevel(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_SPREAD_LEVEL, value);
    public static float GetDirection(Entity entity) => entity.GetBehaviourField(ID, PROP_DIRECTION);
    public static void SetDirection(Entity entity, float value) => entity.SetBehaviourField(ID, PROP_DIRECTION, value);
    public static Vector2 GetHeadOffset(Entity entity) => entity.GetBehaviourField(ID, PROP_HEAD_OFFSET);
    public static void SetHeadOffset(Entity entity, Vector2 value) => entity.SetBehaviourField(ID, PROP_HEAD_OFFSET, value);
    public static FrameTimer? GetShootTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_SHOOT_TIMER);
    public static void SetShootTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_SHOOT_TIMER, timer);
}
