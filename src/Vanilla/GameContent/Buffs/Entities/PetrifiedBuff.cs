/*
 * Freezes an entity and turns its shell to stone until a timer ends. The constructor sets up the
 * modifiers that hold meanwhile, PostUpdate runs the timer, and PostRemove shows the stone falling
 * off. Death while petrified is answered separately by PostEntityDeath. The timer starts at zero,
 * so SetTime or MaxTime has to follow the adding of the buff.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Is stone for a while, and crumbles when broken.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.petrified)]
public class PetrifiedBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");

    public PetrifiedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_ROOT, VanillaModelKeys.petrifiedFeet, VanillaModelID.petrifiedFeet);
        AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));
        // A petrified entity that dies is removed without the usual death effects; PostEntityDeath
        // supplies fragments and sound instead.
        AddModifier(new BooleanModifier(LogicEntityProps.REMOVE_ON_DEATH, true, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.NO_DEATH_EFFECTS, true, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.KILL_BY_PICKAXE, true, 0));
        AddModifier(new NamespaceIDModifier(EngineEntityProps.SHELL, SetOperator.Set, VanillaShellID.stone, 0));
        // Multiplying by zero stops the animation, just as AI_FROZEN stops the behaviour.
        AddModifier(new FloatModifier(LogicEntityProps.ANIMATION_SPEED, NumberOperator.Multiply, 0, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.HSV_OFFSET, NumberOperator.Add, new Vector3(0, -100, 0), 0));
        AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, static (param, _) => PostEntityDeath(param.entity));
    }

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.RunTimerOrRemove(PROP_TIMER) && !buff.GetEntity().ExistsAndAlive())
            buff.Remove();
    }

    public override void PostRemove(Buff buff)
    {
        base.PostRemove(buff);
        // Skips the shards when the buff goes because the entity itself is gone.
        if (buff.GetEntity() is not { } entity || !entity.Exists())
            return;
        entity.Spawn(VanillaEffectID.petrifiedShards, entity.Position);
        entity.PlaySound(VanillaSoundID.rockCrumble);
    }

    private static void PostEntityDeath(Entity entity)
    {
        // The trigger also reports deaths of entities that aren't petrified.
        if (!entity.HasBuff<PetrifiedBuff>())
            return;
        entity.CreateFragmentAndPlay(entity.GetCenter(), VanillaFragmentID.furnace);
        entity.PlaySound(VanillaSoundID.rockCrumble);
    }

    /// <summary>
    /// Replaces the time, so it can also shorten it, and does nothing without a timer; MaxTime is
    /// for extending.
    /// </summary>
    public static void SetTime(Buff buff, int value) => buff.GetProperty(PROP_TIMER)?.ResetTime(value);
    public static void MaxTime(Buff buff, int value) => buff.LengthenTimer(PROP_TIMER, value);
}
