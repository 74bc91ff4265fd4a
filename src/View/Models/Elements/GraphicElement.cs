using Lumo.Platform.Scenes;

namespace Lumo.View.Models.Elements;

/// <summary>Stands beside something drawn, and lets the model's group reach it.</summary>
public abstract class GraphicElement : Component
{
    /// <summary>Keeps its own colours and order, whatever the group's are.</summary>
    public bool excludedInGroup;

    public abstract SerializableGraphicElement ToSerializable();

    public virtual void LoadFromSerializable(SerializableGraphicElement saved)
    {
    }
}
