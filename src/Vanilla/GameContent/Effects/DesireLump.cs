/*
 * The lump stores where it was spawned and recomputes its place on an arc from its timeout each
 * tick, so it follows a pot that moves. If the pot is gone, the lump is removed without delivering
 * anything.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Flies to the desire pot that asked for it.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.desireLump)]
public class DesireLump(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_START_POSITION = new("StartPosition");
    private const float MIN_TOP = 200;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStartPosition(entity, entity.Position);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.Parent is not { } pot || !pot.ExistsAndAlive())
        {
            entity.Remove();
            return;
        }
        var (start, target) = (GetStartPosition(entity), pot.GetCenter());
        // With a maximum of 40 and 10 left, time is 0.75. A maximum of 0 counts as arrived, which
        // avoids dividing by it.
        var time = entity.GetMaxTimeout() is > 0 and var max ? 1 - entity.Timeout / (float)max : 1;
        // The top is kept above both ends, and at least at 200.
        var top = MathF.Max(MathF.Max(start.Y, target.Y) + 1, MIN_TOP);
        entity.Position = Vector3.Lerp(start, target, time) with { Y = MathTool.LerpParabolla(start.Y, target.Y, top, time) };
        if (entity.Timeout < 1)
            DesirePot.DuplicateStarshard(pot);
    }

    public static Vector3 GetStartPosition(Entity entity) => entity.GetBehaviourField(PROP_START_POSITION);
    public static void SetStartPosition(Entity entity, Vector3 value) => entity.SetBehaviourField(PROP_START_POSITION, value);
}
