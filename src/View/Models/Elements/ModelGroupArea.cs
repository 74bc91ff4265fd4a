/*
 * Saves scenery in its own data type; finding, drawing and loading are inherited from
 * ModelGroupRenderer.
 */
namespace Lumo.View.Models.Elements;

/// <summary>The group of a level's scenery.</summary>
public sealed class ModelGroupArea : ModelGroupRenderer
{
    public override SerializableModelGroup ToSerializable()
    {
        var saved = new SerializableModelGroupArea();
        SaveToSerializableRenderer(saved);
        return saved;
    }
}
