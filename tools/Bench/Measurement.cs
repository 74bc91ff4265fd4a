namespace Lumo.Bench;

/// <summary>One figure of the table. A new one is a small class, listed in Program.cs.</summary>
internal abstract class Measurement
{
    public abstract string Name { get; }
    public abstract string Unit { get; }

    /// <summary>Where the figure should stay; none for figures that only inform.</summary>
    public virtual Line? Line => null;

    public abstract double Measure();
}
