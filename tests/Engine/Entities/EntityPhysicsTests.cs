/*
 * Drives one ball through UpdatePhysics by hand and checks its position, velocity and ground
 * callbacks. The constructor spawns the ball before it adds the triggers, so nothing from the
 * spawn enters the event list. xUnit builds a new instance for each case, so level, ball and
 * events start afresh.
 */
namespace Lumo.Engine.Tests.Entities;

public class EntityPhysicsTests
{
    private readonly LevelEngine level = new TestGame(new TestEntity("ball", EntityTypes.EFFECT)).CreateLevel();
    private readonly List<string> events = [];
    private readonly Entity ball;

    public EntityPhysicsTests()
    {
        ball = level.Spawn("ball");
        level.AddTrigger(
            LevelCallbacks.POST_ENTITY_CONTACT_GROUND,
            (args, _) => events.Add($"lands with {args.velocity.Y}, on ground {args.entity.IsOnGround}"),
            filter: new NamespaceID("test", "ball"));
        level.AddTrigger(LevelCallbacks.POST_ENTITY_LEAVE_GROUND, (args, _) => events.Add($"leaves, on ground {args.entity.IsOnGround}"));
    }

    /// <summary>
    /// Friction changes the velocity before the move, while dampening shortens only the step: at
    /// friction 0.75 and speed 0.5, 8 becomes 8 * 0.25^0.5 = 4 and the ball moves 4 * 0.5 = 2.
    /// Friction above 1 stops it rather than reversing it.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 8, 8)]
    [InlineData(0.25f, 0, 1, 6, 6)]
    [InlineData(0.75f, 0, 0.5f, 4, 2)]
    [InlineData(1.5f, 0, 1, 0, 0)]
    [InlineData(0, 0.75f, 1, 8, 2)]
    public void Friction_slows_and_dampening_holds_back(float friction, float dampening, float speed, float velocity, float way)
    {
        ball.SetProperty(EngineEntityProps.FRICTION, friction);
        ball.SetVelocityDampen(new Vector3(dampening, 0, 0));
        ball.Velocity = new Vector3(8, 0, 0);
        var start = ball.Position;
        ball.UpdatePhysics(speed);
        Assert.Equal((new Vector3(velocity, 0, 0), start + new Vector3(way, 0, 0), start), (ball.Velocity, ball.Position, ball.PreviousPosition));
    }

    [Fact]
    public void A_throw_leaves_the_ground_once_and_lands_once()
    {
        ball.SetGravity(1);
        ball.Velocity = new Vector3(0, 3, 0);
        var heights = new List<float>();
        // Gravity is taken off before each move, so velocities 2, 1, 0, -1, -2 give the heights up
        // to the landing. The two extra ticks show that resting raises no event.
        for (var i = 0; i < 7; i++)
        {
            ball.UpdatePhysics();
            heights.Add(ball.GetRelativeY());
        }
        Assert.Equal([2, 3, 3, 2, 0, 0, 0], heights);
        // Both callbacks run before IsOnGround changes, so they still report the old state.
        Assert.Equal(["leaves, on ground True", "lands with -2, on ground False"], events[..2]);
        Assert.Equal(2, events.Count);
        Assert.Equal(0, ball.Velocity.Y);
    }

    [Theory]
    [InlineData(5, 5, "")]
    [InlineData(-5, -5, "lands with -8, on ground False")]
    public void A_limit_holds_the_entity_but_contact_is_with_the_ground(float limit, float height, string expected)
    {
        ball.SetProperty(EngineEntityProps.GROUND_LIMIT_OFFSET, limit);
        ball.SetRelativeY(7);
        ball.IsOnGround = false;
        ball.Velocity = new Vector3(0, limit > 0 ? -4 : -8, 0);
        // With limit 5 the fall from 7 to 3 is held at 5, above the ground, so nothing lands. With
        // limit -5 the first update passes the ground at -1 and the second stops at -5.
        ball.UpdatePhysics();
        ball.UpdatePhysics();
        Assert.Equal(height, ball.GetRelativeY());
        Assert.Equal(expected, string.Join(", ", events));
    }

    [Theory]
    [InlineData(false, 30)]
    [InlineData(true, -30)]
    public void The_box_is_mirrored_with_the_entity(bool flipped, float hitboxCenter)
    {
        ball.Position = new Vector3(500, 0, 100);
        ball.SetProperty(EngineEntityProps.SIZE, new Vector3(20, 30, 40));
        ball.SetScale(new Vector3(2, 1, 1));
        ball.SetProperty(EngineEntityProps.BOUNDS_PIVOT, new Vector3(0, 0, 0.5f));
        ball.SetFlipX(flipped);
        var side = flipped ? -1 : 1;
        // Pivot 0 puts the box beside the position: its centre is half the scaled width away, 20 *
        // 2 / 2 = 20, on the left when flipped.
        Assert.Equal(new Bounds(new(500 + side * 20, 15, 100), new(20, 15, 20)), ball.GetBounds());

        // The offset is scaled and mirrored too: 20 + 5 * 2 = 30.
        ball.SetProperty(EngineEntityProps.BOUNDS_OFFSET, new Vector3(5, 0, 0));
        var hitbox = ball.GetCollider(EntityCollisionHelper.NAME_MAIN)!.GetBoundingBox();
        Assert.Equal(new Bounds(new(500 + hitboxCenter, 15, 100), new(20, 15, 20)), hitbox);

        ball.SetCenter(new Vector3(600, 50, 0));
        Assert.Equal(new Vector3(600, 50, 0), ball.GetCenter());
    }
}
