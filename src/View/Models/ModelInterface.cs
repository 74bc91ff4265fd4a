/*
 * Turns calls from the rules into calls on a Model that a subclass supplies through GetModel. Each
 * call looks the model up anew through Find, so no result outlives a change of model. Without a
 * living model, setters do nothing and getters give null, false, 0 or an empty string.
 */
namespace Lumo.View.Models;

/// <summary>How the rules reach a model. It may come later, change or go: without one, nothing happens.</summary>
public abstract class ModelInterface : IModelInterface
{
    protected abstract Model? GetModel();

    /// <summary>
    /// Shows changes at once without letting time pass. A hidden model skips the frame update, but
    /// its animators are still updated.
    /// </summary>
    public virtual void UpdateModel()
    {
        if (Find() is not { } model)
            return;
        model.UpdateFrame(0);
        model.UpdateAnimators(0);
    }

    public virtual void TriggerAnimation(string name) => Find()?.TriggerAnimator(name);
    public virtual void SetAnimationBool(string name, bool value) => Find()?.SetAnimatorBool(name, value);
    public virtual void SetAnimationInt(string name, int value) => Find()?.SetAnimatorInt(name, value);
    public virtual void SetAnimationFloat(string name, float value) => Find()?.SetAnimatorFloat(name, value);
    public virtual IAnimatorInterface? GetAnimatorInterface(string name) => Find()?.GetAnimatorInterface(name);

    public virtual void SetModelProperty(string name, object? value) => Find()?.SetProperty(name, value);
    public virtual void TriggerModel(string name) => Find()?.TriggerModel(name);

    /// <summary>
    /// Only an EntityModel has a sorting layer; for other models this reads as empty and setting it
    /// does nothing.
    /// </summary>
    public virtual string SortingLayer
    {
        get => (Find() as EntityModel)?.SortingLayerName ?? string.Empty;
        set => (Find() as EntityModel)?.SortingLayerName = value;
    }

    public virtual int SortingOrder
    {
        get => (Find() as EntityModel)?.SortingOrder ?? 0;
        set => (Find() as EntityModel)?.SortingOrder = value;
    }

    /// <summary>
    /// Null when the anchor is missing or no model can be made. A child with the same key is
    /// removed before that is known.
    /// </summary>
    public virtual IModelInterface? CreateChildModel(string anchor, NamespaceID key, NamespaceID modelID) =>
        Find()?.CreateChildModel(anchor, key, modelID)?.GetParentModelInterface();
    /// <summary>
    /// True also when the child only starts its delayed end; GetChildModel no longer finds it from
    /// then on.
    /// </summary>
    public virtual bool RemoveChildModel(NamespaceID key) => Find()?.RemoveChildModel(key) ?? false;
    public virtual IModelInterface? GetChildModel(NamespaceID key) => Find()?.GetChildModel(key)?.GetParentModelInterface();

    /// <summary>
    /// Affects this model without its children, and waits for ApplyShaderProperties.
    /// </summary>
    public virtual void SetShaderInt(string name, int value) => Find()?.SetShaderInt(name, value);
    public virtual void SetShaderFloat(string name, float value) => Find()?.SetShaderFloat(name, value);
    public virtual void SetShaderColor(string name, Color value) => Find()?.SetShaderColor(name, value);
    public virtual void SetShaderVector(string name, Vector4 value) => Find()?.SetShaderVector(name, value);
    public virtual void ApplyShaderProperties() => Find()?.ApplyShaderProperties();

    /// <summary>
    /// A destroyed model can still be referenced, so being non-null is not enough.
    /// </summary>
    private Model? Find() => GetModel() is { IsDestroyed: false } model ? model : null;
}
