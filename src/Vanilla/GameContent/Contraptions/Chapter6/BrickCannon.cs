namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Loads by itself. The player says where the missile comes down.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.brickCannon)]
public partial class BrickCannon(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const int STATE_IDLE = 0;
    public const int STATE_RELOAD = 10000;
    public const int STATE_LAUNCH = 10001;
    public const float START_RELOAD_TIME_SECONDS = 5;

    public static readonly NamespaceID ID = VanillaContraptionID.brickCannon;
    public static readonly VanillaEntityPropertyMeta<bool> PROP_DANGER = new("danger");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_NO_MISSILE = new("no_missile");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_TARGET_POSITION = new("target_position");

    private static readonly BrickCannonStateMachine stateMachine = new();

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetNoMissile(entity, true);
        stateMachine.Init(entity);
        stateMachine.StartState(entity, STATE_IDLE);
        stateMachine.GetStateTimer(entity).Frame = Ticks.FromSeconds(START_RELOAD_TIME_SECONDS);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        stateMachine.UpdateAI(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        stateMachine.UpdateLogic(entity);
        var speed = entity.IsAIFrozen() ? 0 : 1;
        entity.SetModelProperty("NoMissile", HasNoMissile(entity));
        entity.SetAnimationBool("Danger", IsDanger(entity));
        entity.SetAnimationInt("BodyState", GetAnimationBodyState(entity));
        entity.SetAnimationFloat("AnimationSpeed", speed);
        entity.SetAnimationFloat("AnimationAttackSpeed", speed * entity.GetAttackSpeed());
    }

    public static void Launch(Entity entity, Vector3 target)
    {
        stateMachine.StartState(entity, STATE_LAUNCH);
        SetTargetPosition(entity, target);
    }

    public static void ReloadImmediate(Entity entity)
    {
        if (HasNoMissile(entity) && entity.State == STATE_IDLE)
            stateMachine.GetStateTimer(entity).Frame = 0;
    }

    public static int GetAnimationBodyState(Entity entity) => entity.State switch
    {
        STATE_RELOAD => 1,
        STATE_LAUNCH => 2,
        _ => 0,
    };

    public static bool HasNoMissile(Entity entity) => entity.GetBehaviourField(ID, PROP_NO_MISSILE);
    public static void SetNoMissile(Entity entity, bool value) => entity.SetBehaviourField(ID, PROP_NO_MISSILE, value);
    public static bool IsDanger(Entity entity) => entity.GetBehaviourField(ID, PROP_DANGER);
    public static void SetDanger(Entity entity, bool value) => entity.SetBehaviourField(ID, PROP_DANGER, value);
    public static Vector3 GetTargetPosition(Entity entity) => entity.GetBehaviourField(ID, PROP_TARGET_POSITION);
    public static void SetTargetPosition(Entity entity, Vector3 value) => entity.SetBehaviourField(ID, PROP_TARGET_POSITION, value);
}
