using Lumo.Platform.Scenes;

namespace Lumo.View.Models.Elements;

/// <summary>A place within a model.</summary>
public sealed class PlacementElement : Component
{
    /// <summary>Stays on the ground while the model flies.</summary>
    public bool lockToGround;
}
