using Lumo.Platform.Scenes;

namespace Lumo.Levels.Parts;

/// <summary>The scenery. Levels run without one, too.</summary>
public sealed class LevelScenery : LevelControllerPart
{
    public SceneObject? modelRoot;

    private readonly AreaModelInterface areaModelInterface;
    private AreaModel? model;

    public LevelScenery() => areaModelInterface = new AreaModelInterface(this);

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        controller.OnSave += WriteToSerializable_Model;
        controller.OnLoad += ReadFromSerializable_Model;
    }

    public AreaModel? GetAreaModel() => model;
    public IModelInterface GetAreaModelInterface() => areaModelInterface;

    public void SetModelPreset(string? name) => model?.SetPreset(name);
    public void TriggerModelAnimator(string name) => model?.TriggerAnimator(name);
    public void SetModelAnimatorBool(string name, bool value) => model?.SetAnimatorBool(name, value);
    public void SetModelAnimatorInt(string name, int value) => model?.SetAnimatorInt(name, value);
    public void SetModelAnimatorFloat(string name, float value) => model?.SetAnimatorFloat(name, value);

    public void CreateLevelModel(NamespaceID areaID, NamespaceID stageID)
    {
        var id = Game.GetAreaDefinition(areaID)?.GetModelID();
        if (Main.ResourceManager.GetAreaModel(id) is not { } template)
            return;
        model = template.Object.Copy(modelRoot).Get<AreaModel>()!;
        model.Init(id, Controller.GetCamera(), 0);
        if (Game.GetStageDefinition(stageID)?.GetModelPreset() is { } preset)
            SetModelPreset(preset);
    }

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        if (model is null)
            return;
        model.UpdateAnimators(simulationSpeed * deltaTime);
        model.UpdateFrame(simulationSpeed * deltaTime);
        model.SetSimulationSpeed(simulationSpeed);
    }

    private void WriteToSerializable_Model(SerializableLevelController seri) => seri.model = model?.ToSerializable();

    private void ReadFromSerializable_Model(SerializableLevelController seri)
    {
        if (seri.model is not null)
            model?.LoadFromSerializable(seri.model);
    }
}
