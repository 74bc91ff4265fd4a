namespace CustomBuilder;

/// <summary>Marks a step of the build. Those with the lowest priority come first.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class BuilderStepAttribute(int priority = 0) : Attribute, IComparable<BuilderStepAttribute>
{
    public int Priority { get; } = priority;

    public int CompareTo(BuilderStepAttribute? other) => other is null ? 1 : Priority.CompareTo(other.Priority);
}
