/*
 * Turns each hit of a golden ball into a halving of damage, a chance of an emerald and a new
 * course. The hit count lives on the entity, and on the fifth hit the pierce flag is cleared
 * instead of the ball being deflected.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Glances off five times, weaker each time, and sometimes leaves an emerald.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.goldenBall)]
public class GoldenBall : EntityBehaviourDefinition
{
    public const int MAX_HIT_COUNT = 5;
    public static readonly VanillaEntityPropertyMeta<int> PROP_HIT_COUNT = new("HitCount");

    private const int EMERALD_PERCENTAGE = 25;
    private const float SIDE = 0.8660254f;

    /// <summary>
    /// Late priority lets earlier handlers see the hit before the damage and the pierce flag
    /// change.
    /// </summary>
    public GoldenBall(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit, Priorities.LATE);

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var ball = param.hit.Projectile;
        if (!ball.HasBehaviour(this))
            return;
        if (ball.RNG.Next(100) < EMERALD_PERCENTAGE)
            ball.Produce(VanillaPickupID.emerald);
        ball.SetDamage(ball.GetDamage() * 0.5f);
        var count = GetHitCount(ball) + 1;
        SetHitCount(ball, count);
        if (count >= MAX_HIT_COUNT)
            param.hit.Pierce = false;
        else
            Glance(ball);
    }

    private static void Glance(Entity ball)
    {
        var velocity = ball.Velocity;
        var speed = (velocity with { Y = 0 }).Magnitude;
        var lane = ball.GetLane();
        // The first lane always gives -1 and the last 1; between them a coin toss picks the side.
        var side = lane < 1 ? -1 : lane >= ball.Level.GetMaxLaneCount() - 1 ? 1 : ball.RNG.Next(2) * 2 - 1;
        // The factors are the cosine and sine of 60 degrees, so ground speed is kept: 10 becomes 5
        // along X and about 8.66 along Z.
        ball.Velocity = new Vector3(0.5f * speed * MathF.Sign(velocity.X), velocity.Y, SIDE * speed * side);
    }

    public static int GetHitCount(Entity entity) => entity.GetBehaviourField(PROP_HIT_COUNT);
    public static void SetHitCount(Entity entity, int value) => entity.SetBehaviourField(PROP_HIT_COUNT, value);
}
