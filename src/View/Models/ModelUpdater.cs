using Lumo.Platform.Scenes;

namespace Lumo.View.Models;

/// <summary>Drives a model that stands in a page or menu, where no level does it.</summary>
public sealed class ModelUpdater : Component
{
    public Model? model;

    protected override void OnCreate()
    {
        if (model.Exists())
            model.InitModel();
    }

    protected override void OnFrame(float deltaTime)
    {
        if (!model.Exists())
            return;
        model.UpdateFrame(deltaTime);
        model.UpdateAnimators(deltaTime);
    }

    protected override void OnFixedStep()
    {
        if (model.Exists())
            model.UpdateFixed();
    }
}
