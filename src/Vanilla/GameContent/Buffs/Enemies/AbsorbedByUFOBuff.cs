namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Pickup.absorbedByUFO)]
public class AbsorbedByUFOBuff : BuffDefinition
{
    public const float ABSORB_SPEED = 10;
    public const float ABSORB_DISTANCE = 20;
    public const float SQR_ABSORB_DISTANCE = ABSORB_DISTANCE * ABSORB_DISTANCE;
    public const float MOVE_FACTOR = 0.2f;

    public static readonly VanillaBuffPropertyMeta<EntityID> PROP_UFO = new("ufo");
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");

    public AbsorbedByUFOBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Multiply, 0, 0));
        AddModifier(new BooleanModifier(VanillaPickupProps.NO_COLLECT, true, 0));
        AddModifier(new BooleanModifier(VanillaPickupProps.NO_LIMIT_IN_SCREEN, true, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } pickup)
            return;
        if (GetUFOID(buff)?.GetEntity(buff.Level) is not { } ufo || !ufo.ExistsAndAlive())
        {
            buff.Remove();
            return;
        }

        var way = ufo.Position - pickup.Position;
        pickup.Velocity = pickup.Velocity * (1 - MOVE_FACTOR) + way.Normalized * (ABSORB_SPEED * MOVE_FACTOR);
        if (way.SqrMagnitude > SQR_ABSORB_DISTANCE)
            return;
        pickup.Remove();
        buff.Remove();
        UFOBehaviourBlue.AddAbsorbedEntityID(ufo, pickup.GetDefinitionID());
    }

    public static EntityID? GetUFOID(Buff buff) => buff.GetProperty(PROP_UFO);
    public static void SetUFOID(Buff buff, EntityID? value) => buff.SetProperty(PROP_UFO, value);
}
