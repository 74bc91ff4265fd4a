using Lumo.Platform.Scenes;

namespace Lumo.View.Almanac;

/// <summary>Shows one living model.</summary>
public sealed class AlmanacModel : Component
{
    private Model? model;

    public SceneObject rootTransform = null!;
    public ModelUpdater updater = null!;

    public void ChangeModel(IModelBuilder builder)
    {
        model?.Object.Destroy();
        updater.model = model = null;
        model = builder.Build(rootTransform);
        if (model is null)
            return;
        updater.model = model;
        (model as EntityModel)?.CancelSortAtRoot();
    }
}
