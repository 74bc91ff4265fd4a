namespace Lumo.Platform.Animation;

/// <summary>How a number of a pose comes together from the object at rest and the clips.</summary>
internal enum ChannelKind
{
    /// <summary>Clips add to the rest.</summary>
    Offset,

    /// <summary>Clips multiply the rest.</summary>
    Factor,

    /// <summary>Clips replace the rest, and mix.</summary>
    Value,

    /// <summary>Clips replace the rest, and the strongest has its way.</summary>
    Choice,
}
