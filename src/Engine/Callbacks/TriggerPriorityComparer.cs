namespace Lumo.Engine.Callbacks;

/// <summary>Orders triggers by priority alone; the place among equals is settled where they are inserted.</summary>
public sealed class TriggerPriorityComparer<T> : IComparer<T> where T : ITrigger
{
    public static readonly TriggerPriorityComparer<T> Instance = new();

    public int Compare(T? x, T? y) => x!.Priority.CompareTo(y!.Priority);
}
