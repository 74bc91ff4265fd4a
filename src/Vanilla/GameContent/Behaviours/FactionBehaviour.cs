/*
 * Flips the entity according to its faction, through a modifier that reads a field refreshed at
 * Init and on each update, so a change of side shows at the next update.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Looks at the other side, whichever it fights for.</summary>
[AutoEntityBehaviourDefinition("faction")]
public class FactionBehaviour : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<bool> PROP_FLIP_X = new("FlipX");

    public FactionBehaviour(string nsp, string name) : base(nsp, name) =>
        AddModifier(new BooleanModifier(EngineEntityProps.FLIP_X, PROP_FLIP_X, 0));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        UpdateFacing(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        UpdateFacing(entity);
    }

    /// <summary>
    /// The comparison binds before the ^, so a model that faces left by default swaps both results:
    /// flipped for the left faction, unflipped for others.
    /// </summary>
    private static void UpdateFacing(Entity entity) =>
        entity.SetBehaviourField(PROP_FLIP_X, entity.GetFaction() != entity.Level.Option.LeftFaction ^ entity.FaceLeftAtDefault());
}
