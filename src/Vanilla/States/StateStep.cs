namespace Lumo.Vanilla.States;

/// <summary>One step of a state: a row of its table. Saved battles know it by its number.</summary>
/// <remarks>Rows are made together with the state machine, so their times are constants: other static fields may still be empty then.</remarks>
public sealed class StateStep(int number)
{
    public int Number { get; } = number;

    /// <summary>How many ticks it takes.</summary>
    public int Time { get; init; }
    public float Seconds { init => Time = Ticks.FromSeconds(value); }

    /// <summary>What ends it, in place of its time.</summary>
    public Func<Entity, bool>? Goal { get; init; }

    /// <summary>What is heard as it begins.</summary>
    public NamespaceID? Sound { get; init; }

    /// <summary>What happens as it begins.</summary>
    public Action<Entity>? Start { get; init; }

    /// <summary>What happens in each of its ticks.</summary>
    public Action<Entity>? Update { get; init; }

    /// <summary>What comes after it, in place of the next step.</summary>
    public Action<Entity>? Then { get; init; }

    /// <summary>What the model does meanwhile, if not the same as in the whole state.</summary>
    public int? Animation { get; init; }

    /// <summary>Which part of that animation.</summary>
    public int Pose { get; init; }
}
