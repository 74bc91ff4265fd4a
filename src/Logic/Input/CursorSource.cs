namespace Lumo.Logic.Input;

/// <summary>Something that asks for a mouse cursor. The valid, enabled one of the highest priority gets it.</summary>
public abstract class CursorSource : IComparable<CursorSource>
{
    public event Action<bool>? OnEnableChanged;

    public bool Enabled { get; set; } = true;
    public abstract CursorType CursorType { get; }
    public abstract int Priority { get; }

    public virtual int CompareTo(CursorSource? other) => other is null ? 1 : Priority.CompareTo(other.Priority);
    public abstract bool IsValid();

    /// <summary>Tells the cursor service, which setting <see cref="Enabled"/> does not.</summary>
    public void SetEnabled(bool enabled)
    {
        if (enabled == Enabled)
            return;
        Enabled = enabled;
        OnEnableChanged?.Invoke(enabled);
    }
}
