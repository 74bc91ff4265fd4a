namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

/// <summary>Swallows one enemy whole and is gone. Evoked, it lets out a ghast of its own.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.magichest)]
public class Magichest(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public const int STATE_IDLE = 0;
    public const int STATE_OPEN = 10000;
    public const int STATE_EAT = 10001;
    public const int STATE_LOMS = 10002;
    public const int STATE_CLOSE = 10003;

    public static readonly NamespaceID ID = VanillaContraptionID.magichest;
    public static readonly VanillaEntityPropertyMeta<bool> PROP_FLASH_VISIBLE = new("FlashVisible");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("StateTimer");

    private const int OPEN_TIME = 15;
    private const int EAT_TIME = 30;
    private const int LOMS_TIME = 90;
    private const int GHAST_FRAME = 30;

    private static readonly Color smokeTint = new(1, 0.8f, 1, 1);

    private readonly Detector openDetector = new MagichestDetector(40);
    private readonly Detector eatDetector = new MagichestDetector(0);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStateTimer(entity, new FrameTimer());
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (GetStateTimer(entity) is not { } timer)
            return;
        if (entity.IsEvoked())
            EvokedUpdate(entity, timer);
        else
            AttackUpdate(entity, timer);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetAnimationBool("Open", IsOpen(entity));
        entity.SetAnimationBool("Flash", GetFlashVisible(entity));
    }

    public override bool CanEvoke(Entity entity) => entity.State is STATE_IDLE or STATE_OPEN && base.CanEvoke(entity);

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SetEvoked(true);
    }

    public bool IsOpen(Entity entity) => entity.State is >= STATE_OPEN and <= STATE_LOMS;

    public static void Eat(Entity chest, Entity target)
    {
        chest.SetModelProperty("FlashScale", target.GetScaledSize());
        chest.SetModelProperty("FlashSourcePosition", target.GetCenter());
        target.RemoveDie();
        SetFlashVisible(chest, true);
        chest.AddBuff<MagichestInvincibleBuff>();
        chest.PlaySound(VanillaSoundID.magical);
    }

    private void AttackUpdate(Entity entity, FrameTimer timer)
    {
        switch (entity.State)
        {
            case STATE_IDLE when openDetector.DetectExists(entity):
                Enter(entity, STATE_OPEN, VanillaSoundID.chestOpen);
                timer.ResetTime(OPEN_TIME);
                break;
            case STATE_OPEN:
                if (!openDetector.DetectExists(entity))
                    Enter(entity, STATE_IDLE, VanillaSoundID.chestClose);
                else if (timer.RunToExpired())
                    TryEat(entity, timer);
                break;
            case STATE_EAT when timer.RunToExpired():
                Enter(entity, STATE_CLOSE, VanillaSoundID.chestClose);
                timer.ResetTime(EAT_TIME);
                break;
            case STATE_CLOSE when timer.RunToExpired():
                Vanish(entity);
                break;
        }
    }

    private void TryEat(Entity entity, FrameTimer timer)
    {
        if (eatDetector.DetectEntityWithTheLeast(entity, target => Vector3.Distance(target.GetCenter(), entity.Position)) is not { } target)
            return;
        Eat(entity, target);
        entity.State = STATE_EAT;
        timer.ResetTime(EAT_TIME);
    }

    private static void Vanish(Entity entity)
    {
        if (!entity.Level.IsIZombie())
            entity.Spawn(VanillaPickupID.starshard, entity.Position);
        entity.Remove();
        entity.Spawn(VanillaEffectID.smokeCluster, entity.GetCenter())?.SetTint(smokeTint);
    }

    private static void EvokedUpdate(Entity entity, FrameTimer timer)
    {
        switch (entity.State)
        {
            case STATE_IDLE:
                Enter(entity, STATE_OPEN, VanillaSoundID.chestOpen);
                timer.ResetTime(OPEN_TIME);
                break;
            case STATE_OPEN when timer.RunToExpired():
                entity.State = STATE_LOMS;
                timer.ResetTime(LOMS_TIME);
                entity.TriggerAnimation("Loms");
                break;
            case STATE_LOMS:
                timer.Run();
                if (timer.PassedFrame(GHAST_FRAME))
                {
                    entity.SpawnWithParams(VanillaEnemyID.ghast, entity.GetCenter());
                    entity.PlaySound(VanillaSoundID.fireCharge);
                }
                if (!timer.Expired)
                    break;
                Enter(entity, STATE_IDLE, VanillaSoundID.chestClose);
                entity.SetEvoked(false);
                break;
        }
    }

    private static void Enter(Entity entity, int state, NamespaceID sound)
    {
        entity.State = state;
        entity.PlaySound(sound);
    }

    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_STATE_TIMER, timer);
    public static bool GetFlashVisible(Entity entity) => entity.GetBehaviourField(ID, PROP_FLASH_VISIBLE);
    public static void SetFlashVisible(Entity entity, bool value) => entity.SetBehaviourField(ID, PROP_FLASH_VISIBLE, value);
}
