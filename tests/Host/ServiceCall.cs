namespace Lumo.Host;

/// <summary>A call that a silent service got.</summary>
public sealed record ServiceCall(string Name, object?[] Arguments)
{
    public override string ToString() => $"{Name}({string.Join(", ", Arguments)})";
}
