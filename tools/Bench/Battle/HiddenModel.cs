using Lumo.Engine.Models;

namespace Lumo.Bench.Battle;

/// <summary>A model that is told everything and keeps nothing, so that only the rules are measured.</summary>
internal sealed class HiddenModel : IModelInterface, IAnimatorInterface
{
    public static readonly HiddenModel Instance = new();

    public string SortingLayer { get; set; } = "";
    public int SortingOrder { get; set; }

    public void UpdateModel() { }
    public void ApplyShaderProperties() { }
    public void TriggerAnimation(string name) { }
    public void SetAnimationBool(string name, bool value) { }
    public void SetAnimationInt(string name, int value) { }
    public void SetAnimationFloat(string name, float value) { }
    public IAnimatorInterface GetAnimatorInterface(string name) => this;
    public void SetModelProperty(string name, object? value) { }
    public void TriggerModel(string name) { }
    public void SetShaderInt(string name, int value) { }
    public void SetShaderFloat(string name, float value) { }
    public void SetShaderColor(string name, Color value) { }
    public void SetShaderVector(string name, Vector4 value) { }
    public IModelInterface CreateChildModel(string anchor, NamespaceID key, NamespaceID modelID) => this;
    public bool RemoveChildModel(NamespaceID key) => true;
    public IModelInterface GetChildModel(NamespaceID key) => this;
    public void SetTrigger(string name) { }
    public void SetBool(string name, bool value) { }
    public void SetInt(string name, int value) { }
    public void SetFloat(string name, float value) { }
    public float GetLayerWeight(string name) => 0;
    public void SetLayerWeight(string name, float value) { }
}
