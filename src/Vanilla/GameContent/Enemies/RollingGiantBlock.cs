/*
 * Turns a block in step with its horizontal speed, one degree per unit of velocity, and removes it
 * past the edge it faces.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition("rolling_giant_block")]
public class RollingGiantBlock(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<float> PROP_ROTATION = new("rotation");

    private const float FULL_TURN = 360;

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var rotation = GetRotation(entity) + entity.Velocity.X;
        // Keeps the angle from 0 up to 360. Floor also handles rolling left: -10 becomes 350, and
        // 725 becomes 5.
        rotation -= MathF.Floor(rotation / FULL_TURN) * FULL_TURN;
        SetRotation(entity, rotation);
        entity.SetAnimationFloat("Rotation", rotation);
        if (entity.IsFacingLeft() ? entity.IsEnemyOutsideLeft(0) : entity.IsEnemyOutsideRight(0))
            entity.Remove();
    }

    public static float GetRotation(Entity entity) => entity.GetProperty(PROP_ROTATION);
    public static void SetRotation(Entity entity, float value) => entity.SetProperty(PROP_ROTATION, value);
}
