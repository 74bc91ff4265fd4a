namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

[AutoEntityBehaviourDefinition(VanillaContraptionNames.dispenser)]
public class Dispenser(string nsp, string name) : DispenserFamily(nsp, name)
{
    public static readonly NamespaceID ID = VanillaContraptionID.dispenser;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EVOCATION_TIMER = new("EvocationTimer");

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
        SetEvocationTimer(entity, new FrameTimer(RapidEvocation.DURATION));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (!entity.IsEvoked())
            ShootTick(entity);
        else if (GetEvocationTimer(entity) is { } timer && RapidEvocation.Update(this, entity, timer))
            RapidEvocation.End(entity);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        RapidEvocation.Start(entity, GetEvocationTimer(entity));
    }

    public static FrameTimer? GetEvocationTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_EVOCATION_TIMER);
    public static void SetEvocationTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_EVOCATION_TIMER, timer);
}
