/*
 * Follows its parent in every Update and goes when the parent does.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Circle over the head of who sees them.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.stunStars)]
public class StunStars(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.HasLivingParent())
            entity.Position = GetPosition(entity.Parent!);
        else
            entity.Remove();
    }

    /// <summary>
    /// Adds the scaled height to the parent's position: Y 10 and height 80 give 90.
    /// </summary>
    public static Vector3 GetPosition(Entity parent) => parent.Position + new Vector3(0, parent.GetScaledSize().Y, 0);
}
