namespace Lumo.Vanilla.GameContent.Carts;

/// <summary>Its load wakes up on the way, and fights for the player.</summary>
[AutoEntityBehaviourDefinition(VanillaCartNames.corpseCart)]
public class CorpseCart(string nsp, string name) : CartBehaviour(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_RELEASE_ZOMBIE_TIMER = new("release_zombie_timer");

    private const float RELEASE_SECONDS = 0.5f;

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.IsCartTriggered())
            return;
        var timer = entity.GetBehaviourField(PROP_RELEASE_ZOMBIE_TIMER);
        if (timer is null)
            entity.SetBehaviourField(PROP_RELEASE_ZOMBIE_TIMER, timer = TimerHelper.NewSecondTimer(RELEASE_SECONDS));
        if (!timer.RunToExpired())
            return;
        entity.SpawnWithParams(VanillaEnemyID.zombie, entity.Position);
        timer.Reset();
    }
}
