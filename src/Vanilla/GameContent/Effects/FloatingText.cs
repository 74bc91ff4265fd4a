/*
 * Shows a text whose model climbs while the entity's timeout runs down. Text and tint are copied
 * to the model at Init and again on each Update, so a text set after spawning appears with the
 * next update. The climb is written straight to the model position offset, while the offset field
 * is added on top by a modifier, so a caller can shift the text without disturbing the climb.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Words that rise from who speaks them.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.floatingText)]
public class FloatingText : EffectBehaviour
{
    public static readonly VanillaEntityPropertyMeta<string> PROP_TEXT = new("Text");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_MODEL_OFFSET = new("model_offset");

    private const float RISE = 10;

    public FloatingText(string nsp, string name) : base(nsp, name) =>
        AddModifier(new Vector3Modifier(EngineEntityProps.MODEL_POSITION_OFFSET, NumberOperator.Add, PROP_MODEL_OFFSET, 0));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        UpdateModel(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        UpdateModel(entity);
        // With 15 of 60 ticks left, remaining is 0.25 and the rise is 7.5. Without a maximum
        // timeout remaining is 0, so the text stands at the full 10 from the start.
        var remaining = entity.GetMaxTimeout() > 0 ? entity.Timeout / (float)entity.GetMaxTimeout() : 0;
        entity.SetModelPositionOffset(new Vector3(0, 0, RISE * (1 - Math.Clamp(remaining, 0, 1))));
    }

    private static void UpdateModel(Entity entity)
    {
        entity.SetModelProperty("Color", entity.GetTint());
        entity.SetModelProperty("Text", GetText(entity));
    }

    public static string? GetText(Entity entity) => entity.GetBehaviourField(PROP_TEXT);
    public static void SetText(Entity entity, string? value) => entity.SetBehaviourField(PROP_TEXT, value);
    public static Vector3 GetModelOffset(Entity entity) => entity.GetBehaviourField(PROP_MODEL_OFFSET);
    public static void SetModelOffset(Entity entity, float x, float y, float z) => entity.SetBehaviourField(PROP_MODEL_OFFSET, new Vector3(x, y, z));
}
