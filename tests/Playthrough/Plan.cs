namespace Lumo.Playthrough;

/// <summary>How somebody plays the nights: what he takes along, and what he does with it.</summary>
/// <param name="Choose">Which of the blueprints that he owns go with him, the dearest to him first.</param>
public sealed record Plan(Func<LevelEngine, IReadOnlyList<NamespaceID>, IEnumerable<NamespaceID>> Choose, Func<StageGame, Gardener> Begin)
{
    /// <summary>Makes energy first, answers whoever comes just in time, and buys more of the same.</summary>
    public static Plan Careful { get; } = new(Kit.Choose, static game => new Gardener(game));

    /// <summary>Has found a lawn that wins, and plants it again each day of the chapter, whoever comes.</summary>
    public static Plan Habit { get; } = new(Kit.ChooseHabit, static game => new HabitualGardener(game));

    /// <summary>Looks at who waits beside the lawn, takes along what helps against them, and uses each card where it is good.</summary>
    public static Plan Alert { get; } = new(Kit.ChooseAnswers, static game => new AlertGardener(game));

    /// <summary>Whether the card that the day before gave stays at home.</summary>
    public bool LeavesNewCard { get; init; }
}
