namespace Lumo.View.Entities;

/// <summary>Something that shows health bars.</summary>
public interface IHPBarSource
{
    bool IsActive();
    void UpdateHPBarList(HPBarList list);

    /// <summary>Where its bars lie in the scene.</summary>
    Vector3 GetPosition();
}
