namespace Lumo.Platform.Pointers;

/// <summary>Finds what lies under a pointer. Whoever is added to the <see cref="PointerSystem"/> is asked.</summary>
public interface IPointerRaycaster
{
    /// <summary>Adds what it finds to the list, the topmost first.</summary>
    void Raycast(PointerEvent pointer, List<PointerHit> hits);

    /// <summary>A bit for each layer whose colliders can lie over what it finds. Those of other layers never do.</summary>
    int BlockingMask => ~0;
}
