/*
 * Tests components that place a transform between a remembered start and a target according to
 * time. Setting a target moves the transform at once, while later changes of the target or parent
 * take effect in LateUpdate. A simple transform that only shifts, without rotation or scale, keeps
 * the expected positions easy to add up.
 */
namespace Lumo.Foundation.Tests.Mathematics;

public class PositionTransitionTests
{
    private sealed class Place(Vector3 local, Place? parent = null) : ITransform
    {
        public bool IsDestroyed { get; set; }
        public ITransform? Parent => parent;
        public Vector3 LocalPosition { get; set; } = local;

        /// <summary>
        /// World position is the parent's position plus the local one, and setting it subtracts the
        /// parent again. Without a parent both are the same.
        /// </summary>
        public Vector3 Position
        {
            get => parent?.TransformPoint(LocalPosition) ?? LocalPosition;
            set => LocalPosition = parent?.InverseTransformPoint(value) ?? value;
        }

        public Vector3 TransformPoint(Vector3 point) => Position + point;
        public Vector3 InverseTransformPoint(Vector3 point) => point - Position;
    }

    [Fact]
    public void Follows_a_target_that_moves_and_stays_when_it_is_gone()
    {
        var place = new Place(Vector3.Zero);
        var target = new Place(new(10, 0, 0));
        var transition = new PositionTransition(place) { time = 0.5f };
        transition.setTargetTransform(target);
        Assert.Equal(new Vector3(5, 0, 0), place.Position);
        target.Position = new(20, 0, 0);
        transition.LateUpdate();
        // Half of 0 to 20 is 10. Starting from the current place, 5, would give 12.5, so the start
        // must be remembered.
        Assert.Equal(new Vector3(10, 0, 0), place.Position);
        target.IsDestroyed = true;
        transition.LateUpdate();
        // With its target destroyed, the place returns to the start.
        Assert.Equal(Vector3.Zero, place.Position);
    }

    /// <summary>
    /// Time 3 acts as 1. The stop distance is taken off the path: 5 - 1 = 4, and a negative one
    /// overshoots to 6. A target nearer than the stop distance causes no movement.
    /// </summary>
    [Theory]
    [InlineData(1, 0.5f, 0)]
    [InlineData(1, 5, 4)]
    [InlineData(-1, 5, 6)]
    [InlineData(0, 0, 0)]
    public void Stops_before_the_target(float stopDistance, float target, float expected)
    {
        var place = new Place(Vector3.Zero);
        var transition = new PositionTransition(place) { time = 3 };
        transition.SetStopDistance(stopDistance);
        transition.setTargetPosition(new(target, 0, 0));
        Assert.Equal(new Vector3(expected, 0, 0), place.Position);
    }

    [Fact]
    public void A_local_start_moves_with_the_parent()
    {
        var parent = new Place(new(100, 0, 0));
        var place = new Place(new(1, 0, 0), parent);
        var transition = new PositionTransition(place) { IsLocalMode = true };
        // Captures the start in local space, so it travels with the parent: 200 + 1 = 201.
        transition.OnEnable();
        parent.LocalPosition = new(200, 0, 0);
        transition.LateUpdate();
        Assert.Equal(new Vector3(201, 0, 0), place.Position);
        transition.time = 1;
        // The target is still a world position, so the parent's 200 is not added.
        transition.setTargetPosition(new(150, 0, 0));
        Assert.Equal(new Vector3(150, 0, 0), place.Position);
    }

    [Fact]
    public void An_arc_bulges_along_its_axis()
    {
        var place = new Place(Vector3.Zero);
        var arc = new PositionParabola(place) { time = 0.5f, axis = Vector3.Up, maxHeight = 3 };
        arc.setTargetPosition(new(10, 0, 0));
        // Halfway along the path the arc is at its peak, so the full height is added along the
        // axis.
        Assert.Equal(new Vector3(5, 3, 0), place.Position);
    }
}
