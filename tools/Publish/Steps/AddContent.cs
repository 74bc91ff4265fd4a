namespace Lumo.Publish.Steps;

[BuilderStep(2)]
internal sealed class AddContent(Publication game) : IBuilderStep
{
    public void Execute() => Folders.Copy("content", Path.Combine(game.ResourceFolder, "content"));
}
