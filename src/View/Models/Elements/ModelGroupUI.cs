/*
 * Collects the pictures of an interface model and leaves the animators, anchors and placements to
 * ModelGroup. The shader calls are empty, so callers can treat this group like any other without
 * asking for its kind.
 */
using Lumo.Platform.Widgets;

namespace Lumo.View.Models.Elements;

/// <summary>The group of a model in the interface, whose pictures take no shader values.</summary>
public sealed class ModelGroupUI : ModelGroup
{
    public List<ImageElement> images = [];

    public override void SetShaderInt(string name, int value)
    {
    }

    public override void SetShaderFloat(string name, float value)
    {
    }

    public override void SetShaderColor(string name, Color value)
    {
    }

    public override void SetShaderVector(string name, Vector4 value)
    {
    }

    public override void ApplyShaderProperties()
    {
    }

    /// <summary>
    /// Null and elements other than ImageElement throw before anything is added.
    /// </summary>
    public override void AddElement(GraphicElement? element) =>
        images.Add(element as ImageElement ?? throw new ArgumentException("Wrong model group element type.", nameof(element)));

    public override void UpdateElements()
    {
        base.UpdateElements();
        // A picture that shares its object with a BoxMask is left out.
        ModelHelper.ReplaceList(images, FindOwn<Image>().Where(static image => image.Object.Get<BoxMask>() is null).Select(GetOrAdd<ImageElement>));
    }

    public override SerializableModelGroup ToSerializable()
    {
        var saved = new SerializableModelGroupUI();
        // Only the animators are saved; the pictures have no state in the saved group.
        SaveToSerializableGroup(saved);
        return saved;
    }
}
