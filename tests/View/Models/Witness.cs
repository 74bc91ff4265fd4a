using Lumo.Platform.Scenes;

namespace Lumo.View.Tests.Models;

/// <summary>A part of a model that writes down what it is told.</summary>
internal sealed class Witness : Component, IModelComponent
{
    public List<string> Seen { get; } = [];

    public string Take()
    {
        var all = string.Join(' ', Seen);
        Seen.Clear();
        return all;
    }

    public void Init() => Seen.Add("init");
    public void SaveToSerializable(SerializableModelData saved) => Seen.Add("save");
    public void LoadFromSerializable(SerializableModelData saved) => Seen.Add("load");
    public void SetModel(Model model) => Seen.Add("model");
    public void UpdateLogic() => Seen.Add("tick");
    public void UpdateFrame(float deltaTime) => Seen.Add("frame");
    public void OnPropertySet(string name, object? value) => Seen.Add($"{name}={value}");
    public void OnTrigger(string name) => Seen.Add($"{name}!");
    public bool IsEnabled() => Enabled;
}
