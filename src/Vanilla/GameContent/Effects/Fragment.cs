/*
 * Emits particles in the look of the parent entity, in bursts fed by AddEmitSpeed. Callers add to
 * the speed between updates; Update passes the sum to the model and sets it back to 0, so an
 * amount counts for one update only. While the parent exists the effect follows it, and afterwards
 * it stays where it is and runs out.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Throws the splinters of what is hit.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.fragment)]
public class Fragment(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public static readonly NamespaceID ID = VanillaEffectID.fragment;
    public static readonly VanillaEntityPropertyMeta<NamespaceID> PROP_FRAGMENT_ID = new("fragment_id");
    public static readonly VanillaEntityPropertyMeta<float> PROP_EMIT_SPEED = new("EmitSpeed");

    private const int REMAINING_TIME = 30;

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.Parent?.Exists() == true)
        {
            // Renewed on each update with a parent, so the last splinters get 30 ticks once the
            // parent is gone.
            entity.Timeout = REMAINING_TIME;
            entity.Position = entity.Parent.Position;
            UpdateFragmentID(entity);
        }

        entity.SetModelProperty("EmitSpeed", GetEmitSpeed(entity));
        SetEmitSpeed(entity, 0);
    }

    public static void UpdateFragmentID(Entity entity)
    {
        // The parent's own fragment ID wins and its definition ID is the fallback; with no parent
        // the result is null.
        var id = entity.Parent is { } parent ? parent.GetFragmentID() ?? parent.GetDefinitionID() : null;
        if (id != GetFragmentID(entity))
            SetFragmentID(entity, id);
    }

    public static NamespaceID? GetFragmentID(Entity entity) => entity.GetBehaviourField(PROP_FRAGMENT_ID);

    public static void SetFragmentID(Entity entity, NamespaceID? value)
    {
        // Field and model change together, because UpdateFragmentID compares against the field
        // alone to decide whether the model needs a new ID.
        entity.SetBehaviourField(PROP_FRAGMENT_ID, value);
        entity.SetModelProperty("FragmentID", value);
    }

    public static void AddEmitSpeed(Entity entity, float value) => SetEmitSpeed(entity, GetEmitSpeed(entity) + value);
    public static float GetEmitSpeed(Entity entity) => entity.GetBehaviourField(PROP_EMIT_SPEED);
    public static void SetEmitSpeed(Entity entity, float value) => entity.SetBehaviourField(PROP_EMIT_SPEED, value);
}
