namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>One step of a lesson. Saved levels know it by its place among the others.</summary>
public sealed class TutorialStep(string advice)
{
    public string Advice { get; } = advice;

    /// <summary>What happens as it begins.</summary>
    public Action<LevelEngine>? Start { get; init; }

    /// <summary>What happens in each of its ticks.</summary>
    public Action<LevelEngine>? Update { get; init; }

    /// <summary>What the player has to reach for the next step.</summary>
    public Func<LevelEngine, bool>? Goal { get; init; }

    /// <summary>In place of a goal: the ticks until the next step.</summary>
    public int Time { get; init; }

    /// <summary>The step that comes instead when the player does something else, or nothing while there is still hope.</summary>
    public Func<LevelEngine, int?>? Detour { get; init; }

    /// <summary>What whoever loses here has to know before the next try, if it is something else than in the rest of the lesson.</summary>
    public string? LostAdvice { get; init; }
}
