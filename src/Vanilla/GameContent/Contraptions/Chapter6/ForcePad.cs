namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Pushes whatever crosses it the way its arrow points. Evoked, it lifts enemies for the player to put elsewhere.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.forcePad)]
public partial class ForcePad : ContraptionBehaviour
{
    public const float DRAG_RADIUS = 150;
    public const int MAX_DRAG_TIMEOUT = 150;
    public const float AFFECT_HEIGHT = 64;
    public const float MOVE_ENEMY_SPEED = 0.233333f;
    public const float PROJECTILE_SPEED_BOOST = 1;
    public const int DIRECTION_RIGHT = 0;
    public const int DIRECTION_DOWN = 1;
    public const int DIRECTION_LEFT = 2;
    public const int DIRECTION_UP = 3;

    public static readonly NamespaceID ID = VanillaContraptionID.forcePad;
    public static readonly VanillaEntityPropertyMeta<int> PROP_PAD_DIRECTION = new("PadDirection");
    public static readonly VanillaEntityPropertyMeta<List<EntityID>> PROP_AFFECTED_ENTITIES = new("AffectedEntities");

    private const int DIRECTION_COUNT = 4;
    private const int ANIMATION_EVOKED = 4;
    private const int FLASH_TIME = 15;

    private readonly Detector enemyDetector = new ForcePadDetector(EntityCollisionHelper.MASK_ENEMY, AFFECT_HEIGHT, 1);
    private readonly Detector projectileDetector = new ForcePadDetector(EntityCollisionHelper.MASK_PROJECTILE, AFFECT_HEIGHT, 0.5f);

    public ForcePad(string nsp, string name) : base(nsp, name)
    {
        AddAura(new DragAura());
        AddTrigger(LogicLevelCallbacks.POST_RESUME, PostResume);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        UpdateGeneralAbility(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        if (entity.IsEvoked())
            EvokedUpdate(entity);
        entity.SetAnimationBool("IsOn", !entity.IsAIFrozen());
        entity.SetAnimationInt("ForceState", GetAnimationState(entity));
    }

    protected override void OnTrigger(Entity entity)
    {
        base.OnTrigger(entity);
        SetPadDirection(entity, (GetPadDirection(entity) + 1) % DIRECTION_COUNT);
        // Everybody on it is new to the new direction.
        GetAffectedEntities(entity)?.Clear();
        WhiteFlashBuff.AddToEntity(entity, FLASH_TIME);
        entity.PlaySound(VanillaSoundID.wakeup);
    }

    private void UpdateGeneralAbility(Entity pad)
    {
        if (GetAffectedEntities(pad) is not { } affected)
            SetAffectedEntities(pad, affected = []);
        using var lease = ListPool<Entity>.Rent(out var detectBuffer);
        enemyDetector.DetectEntities(pad, detectBuffer);
        projectileDetector.DetectEntities(pad, detectBuffer);
        foreach (var target in detectBuffer)
        {
            var start = !affected.Exists(id => id.IsEntity(target));
            if (start)
                affected.Add(new EntityID(target));
            AffectEntity(pad, target, start);
        }
        affected.RemoveAll(id => id.GetEntity(pad.Level) is not { Removed: false } entity || !detectBuffer.Contains(entity));
    }

    private static void AffectEntity(Entity pad, Entity target, bool start)
    {
        if (target.Type == EntityTypes.PROJECTILE)
            AffectProjectile(pad, target, start);
        else if (target.Type == EntityTypes.ENEMY)
            AffectEnemyWalkedOn(pad, target, start);
    }

    private static void AffectEnemyWalkedOn(Entity pad, Entity target, bool start)
    {
        switch (GetPadDirection(pad))
        {
            case DIRECTION_RIGHT:
                target.Position += Vector3.Right * MOVE_ENEMY_SPEED;
                break;
            case DIRECTION_LEFT:
                target.Position += Vector3.Left * MOVE_ENEMY_SPEED;
                break;
            case DIRECTION_DOWN when start:
                target.StartChangingLane(pad.GetLane() + 1);
                break;
            case DIRECTION_UP when start:
                target.StartChangingLane(pad.GetLane() - 1);
                break;
        }
    }

    private static void AffectProjectile(Entity pad, Entity projectile, bool start)
    {
        if (!start)
            return;
        var direction = GetDirectionVector(pad);
        if (Vector3.Dot(projectile.Velocity, direction) > 0)
        {
            if (!projectile.HasBuff<ProjectileKnockbackBuff>())
                projectile.AddBuff<ProjectileKnockbackBuff>();
            projectile.Velocity += direction * PROJECTILE_SPEED_BOOST;
            return;
        }
        projectile.Velocity = direction * projectile.Velocity.Magnitude;
        projectile.StopChangingLane();
    }

    private static Vector3 GetDirectionVector(Entity pad) => GetPadDirection(pad) switch
    {
        DIRECTION_DOWN => Vector3.Back,
        DIRECTION_LEFT => -pad.GetFacingDirection(),
        DIRECTION_UP => Vector3.Forward,
        _ => pad.GetFacingDirection(),
    };

    public static int GetAnimationState(Entity pad) => pad.IsEvoked() ? ANIMATION_EVOKED : GetPadDirection(pad);
    public static int GetPadDirection(Entity pad) => pad.GetBehaviourField(ID, PROP_PAD_DIRECTION);
    public static void SetPadDirection(Entity pad, int value) => pad.SetBehaviourField(ID, PROP_PAD_DIRECTION, value);
    public static List<EntityID>? GetAffectedEntities(Entity pad) => pad.GetBehaviourField(ID, PROP_AFFECTED_ENTITIES);
    public static void SetAffectedEntities(Entity pad, List<EntityID>? value) => pad.SetBehaviourField(ID, PROP_AFFECTED_ENTITIES, value);
}
