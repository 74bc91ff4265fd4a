using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Models;

/// <summary>Makes a model as its document describes it.</summary>
public sealed class ModelBuilder(ResourceManager resources, NamespaceID? id, Camera? camera, int seed) : IModelBuilder
{
    public Model? Build(SceneObject parent)
    {
        if (resources.GetModelMeta(id) is not { Path: { } path } meta || resources.GetModel(path) is not { } template)
            return null;
        var model = template.Object.Copy(parent).Get<Model>()!;
        foreach (var parameter in meta.AnimatorParameters)
            SetParameter(model, parameter);
        foreach (var (name, value) in meta.ModelProperties)
            model.SetProperty(name, value);
        model.Init(id, camera, seed);
        return model;
    }

    private static void SetParameter(Model model, AnimatorParameter parameter)
    {
        switch (parameter.Type)
        {
            case AnimatorParameterType.Float:
                model.SetAnimatorFloat(parameter.Name, parameter.FloatValue);
                break;
            case AnimatorParameterType.Int:
                model.SetAnimatorInt(parameter.Name, parameter.IntValue);
                break;
            case AnimatorParameterType.Bool:
                model.SetAnimatorBool(parameter.Name, parameter.BoolValue);
                break;
            case AnimatorParameterType.Trigger:
                model.TriggerAnimator(parameter.Name);
                break;
        }
    }
}
