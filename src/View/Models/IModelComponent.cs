namespace Lumo.View.Models;

/// <summary>A part of a model that answers to its properties, its triggers and time.</summary>
public interface IModelComponent : IEngineObject
{
    void Init();
    void SaveToSerializable(SerializableModelData saved);
    void LoadFromSerializable(SerializableModelData saved);
    void SetModel(Model model);

    /// <summary>Once in each tick of the battle.</summary>
    void UpdateLogic();

    /// <summary>Once in each drawn frame.</summary>
    void UpdateFrame(float deltaTime);

    /// <summary>After each setting of a property, changed or not.</summary>
    void OnPropertySet(string name, object? value);
    void OnTrigger(string name);

    /// <summary>Whether it wants updates; properties and triggers reach it anyway.</summary>
    bool IsEnabled();
}
