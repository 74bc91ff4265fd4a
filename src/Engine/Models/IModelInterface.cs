/*
 * Joins animation, properties, drawing order and child models to the shader calls of
 * IShaderInterface. HasModelExt forwards to most of it.
 */
namespace Lumo.Engine.Models;

/// <summary>What the rules can do to an object's model.</summary>
public interface IModelInterface : IShaderInterface
{
    void UpdateModel();
    void TriggerAnimation(string name);
    void SetAnimationBool(string name, bool value);
    void SetAnimationInt(string name, int value);
    void SetAnimationFloat(string name, float value);
    IAnimatorInterface? GetAnimatorInterface(string name);
    void SetModelProperty(string name, object? value);
    void TriggerModel(string name);
    string SortingLayer { get; set; }
    int SortingOrder { get; set; }
    /// <summary>
    /// The key is what GetChildModel and RemoveChildModel take later; modelID is not accepted
    /// there.
    /// </summary>
    IModelInterface? CreateChildModel(string anchor, NamespaceID key, NamespaceID modelID);
    bool RemoveChildModel(NamespaceID key);
    IModelInterface? GetChildModel(NamespaceID key);
}
