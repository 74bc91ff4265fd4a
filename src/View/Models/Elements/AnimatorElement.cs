/*
 * Passes triggers, parameters and layer weights on to the Animator on the same object. ModelGroup
 * adds these elements, finds them by elementName and calls them together. Without an animator the
 * setters do nothing.
 */
using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;

namespace Lumo.View.Models.Elements;

/// <summary>One animator of a model under the name by which the rules know it.</summary>
public class AnimatorElement : Component, IAnimatorInterface
{
    /// <summary>Of a model's first animator, unless it was given another.</summary>
    public const string MAIN = "main";

    public string elementName = string.Empty;

    private Animator? animator;

    /// <summary>
    /// The animator is looked up on first use and kept, and looked up again once the kept one no
    /// longer exists.
    /// </summary>
    public Animator? Animator => animator.Exists() ? animator : animator = Object.Get<Animator>();

    public virtual void SetTrigger(string name) => Animator?.SetTrigger(name);
    public virtual void SetBool(string name, bool value) => Animator?.SetBool(name, value);
    public virtual void SetInt(string name, int value) => Animator?.SetInt(name, value);
    public virtual void SetFloat(string name, float value) => Animator?.SetFloat(name, value);

    /// <summary>
    /// A missing animator and a layer index below 0 both give a weight of 0.
    /// </summary>
    public virtual float GetLayerWeight(string name) =>
        Animator?.GetLayerIndex(name) is { } layer and >= 0 ? Animator.GetLayerWeight(layer) : 0;

    public virtual void SetLayerWeight(string name, float value)
    {
        if (Animator?.GetLayerIndex(name) is { } layer and >= 0)
            Animator.SetLayerWeight(layer, value);
    }

    /// <summary>
    /// Null stands for a missing animator, which lets ModelGroup keep one saved slot for each
    /// element.
    /// </summary>
    public SerializableAnimator? ToSerializable() => Animator is { } moved ? new SerializableAnimator(moved) : null;
}
