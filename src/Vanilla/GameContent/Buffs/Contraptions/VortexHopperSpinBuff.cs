namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Sinks, and takes every swimmer around with it.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.vortexHopperSpin)]
public class VortexHopperSpinBuff : BuffDefinition
{
    private const float GONE_HEIGHT = -48;
    private const float GROUND_LIMIT_OFFSET = -100;

    private static readonly DamageEffectList drownEffects = new(VanillaDamageEffects.DROWN, VanillaDamageEffects.NO_DEATH_EFFECTS);

    public VortexHopperSpinBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.CAN_DEACTIVE, false, 0));
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Multiply, 0, 0));
        // On a lily pad it would spin for ever.
        AddModifier(new FloatModifier(EngineEntityProps.GROUND_LIMIT_OFFSET, NumberOperator.Add, GROUND_LIMIT_OFFSET, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        if (buff.GetEntity() is { } hopper)
            DragEnemiesNearby(hopper);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } hopper)
            return;
        DragEnemiesNearby(hopper);
        hopper.Velocity = hopper.Velocity with { Y = -1 };
        if (hopper.GetRelativeY() <= GONE_HEIGHT)
            hopper.Remove();
    }

    public static void DragEnemiesNearby(Entity hopper)
    {
        using var lease = ListPool<Entity>.Rent(out var enemies);
        hopper.Level.FindEntitiesNonAlloc(
            target => target.Type == EntityTypes.ENEMY && IsValidEnemy(hopper, target) && IsInRange(hopper, target), enemies);
        foreach (var enemy in enemies)
            DragEnemy(hopper, enemy);
    }

    public static void DragEnemy(Entity hopper, Entity enemy)
    {
        if (enemy.IsDead || enemy.HasBuff<VortexHopperDragBuff>() || enemy.ImmuneVortex())
            return;
        enemy.Die(drownEffects, hopper);
        var offset = GetGroundOffset(hopper, enemy);
        var drag = enemy.NewBuff<VortexHopperDragBuff>();
        drag.SetProperty(VortexHopperDragBuff.PROP_CENTER, hopper.Position with { Y = hopper.GetGroundY() });
        drag.SetProperty(VortexHopperDragBuff.PROP_RADIUS, offset.Magnitude);
        drag.SetProperty(VortexHopperDragBuff.PROP_ANGLE, float.RadiansToDegrees(MathF.Atan2(offset.Y, offset.X)));
        enemy.AddBuff(drag);
    }

    public static bool IsValidEnemy(Entity hopper, Entity target) => !target.IsDead && hopper.IsHostile(target) && target.IsInWater();
    public static bool IsInRange(Entity hopper, Entity target) => GetGroundOffset(hopper, target).Magnitude < hopper.GetRange();

    private static Vector2 GetGroundOffset(Entity hopper, Entity target) =>
        new(target.Position.X - hopper.Position.X, target.Position.Z - hopper.Position.Z);
}
