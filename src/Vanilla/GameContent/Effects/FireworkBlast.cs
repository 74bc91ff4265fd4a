/*
 * Spawns a coloured burst whose light fades at three times the normal rate through a buff added in
 * Init. One overload picks a random hue at full saturation and brightness and passes it to the
 * other.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.fireworkBlast)]
public class FireworkBlast(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private const float FADE_SPEED = 3;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.AddBuff<LightFadeoutBuff>().SetProperty(LightFadeoutBuff.PROP_SPEED_MULTIPLIER, FADE_SPEED);
    }

    public static Entity? SpawnFireworkBlast(Entity spawner, Vector3 position, float radius, RandomGenerator rng) =>
        SpawnFireworkBlast(spawner, position, radius, Color.FromHSV(rng.NextFloat(), 1, 1));

    public static Entity? SpawnFireworkBlast(Entity spawner, Vector3 position, float radius, Color color)
    {
        var size = Vector3.One * (radius * 2);
        var param = spawner.GetSpawnParams();
        param.SetProperty(EngineEntityProps.SIZE, size);
        // Light range equals the visible size, so radius 50 gives 100 for both, and tint and light
        // share one colour; changing one alone would make the glow disagree with the burst.
        param.SetProperty(LogicEntityProps.LIGHT_RANGE, size);
        param.SetProperty(EngineEntityProps.TINT, color);
        param.SetProperty(LogicEntityProps.LIGHT_COLOR, color);
        return spawner.Spawn(VanillaEffectID.fireworkBlast, position, param);
    }
}
