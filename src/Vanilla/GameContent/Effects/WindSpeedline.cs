/*
 * Draws a line that shares its parent's facing and goes when the parent is dead or gone.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.windSpeedline)]
public class WindSpeedline(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private const float HEIGHT = 80;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Sized here too, so that the model doesn't wait for the first Update.
        UpdateSize(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        UpdateSize(entity);
        if (entity.Parent.ExistsAndAlive())
            entity.SetFlipX(entity.Parent.IsFlipX());
        else
            entity.Remove();
    }

    /// <summary>
    /// Width and depth follow the scaled size; the height is 80 whatever the scale.
    /// </summary>
    private static void UpdateSize(Entity entity) => entity.SetModelProperty("Size", entity.GetScaledSize() with { Y = HEIGHT });
}
