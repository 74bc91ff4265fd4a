/*
 * Hands drawing and animation calls to the model's GraphicGroup and, where a method says so or
 * must, down through childModels to each child's own group. The plain shader and animator setters
 * touch this model alone; the recursive ones and those for speed, ground and animator time go down
 * the whole tree. Children that are playing out their destroyDelay are still in the list and still
 * get these calls.
 */
using Lumo.Platform.Animation;
using Lumo.Platform.Rendering;

namespace Lumo.View.Models;

// How it is drawn and moved, which is its group's work.
public abstract partial class Model
{
    public void TriggerAnimator(string name) => GraphicGroup.TriggerAnimator(name);
    public void SetAnimatorBool(string name, bool value) => GraphicGroup.SetAnimatorBool(name, value);
    public void SetAnimatorInt(string name, int value) => GraphicGroup.SetAnimatorInt(name, value);
    public void SetAnimatorFloat(string name, float value) => GraphicGroup.SetAnimatorFloat(name, value);
    public IAnimatorInterface? GetAnimatorInterface(string name) => GraphicGroup.GetAnimatorElement(name);

    /// <summary>Shader values are shown when they are applied.</summary>
    public void SetShaderInt(string name, int value) => GraphicGroup.SetShaderInt(name, value);
    public void SetShaderFloat(string name, float value) => GraphicGroup.SetShaderFloat(name, value);
    public void SetShaderColor(string name, Color value) => GraphicGroup.SetShaderColor(name, value);
    public void SetShaderVector(string name, Vector4 value) => GraphicGroup.SetShaderVector(name, value);
    public void ApplyShaderProperties() => GraphicGroup.ApplyShaderProperties();

    /// <summary>
    /// Reaches the children that hang here now; one that is hung on later does not get the value.
    /// Like the plain setter, it shows only after an apply, for which
    /// ApplyShaderPropertiesRecursive covers the same tree.
    /// </summary>
    public void SetShaderIntRecursive(string name, int value)
    {
        SetShaderInt(name, value);
        foreach (var child in childModels)
            child.SetShaderIntRecursive(name, value);
    }

    public void SetShaderFloatRecursive(string name, float value)
    {
        SetShaderFloat(name, value);
        foreach (var child in childModels)
            child.SetShaderFloatRecursive(name, value);
    }

    public void SetShaderColorRecursive(string name, Color value)
    {
        SetShaderColor(name, value);
        foreach (var child in childModels)
            child.SetShaderColorRecursive(name, value);
    }

    public void SetShaderVectorRecursive(string name, Vector4 value)
    {
        SetShaderVector(name, value);
        foreach (var child in childModels)
            child.SetShaderVectorRecursive(name, value);
    }

    public void ApplyShaderPropertiesRecursive()
    {
        ApplyShaderProperties();
        foreach (var child in childModels)
            child.ApplyShaderPropertiesRecursive();
    }

    public void AddElement(GraphicElement element) => GraphicGroup.AddElement(element);

    /// <summary>How fast particles live; 0 freezes them.</summary>
    public void SetSimulationSpeed(float speed)
    {
        GraphicGroup.SetSimulationSpeed(speed);
        // A child that ended by its own timeout, or was cleared off its anchor, is destroyed but
        // still listed until this drops it.
        DropDestroyedChildren();
        foreach (var child in childModels)
            child.SetSimulationSpeed(speed);
    }

    /// <summary>Hides what is below that height in the scene, hats and shields, too.</summary>
    public void SetFloor(float? height)
    {
        // Searches the objects below this one instead of childModels, so one call covers the
        // pictures of hung models as well. Pictures added later need another call.
        foreach (var picture in Object.GetAllInChildren<SpriteRenderer>(true))
            picture.Floor = height;
    }

    /// <summary>Where the ground lies in the scene, for what stays on it while the rest flies.</summary>
    public void SetGroundY(float y)
    {
        // The height is in the scene, not relative to a model, so children get the same number
        // wherever they hang.
        GraphicGroup.SetGroundY(y);
        DropDestroyedChildren();
        foreach (var child in childModels)
            child.SetGroundY(y);
    }

    /// <summary>
    /// Passes one list down the tree, this model's group first, so that the caller ends up with the
    /// animators to advance.
    /// </summary>
    public void GetAnimatorsToUpdate(List<Animator> animators)
    {
        GraphicGroup.GetAnimatorsToUpdate(animators);
        foreach (var child in childModels)
            child.GetAnimatorsToUpdate(animators);
    }

    /// <summary>
    /// UpdateFrame does not call this; whoever owns the model has to give its animators their time
    /// separately.
    /// </summary>
    public void UpdateAnimators(float deltaTime)
    {
        GraphicGroup.UpdateAnimators(deltaTime);
        foreach (var child in childModels)
            child.UpdateAnimators(deltaTime);
    }
}
