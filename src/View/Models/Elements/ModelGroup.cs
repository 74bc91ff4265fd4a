/*
 * Collects a model's anchors, animators and placements and lets callers reach them together.
 * OnAuthored runs UpdateElements, which fills the lists; subclasses extend it with what they draw
 * and implement the shader calls. Saving writes the animators in list order, and FromSerializable
 * matches them by position before handing the rest to LoadFromSerializable. The order of the lists
 * must therefore be the same when a state is saved and when it is loaded.
 */
using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;

namespace Lumo.View.Models.Elements;

/// <summary>All that a model draws and moves, found when its template is made.</summary>
public abstract class ModelGroup : Component
{
    public List<ModelAnchor> modelAnchors = [];
    public List<AnimatorElement> animators = [];
    public List<PlacementElement> placements = [];

    public abstract void SetShaderInt(string name, int value);
    public abstract void SetShaderFloat(string name, float value);
    public abstract void SetShaderColor(string name, Color value);
    public abstract void SetShaderVector(string name, Vector4 value);
    public abstract void ApplyShaderProperties();

    public virtual void SetSimulationSpeed(float speed)
    {
    }

    public abstract void AddElement(GraphicElement? element);

    /// <summary>Finds everything that belongs to this group and to none further in.</summary>
    public virtual void UpdateElements()
    {
        ModelHelper.ReplaceList(modelAnchors, FindOwn<ModelAnchor>());
        ModelHelper.ReplaceList(placements, FindOwn<PlacementElement>());
        // An element already on the animator's object is kept with its name. New ones are named by
        // position among all animators found: the first is main, the third element_2. ToList makes
        // sure the elements are added before the list is replaced.
        ModelHelper.ReplaceList(animators, FindOwn<Animator>().Select(static (animator, i) => animator.Object.Get<AnimatorElement>()
            ?? animator.Object.Add(new AnimatorElement { elementName = i == 0 ? AnimatorElement.MAIN : $"element_{i}" })).ToList());
    }

    public abstract SerializableModelGroup ToSerializable();

    protected virtual void LoadFromSerializable(SerializableModelGroup saved)
    {
    }

    public void TriggerAnimator(string name)
    {
        foreach (var element in animators)
            element.SetTrigger(name);
    }

    public void SetAnimatorBool(string name, bool value)
    {
        foreach (var element in animators)
            element.SetBool(name, value);
    }

    public void SetAnimatorInt(string name, int value)
    {
        foreach (var element in animators)
            element.SetInt(name, value);
    }

    public void SetAnimatorFloat(string name, float value)
    {
        foreach (var element in animators)
            element.SetFloat(name, value);
    }

    /// <summary>
    /// Returns the first element of that name, or null if there is none.
    /// </summary>
    public AnimatorElement? GetAnimatorElement(string name) => animators.Find(element => element.elementName == name);

    public ModelAnchor? GetAnchor(string? name)
    {
        if (string.IsNullOrEmpty(name))
            return null;
        // The name is hashed once and compared with each anchor's KeyHash, which spares comparing
        // strings in the loop.
        var hash = NameHash.Of(name);
        foreach (var anchor in modelAnchors)
        {
            // Destroyed anchors may still be in the list and are passed over.
            if (anchor.Exists() && anchor.KeyHash == hash)
                return anchor;
        }
        return null;
    }

    /// <summary>
    /// Callers get a new array, so changing it leaves the group's own list alone.
    /// </summary>
    public ModelAnchor[] GetAllAnchors() => [.. modelAnchors];

    public void SetGroundY(float y)
    {
        foreach (var placement in placements)
        {
            // Only placements locked to the ground move, and only in height; X and Z stay.
            if (placement.Exists() && placement.lockToGround)
                placement.Object.Position = placement.Object.Position with { Y = y };
        }
    }

    /// <summary>Adds the animators that somebody else is to move in this frame.</summary>
    public void GetAnimatorsToUpdate(List<Animator> into)
    {
        foreach (var element in animators)
        {
            // An animator without a controller is left out here, though UpdateAnimators would
            // still step it.
            if (element.Exists() && element.Object.IsActive && element.Animator is { Controller: not null } animator)
                into.Add(animator);
        }
    }

    public void UpdateAnimators(float deltaTime)
    {
        foreach (var element in animators)
        {
            if (element.Exists() && element.Object.IsActive && element.Animator is { } animator)
                Step(animator, deltaTime);
        }
    }

    /// <summary>Moves an animator on, which from then on no longer runs by itself.</summary>
    public static void Step(Animator animator, float deltaTime)
    {
        // Were it left enabled, the time given here would come on top of the time it advances by
        // itself. Nothing in this class enables it again.
        animator.Enabled = false;
        animator.Update(deltaTime);
    }

    public void FromSerializable(SerializableModelGroup saved)
    {
        // The shorter side sets the limit, and a missing array counts as 0: with three animators
        // and two saved states, the third keeps its state.
        for (var i = 0; i < Math.Min(animators.Count, saved.animators?.Length ?? 0); i++)
        {
            // An empty slot or a missing animator is skipped without shifting the ones after it.
            if (saved.animators![i] is { } state && animators[i].Exists() && animators[i].Animator is { } animator)
                state.Deserialize(animator);
        }
        LoadFromSerializable(saved);
    }

    /// <summary>
    /// Each animator gets a slot, null if it is missing, because loading goes by position.
    /// </summary>
    protected void SaveToSerializableGroup(SerializableModelGroup saved) =>
        saved.animators = [.. animators.Select(static element => element.ToSerializable())];

    protected IEnumerable<T> FindOwn<T>() where T : Component =>
        Object.GetAllInChildren<T>(true).Where(child => ModelHelper.IsDirectChild<ModelGroup>(child, this));

    /// <summary>
    /// A component already there is reused, so values set on it survive another UpdateElements.
    /// </summary>
    protected static T GetOrAdd<T>(Component beside) where T : Component, new() => beside.Object.Get<T>() ?? beside.Object.Add<T>();

    protected override void OnAuthored() => UpdateElements();

    protected override void OnCreate()
    {
        // A model without animators passes this check, and several missing ones still give a
        // single warning.
        if (!animators.TrueForAll(static element => element.Exists() && element.Animator is not null))
            Log.LogWarning($"Model {Object.Name} has a missing animator!");
    }
}
