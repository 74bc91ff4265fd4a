namespace Lumo.Host.Components;

/// <summary>A model that nobody sees. It keeps the last value of everything that it was told.</summary>
public class TestModel : IModelInterface, IAnimatorInterface
{
    private Dictionary<NamespaceID, TestModel>? children;

    /// <summary>The parameters of animators, by name.</summary>
    public Dictionary<string, object?> Animation => field ??= [];
    public Dictionary<string, object?> Shader => field ??= [];
    public Dictionary<string, object?> Properties => field ??= [];

    /// <summary>The triggers of animators and of the model itself, in order.</summary>
    public List<string> Triggered => field ??= [];
    public IReadOnlyDictionary<NamespaceID, TestModel> Children => children ??= [];

    /// <summary>What the model shows, where the rules name it.</summary>
    public NamespaceID? ModelID { get; init; }
    public string SortingLayer { get; set; } = "";
    public int SortingOrder { get; set; }

    public void UpdateModel() { }
    public void ApplyShaderProperties() { }
    public void TriggerAnimation(string name) => Triggered.Add(name);
    public void SetAnimationBool(string name, bool value) => Animation[name] = value;
    public void SetAnimationInt(string name, int value) => Animation[name] = value;
    public void SetAnimationFloat(string name, float value) => Animation[name] = value;
    public IAnimatorInterface GetAnimatorInterface(string name) => this;
    public void SetModelProperty(string name, object? value) => Properties[name] = value;
    public void TriggerModel(string name) => Triggered.Add(name);
    public void SetShaderInt(string name, int value) => Shader[name] = value;
    public void SetShaderFloat(string name, float value) => Shader[name] = value;
    public void SetShaderColor(string name, Color value) => Shader[name] = value;
    public void SetShaderVector(string name, Vector4 value) => Shader[name] = value;

    public IModelInterface CreateChildModel(string anchor, NamespaceID key, NamespaceID modelID) => (children ??= [])[key] = new() { ModelID = modelID };
    public bool RemoveChildModel(NamespaceID key) => children?.Remove(key) == true;
    public IModelInterface? GetChildModel(NamespaceID key) => children?.GetValueOrDefault(key);

    void IAnimatorInterface.SetTrigger(string name) => TriggerAnimation(name);
    void IAnimatorInterface.SetBool(string name, bool value) => SetAnimationBool(name, value);
    void IAnimatorInterface.SetInt(string name, int value) => SetAnimationInt(name, value);
    void IAnimatorInterface.SetFloat(string name, float value) => SetAnimationFloat(name, value);
    float IAnimatorInterface.GetLayerWeight(string name) => Animation.TryGetValue(name, out var weight) ? (float)weight! : 0;
    void IAnimatorInterface.SetLayerWeight(string name, float value) => Animation[name] = value;
}
