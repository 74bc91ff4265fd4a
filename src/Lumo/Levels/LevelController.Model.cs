using Lumo.Platform.Scenes;

namespace Lumo.Levels;

// The scenery. Levels run without one, too.
public sealed partial class LevelController
{
    public SceneObject? modelRoot;

    private AreaModel? model;
    private AreaModelInterface? areaModelInterface;

    public AreaModel? GetAreaModel() => model;
    public IModelInterface GetAreaModelInterface() => areaModelInterface ??= new AreaModelInterface(this);

    public void SetModelPreset(string? name) => model?.SetPreset(name);
    public void TriggerModelAnimator(string name) => model?.TriggerAnimator(name);
    public void SetModelAnimatorBool(string name, bool value) => model?.SetAnimatorBool(name, value);
    public void SetModelAnimatorInt(string name, int value) => model?.SetAnimatorInt(name, value);
    public void SetModelAnimatorFloat(string name, float value) => model?.SetAnimatorFloat(name, value);

    private void CreateLevelModel(NamespaceID areaID, NamespaceID stageID)
    {
        var id = Game.GetAreaDefinition(areaID)?.GetModelID();
        if (Resources.GetAreaModel(id) is not { } template)
            return;
        model = template.Object.Copy(modelRoot).Get<AreaModel>()!;
        model.Init(id, GetCamera(), 0);
        if (Game.GetStageDefinition(stageID)?.GetModelPreset() is { } preset)
            SetModelPreset(preset);
    }

    private void UpdateModelFrame(float deltaTime, float speed)
    {
        if (model is null)
            return;
        model.UpdateAnimators(speed * deltaTime);
        model.UpdateFrame(speed * deltaTime);
        model.SetSimulationSpeed(speed);
    }

    private void WriteToSerializable_Model(SerializableLevelController seri) => seri.model = model?.ToSerializable();

    private void ReadFromSerializable_Model(SerializableLevelController seri)
    {
        if (seri.model is not null)
            model?.LoadFromSerializable(seri.model);
    }
}
