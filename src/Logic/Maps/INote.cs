namespace Lumo.Logic.Maps;

/// <summary>The page that shows a note.</summary>
public interface INote
{
    void SetInteractable(bool interactable);
}
