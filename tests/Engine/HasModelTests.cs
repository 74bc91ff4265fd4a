namespace Lumo.Engine.Tests;

public class HasModelTests
{
    private class Unseen : IHasModel
    {
        public IModelInterface? GetModelInterface() => null;
    }

    [Fact]
    public void Without_a_model_nothing_happens()
    {
        var id = new NamespaceID("test", "a");
        var unseen = new Unseen();
        unseen.SetShaderColor("tint", new Color32(1, 2, 3));
        unseen.TriggerAnimation("walk");
        Assert.Null(unseen.CreateChildModel("head", id, id));
        Assert.False(unseen.RemoveChildModel(id));
    }
}
