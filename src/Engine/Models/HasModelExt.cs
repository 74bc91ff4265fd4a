/*
 * Lets rules code call an object's model in one step. Each method fetches the interface from the
 * object anew and forwards the call if it is not null, so a model that appears or goes between two
 * calls needs no care from the caller. Where a result is expected, a missing model gives null, or
 * false from RemoveChildModel. The object itself must not be null.
 */
namespace Lumo.Engine.Models;

/// <summary>Drives an object's model without asking whether there is one: when not, nothing happens.</summary>
public static class HasModelExt
{
    /// <summary>
    /// Takes strings, null, enums and values already typed as object. An int, float or bool goes to
    /// the generic overload instead, which reuses a wrapped object from KnownValues and, without a
    /// model, does not even look one up.
    /// </summary>
    public static void SetModelProperty(this IHasModel obj, string name, object? value) => obj.GetModelInterface()?.SetModelProperty(name, value);
    /// <summary>Most values stay as they are from tick to tick, and then cost nothing.</summary>
    public static void SetModelProperty<T>(this IHasModel obj, string name, T value) where T : struct, IEquatable<T> =>
        obj.GetModelInterface()?.SetModelProperty(name, KnownValues<T>.Get(value));
    public static void TriggerModel(this IHasModel obj, string name) => obj.GetModelInterface()?.TriggerModel(name);
    public static void SetShaderInt(this IHasModel obj, string name, int value) => obj.GetModelInterface()?.SetShaderInt(name, value);
    public static void SetShaderFloat(this IHasModel obj, string name, float value) => obj.GetModelInterface()?.SetShaderFloat(name, value);
    /// <summary>
    /// Takes a Color32, which is converted to the Color of IShaderInterface only when there is a
    /// model.
    /// </summary>
    public static void SetShaderColor(this IHasModel obj, string name, Color32 value) => obj.GetModelInterface()?.SetShaderColor(name, value);
    public static void ApplyShaderProperties(this IHasModel obj) => obj.GetModelInterface()?.ApplyShaderProperties();

    public static IModelInterface? CreateChildModel(this IHasModel obj, string anchorName, NamespaceID key, NamespaceID modelID) =>
        obj.GetModelInterface()?.CreateChildModel(anchorName, key, modelID);
    /// <summary>
    /// False can mean that there is no model at all, not just that the model returned false.
    /// </summary>
    public static bool RemoveChildModel(this IHasModel obj, NamespaceID key) => obj.GetModelInterface()?.RemoveChildModel(key) ?? false;
    public static IModelInterface? GetChildModel(this IHasModel obj, NamespaceID key) => obj.GetModelInterface()?.GetChildModel(key);

    public static void UpdateModel(this IHasModel obj) => obj.GetModelInterface()?.UpdateModel();
    public static void TriggerAnimation(this IHasModel obj, string name) => obj.GetModelInterface()?.TriggerAnimation(name);
    public static void SetAnimationBool(this IHasModel obj, string name, bool value) => obj.GetModelInterface()?.SetAnimationBool(name, value);
    public static void SetAnimationInt(this IHasModel obj, string name, int value) => obj.GetModelInterface()?.SetAnimationInt(name, value);
    public static void SetAnimationFloat(this IHasModel obj, string name, float value) => obj.GetModelInterface()?.SetAnimationFloat(name, value);
    public static IAnimatorInterface? GetAnimatorInterface(this IHasModel obj, string name) => obj.GetModelInterface()?.GetAnimatorInterface(name);
}
