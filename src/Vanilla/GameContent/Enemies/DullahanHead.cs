namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Goes its own way, but who charms the one charms the other.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.dullahanHead)]
public class DullahanHead : AIEntityBehaviour
{
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_BODY = new("Body");

    private const float FLY_HEIGHT = 20;

    public DullahanHead(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.POST_APPLY_STATUS_EFFECT, PostCharmed, 0, filter: VanillaBuffID.Entity.charm);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        FlyBuff.AddToEntity(entity, FLY_HEIGHT);
    }

    private static void PostCharmed(VanillaLevelCallbacks.PostApplyStatusEffectParams param, CallbackResult result)
    {
        if (param.entity.IsEntityOf(VanillaEnemyID.dullahanHead) && GetBody(param.entity) is { } body && body.ExistsAndAlive())
            CharmBuff.CloneCharm(param.buff, body);
    }

    public static Entity? GetBody(Entity entity) => entity.GetBehaviourField(PROP_BODY)?.GetEntity(entity.Level);
    public static void SetBody(Entity entity, Entity? value) => entity.SetBehaviourField(PROP_BODY, new EntityID(value));
}
