using Lumo.Platform.Scenes;

namespace Lumo.Platform.Tests.Scenes;

public class PositionTransitionTests
{
    private readonly SceneTree tree = new();

    [Fact]
    public void Follows_a_target_that_moves_and_goes_back_when_it_is_gone()
    {
        var card = tree.AddRoot("card");
        var slot = tree.AddRoot("slot");
        slot.Position = new(10, 0, 0);
        var transition = card.Add(new PositionTransition { time = 0.5f });
        transition.setTargetTransform(slot);
        Assert.Equal(new Vector3(5, 0, 0), card.Position);
        slot.Position = new(20, 0, 0);
        tree.Update(0.01f);
        Assert.Equal(new Vector3(10, 0, 0), card.Position);
        slot.Destroy();
        tree.Update(0.01f);
        Assert.Equal(Vector3.Zero, card.Position);
    }

    [Theory]
    [InlineData(1, 0.5f, 0)]
    [InlineData(1, 5, 4)]
    [InlineData(-1, 5, 6)]
    [InlineData(0, 0, 0)]
    public void Stops_before_the_target(float stopDistance, float target, float expected)
    {
        var card = tree.AddRoot("card");
        var transition = card.Add(new PositionTransition { time = 3 });
        transition.SetStopDistance(stopDistance);
        transition.setTargetPosition(new(target, 0, 0));
        Assert.Equal(new Vector3(expected, 0, 0), card.Position);
    }

    [Fact]
    public void A_local_start_moves_with_the_parent()
    {
        var bar = tree.AddRoot("bar");
        bar.Position = new(100, 0, 0);
        var card = new SceneObject("card", bar) { LocalPosition = new(1, 0, 0) };
        var transition = card.Add(new PositionTransition { IsLocalMode = true });
        bar.Position = new(200, 0, 0);
        tree.Update(0.01f);
        Assert.Equal(new Vector3(201, 0, 0), card.Position);
        transition.time = 1;
        transition.setTargetPosition(new(150, 0, 0));
        Assert.Equal(new Vector3(150, 0, 0), card.Position);
    }

    [Fact]
    public void An_arc_bulges_along_its_axis()
    {
        var card = tree.AddRoot("card");
        var arc = card.Add(new PositionParabola { time = 0.5f, axis = Vector3.Up, maxHeight = 3 });
        arc.setTargetPosition(new(10, 0, 0));
        Assert.Equal(new Vector3(5, 3, 0), card.Position);
    }
}
